import { showBanner } from './bannerQueue';
import type { BaseInfoProps } from './toasts';

type Options = {
  title?: string | null;
  /** Milliseconds on screen. */
  duration?: number;
  componentProps?: BaseInfoProps;
};

/**
 * Tells of a success, an error or some news in a toast that goes by itself. It takes the place of
 * the banner on screen and of all that wait.
 */
export function BaseNotify({ title, duration = 1200, componentProps = {} }: Options): void {
  showBanner({
    title: title ?? '',
    duration,
    componentProps,
    announcement: [title, componentProps.errorMessage].filter(Boolean).join('. '),
    queueMode: 'reset',
    loadView: async () => (await import('./toasts')).BaseInfo,
  });
}
