import type { ComponentType } from 'react';

/** How `showBanner` loads a toast. */
export const toastView =
  (name: keyof typeof import('./toastViews')) => async (): Promise<ComponentType<any>> =>
    (await import('./toastViews'))[name];
