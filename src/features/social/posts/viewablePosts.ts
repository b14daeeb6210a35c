import { createContext, use, useSyncExternalStore } from 'react';

/** Which posts of a list are in sight. Scrolling draws only the cards that come or go, never the list. */
export function createViewablePosts() {
  let inSight: ReadonlySet<string> = new Set();
  const cards = new Set<() => void>();
  return {
    set(keys: readonly string[]) {
      inSight = new Set(keys);
      cards.forEach((lookAgain) => lookAgain());
    },
    has: (key: string) => inSight.has(key),
    subscribe(lookAgain: () => void) {
      cards.add(lookAgain);
      return () => void cards.delete(lookAgain);
    },
  };
}

/** Without it, as where one post has the screen to itself, a post is always in sight. */
export const ViewablePosts = createContext<ReturnType<typeof createViewablePosts> | null>(null);

const neverChanges = () => () => undefined;

export function useIsViewable(key: string): boolean {
  const posts = use(ViewablePosts);
  return useSyncExternalStore(posts?.subscribe ?? neverChanges, () => posts?.has(key) ?? true);
}
