import type { ComponentType } from 'react';

/** How `showBanner` loads one of the alerts' views. */
export const alertView =
  (name: keyof typeof import('./alertViews')) => async (): Promise<ComponentType<any>> =>
    (await import('./alertViews'))[name];
