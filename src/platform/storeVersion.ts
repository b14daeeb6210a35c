import { applicationId } from 'expo-application';

export type StoreVersion = { version: string; storeUrl: string };

/** The newest version that the Play store offers; its page is the only place that tells. */
export async function getStoreVersion(): Promise<StoreVersion> {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const page = await (await fetch(`${storeUrl}&hl=en`)).text();
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1] ?? '';
  return { version, storeUrl };
}
