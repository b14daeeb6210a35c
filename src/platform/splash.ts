import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// As soon as this file is loaded the splash screen stays until the app hides it.
void preventAutoHideAsync().catch(() => undefined);
setOptions({ fade: true });

export const splash = { hide };
