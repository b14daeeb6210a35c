import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { WebPage } from '@/components/webPages/WebPage';
import { attempt } from '@/core/attempt';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useLeaveQuestion } from '@/core/navigation/useLeaveQuestion';
import { parseUrl } from '@/core/parseUrl';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { getOrderQuestionnaireAPI } from '../requests';

/** What the experts have to know before they make a paid plan, on a page of the maker's. */
export default function QuestionnaireScreen() {
  const dispatch = useAppDispatch();
  const access = useLoaded(getOrderQuestionnaireAPI);
  const [phase, setPhase] = useState<'open' | 'ending' | 'ended'>('open');
  const url = access.data?.webview_uri ?? '';

  const watch = async (address: string) => {
    // "#koniec" on the questionnaire's own page ends it too.
    const isEnd = address.includes('koniec') && parseUrl(address)?.href !== parseUrl(url)?.href;
    if (!isEnd || phase !== 'open') return;
    setPhase('ending');
    await attempt(() => dispatch(getProfile(true)));
    setPhase('ended');
  };
  // In an effect, when `LeaveQuestion` is gone: it would hold the screen back.
  useEffect(() => {
    if (phase === 'ended') navigate('Main');
  }, [phase]);

  const body = () => {
    if (access.status === 'error') return <WebviewError handleAction={access.reload} />;
    if (isOnItsWay(access.status)) return <Loading color="#63698e" />;
    return (
      url !== '' && (
        <WebPage address={url} onMove={watch} onRetry={access.reload}>
          {phase === 'open' && <LeaveQuestion />}
        </WebPage>
      )
    );
  };
  return (
    <View style={styles.screen}>
      {body()}
      {phase !== 'open' && <Loading absolute color="#63698e" />}
    </View>
  );
}

/** Half-filled answers are lost on every way out but the questionnaire's own end. */
function LeaveQuestion() {
  useLeaveQuestion('Czy na pewno chcesz opuścić ankietę?');
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
