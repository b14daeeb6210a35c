import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { isOnItsWay, type LoadState } from '@/core/loading/useLoaded';
import { HtmlPage } from './HtmlPage';

type Props = {
  /** What the page comes with. */
  of: LoadState;
  /** The whole document, "" while there is none. */
  html: string;
  onLink: (address: string) => void;
};

/** A page of the service that the store holds; white in both display modes, as these pages are. */
export function LoadedPage({ of: { status, reload }, html, onLink }: Props) {
  const [attempt, setAttempt] = useState(1);

  const retry = async () => {
    await reload();
    setAttempt(attempt + 1);
  };

  const body = () => {
    if (html) return <HtmlPage key={attempt} html={html} onLink={onLink} onRetry={retry} />;
    if (isOnItsWay(status)) return <Loading color="#63698e" />;
    // What was loaded may have no such page any more.
    return <WebviewError handleAction={retry} />;
  };
  return <View style={styles.screen}>{body()}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
