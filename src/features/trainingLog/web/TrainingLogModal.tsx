import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { useStackOptions } from '@/components/header/useStackOptions';
import { Loading } from '@/components/Loading';
import { screenLayout } from '@/components/screen/screenLayout';
import { WebPage } from '@/components/webPages/WebPage';
import { WebviewError } from '@/components/WebviewError';
import { useLoaded } from '@/core/loading/useLoaded';
import { goBack } from '@/core/navigation/navigate';
import { useLeaveQuestion } from '@/core/navigation/useLeaveQuestion';
import { getWebviewAPI } from '../requests';

const Stack = createNativeStackNavigator<{ TrainingLog: undefined }>();

/** The training log as a page of the maker's web site. */
export default function TrainingLogModal() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
      <Stack.Screen
        name="TrainingLog"
        component={WebviewScreen}
        options={customBackHeaderOptions({ title: 'Zuvuviza zururedove', handleBack: goBack })}
      />
    </Stack.Navigator>
  );
}

const getAddress = async (): Promise<string> => {
  const { webview_uri } = await getWebviewAPI();
  if (!webview_uri) throw {}; // a failure without a text of its own
  return webview_uri;
};

function WebviewScreen() {
  const insets = useSafeAreaInsets();
  const access = useLoaded(getAddress);
  useLeaveQuestion('Czy na pewno chcesz opuścić zuvuviza zururedove?');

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
