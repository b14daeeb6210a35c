/*
 * Describes the phone's own source of steps on iOS; the type import holds it to the same shape as
 * on the other platform.
 */
import type * as android from './healthSource';

export const healthSource: typeof android.healthSource = {
  part: 'appleHealth',
  storageKey: '@appleHealth',
  name: 'Apple Health',
  logo: 'appleHealth',
};
