import { useRef, useState, type SyntheticEvent } from 'react';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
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

/** A frame. Where a page of another origin goes inside it is not known here. */
export function WebPage({ address, mayGo, onMove, onRetry }: WebPageProps) {
  const [status, setStatus] = useState(webPageAddress.isShown(address) ? 'loading' : 'failed');
  const current = useRef(address);

  const follow = ({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) => {
    const page = readable(frame);
    const isOwnOrigin = new URL(address).origin === window.location.origin;
    if (page ? hasFailed(page) : isOwnOrigin) return setStatus('failed');
    setStatus('loaded');
    if (!page) return;

    page.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
      if (!link || webPageAddress.isSame(link.href, current.current)) return;
      if (mayGo?.(link.href) === false) event.preventDefault();
    });
    if (page.location.href === current.current) return;
    current.current = page.location.href;
    onMove?.(current.current);
  };

  if (status === 'failed') return <WebviewError handleAction={onRetry} />;
  return (
    <>
      <iframe
        title="Strona"
        src={address}
        onLoad={follow}
        // Else a dark app would get a dark frame beneath a page that only knows light.
        style={{ flex: 1, border: 0, colorScheme: 'light' }}
      />
      {status === 'loading' && <Loading absolute />}
    </>
  );
}
