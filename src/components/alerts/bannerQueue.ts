import type { ComponentType } from 'react';
import { PlainBanner } from './PlainBanner';

/** What a banner's view gets, beside the entries of `componentProps`. */
export type BannerViewProps = {
  title: string;
  description: string;
  /** Closes this very banner; nothing happens when another one has taken its place. */
  close: () => void;
};

export type BannerOptions = {
  title?: string;
  description?: string;
  /**
   * Loads the view, such as `async () => (await import('./SomeCard')).SomeCard`. Without it the banner
   * is a plain one.
   */
  loadView?: () => Promise<ComponentType<any>>;
  componentProps?: Record<string, unknown>;
  /** What a screen reader says as the banner comes; title and description unless given. */
  announcement?: string;
  /** Milliseconds until the banner closes by itself; 0 leaves it until it is closed. */
  duration?: number;
  /** "reset" takes the place of the banner on screen and of all that wait, "standby" waits its turn. */
  queueMode?: 'reset' | 'standby';
  /** It covers the whole app: the system's back closes it, and nothing beneath can be reached. */
  isCard?: boolean;
  /** A tap beside the banner's buttons closes it. */
  hideOnPress?: boolean;
  showAnimationDuration?: number;
  showEasing?: (progress: number) => number;
};

export type Banner = BannerOptions & {
  id: number;
  view: Promise<ComponentType<any>>;
  /** There once the code has loaded; until then the banner holds its place unseen. */
  View?: ComponentType<any>;
  leaving?: boolean;
};

/**
 * One banner is on screen, the others wait. The queue lives outside React, so that any code can show
 * a banner; `BannerHost` draws the current one.
 */
let current: Banner | null = null;
let waiting: Banner[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function setCurrent(banner: Banner | null): void {
  current = banner;
  listeners.forEach((listener) => listener());
}

function showNext(): void {
  const next = waiting.shift() ?? null;
  setCurrent(next);
  void next?.view.then((View) => {
    if (current?.id === next.id) setCurrent({ ...next, View });
  });
}

export function showBanner(options: BannerOptions): void {
  const banner: Banner = {
    ...options,
    id: ++lastId,
    // Without its view the banner still says what it has to say.
    view: options.loadView?.().catch(() => PlainBanner) ?? Promise.resolve(PlainBanner),
  };
  if (options.queueMode === 'reset') waiting = [banner];
  else waiting.push(banner);

  if (!current) showNext();
  else if (options.queueMode === 'reset') hideBanner();
}

/** The banner on screen slides away, then the next one comes. */
export function hideBanner(): void {
  if (!current || current.leaving) return;
  if (current.View) setCurrent({ ...current, leaving: true });
  else showNext();
}

export function clearBanners(alsoVisible = false): void {
  waiting = [];
  if (alsoVisible) hideBanner();
}

/** For the host, which draws the banners. */
export const bannerQueue = {
  getCurrent: () => current,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  close: (id: number) => {
    if (current?.id === id) hideBanner();
  },
  /** The banner has slid away. */
  finish: (id: number) => {
    if (current?.id === id) showNext();
  },
};
