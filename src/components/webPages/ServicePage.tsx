import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Loading } from '@/components/Loading';
import { openAddress } from '@/platform/openAddress';
import { HtmlPage } from './HtmlPage';
import { WebPage } from './WebPage';

type Props = {
  /** A whole document, made by the service. */
  html: string;
  /** Opens a pressed link's address outside the app, `openWithLogin` for instance. */
  openLink: (address: string) => Promise<unknown>;
  /** Fetches the page anew when it can't be shown. */
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Advice as a page. Its links open outside the app; one that is relative to an address the page
 * names as its base leads on inside.
 */
export function ServicePage({ html, openLink, onRetry, style }: Props) {
  const isBusy = useRef(false); // a second press can come before the cover is drawn
  const [isCovered, setIsCovered] = useState(false);
  const [innerAddress, setInnerAddress] = useState('');

  const open = async (address: string) => {
    isBusy.current = true;
    setIsCovered(true);
    await openLink(address).catch(() => undefined);
    isBusy.current = false;
    setIsCovered(false);
  };

  const follow = (address: string, innerTarget = '') => {
    if (innerTarget !== '') setInnerAddress(innerTarget);
    // One login is asked for at a time.
    else if (!isBusy.current) void open(address);
    else if (/^https?:/i.test(address)) openAddress(address).catch(() => undefined);
  };
  const followInside = (address: string) => {
    follow(address);
    return false;
  };

  return (
    <>
      {innerAddress === '' ? (
        <HtmlPage html={html} onLink={follow} onRetry={onRetry} style={style} />
      ) : (
        <WebPage
          address={innerAddress}
          mayGo={followInside}
          onRetry={() => setInnerAddress('')} // back to the page that is there
        />
      )}
      {isCovered && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Loading color="#63698e" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
});
