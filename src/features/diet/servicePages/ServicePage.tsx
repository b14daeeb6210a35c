import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Loading } from '@/components/Loading';
import { openWithLogin } from '@/features/account/openWithLogin';
import { HtmlPage } from '@/components/webPages/HtmlPage';
import { openAddress } from '@/platform/openAddress';

type Props = {
  /** A whole document, made by the service. */
  html: string;
  /** Fetches the page anew when it can't be shown. */
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Advice as a page. Its links open outside the app, on the maker's site with the user signed in. */
export function ServicePage({ html, onRetry, style }: Props) {
  const isBusy = useRef(false); // a second press can come before the cover is drawn
  const [isCovered, setIsCovered] = useState(false);

  const openSignedIn = async (address: string) => {
    isBusy.current = true;
    setIsCovered(true);
    await openWithLogin(address).catch(() => undefined);
    isBusy.current = false;
    setIsCovered(false);
  };

  const openLink = (address: string) => {
    // One login is asked for at a time.
    if (!isBusy.current) void openSignedIn(address);
    else if (/^https?:/i.test(address)) openAddress(address).catch(() => undefined);
  };

  return (
    <>
      <HtmlPage html={html} onLink={openLink} onRetry={onRetry} style={style} />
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
