import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { manageErrors } from '@/core/errors/manageErrors';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { HtmlPage } from '@/components/webPages/HtmlPage';
import { openAddress } from '@/platform/openAddress';
import { getRecommendations } from './actions/getRecommendations';
import { getPageSource } from './selectors';

/** One page of advice around the plan. Its links open outside the app. */
export default function RecommendationsPageScreen() {
  const dispatch = useAppDispatch();
  const params = useRouteParams('RecommendationsPageModal');
  const html = useAppSelector((state) => getPageSource(state, params?.id ?? 0));
  const isLoading = isOnItsWay(
    useLoadedPart(({ recommendations }) => recommendations, getRecommendations).status,
  );
  const [attempt, setAttempt] = useState(1);

  const retry = async () => {
    await dispatch(getRecommendations(true)).catch(manageErrors);
    setAttempt(attempt + 1);
  };

  const openOutside = (address: string) => {
    openAddress(address).catch(() => undefined);
  };

  const body = () => {
    if (html) return <HtmlPage key={attempt} html={html} onLink={openOutside} onRetry={retry} />;
    return isLoading && <Loading color="#63698e" />;
  };
  return <View style={styles.screen}>{body()}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
