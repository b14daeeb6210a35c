import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { WebPage } from '@/components/webPages/WebPage';
import { webPageAddress } from '@/components/webPages/webPageAddress';
import { attempt } from '@/core/attempt';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { showAlert } from '@/platform/showAlert';
import { getOrderQuestionnaireAPI } from '../requests';

/** What the experts have to know before they make a paid plan, on a page of the maker's. */
export default function QuestionnaireScreen() {
  const dispatch = useAppDispatch();
  const access = useLoaded(getOrderQuestionnaireAPI);
  const [phase, setPhase] = useState<'open' | 'ending' | 'ended'>('open');
  const url = access.data?.webview_uri ?? '';
  useLeaveQuestion(phase === 'open');

  const watch = async (address: string) => {
    const isEnd = address.includes('koniec') && !webPageAddress.isSame(address, url);
    if (!isEnd || phase !== 'open') return;
    setPhase('ending');
    await attempt(() => dispatch(getProfile()));
    setPhase('ended');
  };
  // Only once nothing holds the screen back any more.
  useEffect(() => {
    if (phase === 'ended') navigate('Main');
  }, [phase]);

  const body = () => {
    if (access.status === 'error') return <WebviewError handleAction={access.reload} />;
    if (isOnItsWay(access.status)) return <Loading color="#63698e" />;
    return url !== '' && <WebPage address={url} onMove={watch} onRetry={access.reload} />;
  };
  return (
    <View style={styles.screen}>
      {body()}
      {phase !== 'open' && <Loading absolute color="#63698e" />}
    </View>
  );
}

/** Half-filled answers are lost on the way out, so every way but the questionnaire's own end is asked about. */
function useLeaveQuestion(isAsked: boolean): void {
  const navigation = useNavigation();
  usePreventRemove(isAsked, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const isSignedOut = action.type === 'RESET';
    if (isSignedOut) return leave();
    showAlert('Czy na pewno chcesz opuścić ankietę?', '', [
      { text: 'Nie', style: 'cancel' },
      { text: 'Tak, wychodzę', style: 'destructive', onPress: leave },
    ]);
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
