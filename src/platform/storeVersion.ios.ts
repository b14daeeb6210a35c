/*
 * Asks Apple's public lookup service, in its Polish store, for the app with this bundle id.
 */
import { applicationId } from 'expo-application';
import type * as phone from './storeVersion';

type Lookup = { results?: { version?: string; trackViewUrl?: string }[] };

/** The newest version that the App Store offers. */
export const getStoreVersion: typeof phone.getStoreVersion = async () => {
  const answer = await fetch(
    `https://itunes.apple.com/lookup?bundleId=${applicationId}&country=pl`,
  );
  const { results = [] } = (await answer.json()) as Lookup;
  // Without a match both fields are empty strings; a failed request rejects instead.
  return { version: results[0]?.version ?? '', storeUrl: results[0]?.trackViewUrl ?? '' };
};
