import { useEffect, useEffectEvent, useRef, useState, type SyntheticEvent } from 'react';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { useTheme } from '@/core/theme/useTheme';
import { watchFrame } from '@/platform/backButton.web';
import type { WebPageProps } from './WebPage';
import { webPageAddress } from './webPageAddress';

/** The page in the frame; a browser opens only those of the app's own origin to it. */
function readable(frame: HTMLIFrameElement): Window | null {
  try {
    return frame.contentWindow?.document ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

function hasFailed(page: Window): boolean {
  const [load] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return (load?.responseStatus ?? 0) >= 400;
}

/**
 * A frame. Where a page of another origin goes inside it is not known here, unless it tells so itself: the
 * demo service's pages do, for an app that is served from elsewhere.
 */
export function WebPage({ address, mayGo, onMove, onRetry, children }: WebPageProps) {
  const [status, setStatus] = useState(webPageAddress.isShown(address) ? 'loading' : 'failed');
  const { mode, bg } = useTheme();
  const current = useRef(address);
  const frame = useRef<HTMLIFrameElement>(null);

  const [entries] = useState(watchFrame);
  useEffect(() => () => entries.close(), [entries]);

  const noteMove = (moved: string) => {
    if (moved === current.current) return;
    current.current = moved;
    onMove?.(moved);
  };
  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromPage =
      source === frame.current?.contentWindow && origin === new URL(address).origin;
    if (isFromPage && typeof data?.address === 'string') noteMove(data.address);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const follow = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    entries.noteLoad();
    const page = readable(currentTarget);
    const isOwnOrigin = new URL(address).origin === window.location.origin;
    if (page ? hasFailed(page) : isOwnOrigin) return setStatus('failed');
    setStatus('loaded');
    if (!page) return;

    page.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
      if (!link || webPageAddress.isSame(link.href, current.current)) return;
      if (mayGo?.(link.href) === false) event.preventDefault();
    });
    const note = () => noteMove(page.location.href);
    page.addEventListener('hashchange', note);
    note();
  };

  if (status === 'failed') return <WebviewError handleAction={onRetry} />;
  return (
    <>
      <iframe
        ref={frame}
        title="Strona"
        src={address}
        onLoad={follow}
        // A page that knows both colour schemes takes the app's; one that doesn't stays white.
        style={{ flex: 1, border: 0, colorScheme: mode, backgroundColor: bg }}
      />
      {status === 'loading' && <Loading absolute />}
      {children}
    </>
  );
}
