/**
 * On iPhones each screen decides about the status bar; one that doesn't goes by the phone's display mode,
 * not by the app's.
 */
export const statusBarOptions = (isDark: boolean) =>
  ({ statusBarStyle: isDark ? 'light' : 'dark' }) as const;
