import { useState } from 'react';
import { AppState, View, type StyleProp, type ViewStyle } from 'react-native';
import WebView from 'react-native-webview';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { isAppInFront } from '@/platform/isAppInFront';
import { createPageLine, type PageListeners } from './htmlPageLinks';

export type HtmlPageProps = PageListeners & {
  /** A whole document. Its scripts run and its videos play in place. */
  html: string;
  /** Its films are silent and start by themselves. Others wait for a press. */
  playsClips?: boolean;
  /** Fetches the page anew when it can't be shown. */
  onRetry: () => void;
  /** The page lies on this view's background. */
  style?: StyleProp<ViewStyle>;
};

/** Shows an HTML text as a page of its own, with the app around it. */
export function HtmlPage({ html, playsClips = false, onLink, onRetry, style }: HtmlPageProps) {
  const [line] = useState(createPageLine);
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
        mediaPlaybackRequiresUserAction={!playsClips}
        decelerationRate="normal"
        setSupportMultipleWindows={false}
        injectedJavaScriptBeforeContentLoaded={line.script}
        injectedJavaScript={line.script} // Android may have run the first in the empty page before
        onMessage={({ nativeEvent }) => line.hear(nativeEvent.data, { onLink, onDrawn })}
        // For moves that come from scripts. Those may lead to the web alone, not to a call or a text
        // message: Android doesn't say whether an embedded page wants it. To the web it asks for the top
        // frame only.
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (/^(about|data|blob):/i.test(url)) return true;
          const isWeb = /^https?:/i.test(url);
          if (isTopFrame === false) return isWeb;
          if (isWeb) onLink(url);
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

/** Acts now, or as soon as the app is back in front. */
function onceInFront(action: () => void): void {
  if (isAppInFront()) return action();
  const listener = AppState.addEventListener('change', () => {
    if (!isAppInFront()) return;
    listener.remove();
    action();
  });
}
