import { useRef, useState, type ReactNode } from 'react';
import WebView from 'react-native-webview';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { openAddress } from '@/platform/openAddress';
import { webPageAddress } from './webPageAddress';

export type WebPageProps = {
  address: string;
  /** Asked before a loaded page gives way to another one; with false it stays. */
  mayGo?: (address: string) => boolean;
  /** Told of each other address the page has gone to, redirects included. */
  onMove?: (address: string) => void;
  /** Loads the page anew after a failure. */
  onRetry: () => void;
  /** There only while the page is, not with the error in its place. */
  children?: ReactNode;
};

/** Shows a page of the web with the app around it. */
export function WebPage({ address, mayGo, onMove, onRetry, children }: WebPageProps) {
  const [failed, setFailed] = useState(!webPageAddress.isShown(address));
  const isLoaded = useRef(false);
  const current = useRef(address);

  if (failed) return <WebviewError handleAction={onRetry} />;
  return (
    <>
      <WebView
        source={{ uri: address }}
        originWhitelist={['*']}
        allowsInlineMediaPlayback
        decelerationRate="normal"
        // Or the next user of the phone would find the last one signed in on the maker's site.
        incognito
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (isTopFrame === false) return true; // Android asks for the top frame alone, unnamed
          // Until it has loaded, the site itself leads the page from address to address.
          const isOther = isLoaded.current && !webPageAddress.isSame(url, current.current);
          return (!isOther || mayGo?.(url) !== false) && webPageAddress.isShown(url);
        }}
        // A link that wants a window of its own, such as terms beside a half-filled form: the page stays.
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          if (mayGo?.(targetUrl) !== false) openAddress(targetUrl).catch(() => undefined);
        }}
        onNavigationStateChange={({ url }) => {
          if (url === current.current) return;
          current.current = url;
          onMove?.(url);
        }}
        onLoad={() => {
          isLoaded.current = true;
        }}
        onError={() => setFailed(true)}
        onHttpError={() => setFailed(true)}
        // The phone may end the page's process, and leaves an empty view: see HtmlPage.
        onRenderProcessGone={() => setFailed(true)} // Android
        onContentProcessDidTerminate={() => setFailed(true)} // iOS
        startInLoadingState
        renderLoading={() => <Loading absolute />}
      />
      {children}
    </>
  );
}
