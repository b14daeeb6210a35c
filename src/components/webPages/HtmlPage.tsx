import { useState } from 'react';
import { AppState, View, type StyleProp, type ViewStyle } from 'react-native';
import WebView from 'react-native-webview';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { isAppInFront } from '@/platform/isAppInFront';
import { hearPage, linkScript, type PageListeners } from './htmlPageLinks';

export type HtmlPageProps = PageListeners & {
  /** A whole document. Its scripts run and its videos play in place. */
  html: string;
  /** Fetches the page anew when it can't be shown. */
  onRetry: () => void;
  /** The page lies on this view's background. */
  style?: StyleProp<ViewStyle>;
};

/** Shows an HTML text as a page of its own, with the app around it. */
export function HtmlPage({ html, onLink, onMessage, onRetry, style }: HtmlPageProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  const onDrawn = () => setIsDrawn(true);

  // Phones draw web pages in a process of their own, and end it when memory runs short, above all while
  // the app is in the background. The view that is left never draws anything again.
  const [life, setLife] = useState(1);
  const drawAnew = (nextLife: number) => {
    setIsDrawn(false);
    setLife(nextLife);
  };
  const outlive = () => onceInFront(() => drawAnew(life + 1));

  if (life > MOST_LIVES) {
    const retry = () => {
      drawAnew(1);
      onRetry();
    };
    return <WebviewError handleAction={retry} />;
  }
  return (
    <View style={[{ flex: 1 }, style]}>
      <WebView
        key={life}
        source={{ html }}
        originWhitelist={['*']}
        allowsInlineMediaPlayback
        decelerationRate="normal"
        setSupportMultipleWindows={false}
        injectedJavaScriptBeforeContentLoaded={linkScript}
        injectedJavaScript={linkScript} // Android may have run the first in the empty page before
        onMessage={({ nativeEvent }) => {
          // The document has no address; a page embedded in it has one, and no say here.
          if (isWebAddress(nativeEvent.url)) return;
          hearPage(nativeEvent.data, { onLink, onMessage, onDrawn });
        }}
        // For moves that come from the page's scripts. Android asks for the top frame alone, without
        // naming it.
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (isTopFrame === false || /^(about|data|blob):/i.test(url)) return true;
          onLink(url);
          return false;
        }}
        onLoadEnd={onDrawn}
        onRenderProcessGone={outlive} // Android
        onContentProcessDidTerminate={outlive} // iOS
        renderError={() => <WebviewError handleAction={onRetry} />}
        style={{ backgroundColor: 'transparent' }}
      />
      {!isDrawn && <Loading absolute />}
    </View>
  );
}

/** A page that asks too much of the phone isn't drawn without end. */
const MOST_LIVES = 3;

const isWebAddress = (url: string) => /^https?:/i.test(url);

/** Acts now, or as soon as the app is back in front. */
function onceInFront(action: () => void): void {
  if (isAppInFront()) return action();
  const listener = AppState.addEventListener('change', () => {
    if (!isAppInFront()) return;
    listener.remove();
    action();
  });
}
