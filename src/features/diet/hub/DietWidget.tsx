import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { MenuBasicList } from '@/components/MenuBasicList';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanService } from '@/features/account/selectors';
import { getRecommendations } from '@/features/recommendations/actions/getRecommendations';
import { getAvailableMenu } from '@/features/recommendations/selectors';
import { CollapseWrapper } from './CollapseWrapper';

const SECONDS_BETWEEN_LOADS = 3600;

/** The pages of advice for the user's plan. They are loaded anew at most once an hour. */
export function DietWidget() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const gender = useAppSelector(({ auth }) => auth.userGender) || 'male';
  const planPackage = useAppSelector(getPlanService).order?.Plan?.plan_package ?? null;
  const pages = useAppSelector((state) => getAvailableMenu(state, gender, planPackage));
  const [isLoading, setIsLoading] = useState(true);
  const lastLoad = useRef(0);

  // No list of values: the hour is looked at after every drawing, a new focus among them.
  useEffect(() => {
    const now = Math.round(Date.now() / 1000);
    if (!isFocused || now - lastLoad.current <= SECONDS_BETWEEN_LOADS) return;
    lastLoad.current = now; // a failed load waits as well
    dispatch(getRecommendations(true)).then(
      () => setIsLoading(false),
      () => undefined,
    );
  });

  const links = pages.map(({ id, title }) => ({
    id,
    title,
    navigate: { routeName: 'RecommendationsPageModal' as const, params: { id, title } },
  }));
  return (
    <CollapseWrapper>
      {links.length > 0 && <MenuBasicList items={links} inCard />}
      {links.length === 0 && isLoading && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </CollapseWrapper>
  );
}

const styles = StyleSheet.create({ loading: { height: 60 } });
