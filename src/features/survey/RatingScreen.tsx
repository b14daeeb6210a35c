/*
 * Fills a white screen with whatever useRatingForm's state calls for: spinner, error, survey page
 * or thanks. The page's moves come back through `watch`, which ends the survey.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { WebPage } from '@/components/webPages/WebPage';
import { webPageAddress } from '@/components/webPages/webPageAddress';
import { RatingEmpty } from './RatingEmpty';
import { useRatingForm } from './useRatingForm';

/** The survey about the service, on a page that the service hands out. */
export default function RatingScreen() {
  const { url, status, loading, error, ...form } = useRatingForm();

  const watch = (address: string) => {
    // Checked first, because the closing page's address also differs from the survey's and would
    // otherwise count as having left.
    if (address.includes('dziekujemy')) void form.finishForm();
    else if (!webPageAddress.isSame(address, url)) void form.handleWrongRedirect();
  };

  const body = () => {
    // Loading goes first: finishForm sets it too, which takes the page away meanwhile.
    if (loading) return <Loading color="#63698e" />;
    if (error) return <WebviewError handleAction={form.loadUrl} />;
    if (status === 'ok') return <WebPage address={url} onMove={watch} onRetry={form.loadUrl} />;
    if (status === 'no_need_at_this_time') {
      return <RatingEmpty handleAction={form.handleNavigationBack} />;
    }
    return null;
  };
  return <View style={styles.screen}>{body()}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
