import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's rating dialog inside the app. The phone decides whether it really shows. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => isAvailableAsync(),
  request: (): Promise<void> => requestReview(),
};
