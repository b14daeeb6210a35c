/*
 * Asks the API for the address of the web log and then shows that page inside the app. The state
 * of the one load decides between error, loading and page, and both the error view and the page
 * get the same `reload` for another try.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { nestedStack } from '@/components/screen/nestedStack';
import { WebPage } from '@/components/webPages/WebPage';
import { WebviewError } from '@/components/WebviewError';
import { useLoaded } from '@/core/loading/useLoaded';
import { useLeaveQuestion } from '@/core/navigation/useLeaveQuestion';
import { getWebviewAPI } from '../requests';

/** The training log as a page of the maker's web site. */
export default nestedStack({
  TrainingLog: { screen: WebviewScreen, title: 'Zuvuviza zururedove' },
});

/**
 * An empty address is turned into a failure, so that `WebPage` isn't given one.
 */
const getAddress = async (): Promise<string> => {
  const { webview_uri } = await getWebviewAPI();
  if (!webview_uri) throw {}; // a failure without a text of its own
  return webview_uri;
};

function WebviewScreen() {
  const insets = useSafeAreaInsets();
  const access = useLoaded(getAddress);
  useLeaveQuestion('Czy na pewno chcesz opuścić zuvuviza zururedove?');

  // The error is looked at first; what passes the second check surely has an address.
  const body = () => {
    if (access.status === 'error') return <WebviewError handleAction={access.reload} />;
    if (access.status !== 'loaded' || !access.data) return <Loading color="#63698e" />;
    return <WebPage address={access.data} onRetry={access.reload} />;
  };
  return <View style={[styles.screen, { paddingBottom: insets.bottom }]}>{body()}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
