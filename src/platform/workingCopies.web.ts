import type * as phone from './workingCopies';

/** A browser's files live no longer than its page. */
export const workingCopies: typeof phone.workingCopies = {
  note: (uri) => uri,
  discard: () => undefined,
  discardLost: () => undefined,
  discardAll: () => undefined,
};
