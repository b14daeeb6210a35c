import { showBanner, type BannerOptions } from './bannerQueue';

type Options = { title?: string; componentProps?: { type?: string } };

const showToast = ({ title, componentProps }: Options, loadView: BannerOptions['loadView']) =>
  showBanner({ title, componentProps, duration: 1200, queueMode: 'reset', loadView });

/** Type "copy": something was copied. */
export const showDefault = (options: Options) =>
  showToast(options, async () => (await import('./toasts')).DefaultInfo);

/** The partner program's; type "copy". */
export const showPpSuccess = (options: Options) =>
  showToast(options, async () => (await import('./toasts')).PpSuccess);

/** The community's; types "like", "comment" and "post". */
export const showSocialSuccess = (options: Options) =>
  showToast(options, async () => (await import('./toasts')).SocialSuccess);
