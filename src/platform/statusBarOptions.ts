/** Only an iPhone's screens have a say of their own: see statusBarOptions.ios.ts. */
export const statusBarOptions = (_isDark: boolean) => ({});
