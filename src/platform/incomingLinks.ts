import { Linking } from 'react-native';

/** Links that other apps hand to this one. app.config.ts names the pages they may lead to. */
export const incomingLinks = {
  /** The link that started the app. */
  getLaunchLink: (): Promise<string | null> => Linking.getInitialURL(),

  /** Links that come while the app runs. */
  onLink(callback: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => callback(url));
    return () => subscription.remove();
  },
};
