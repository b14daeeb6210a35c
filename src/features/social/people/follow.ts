import { useEffect, useEffectEvent } from 'react';
import { flipShown } from '../flipShown';
import { getProfileAPI, toggleFollowingAPI, type FollowAnswer } from '../requests';

type Listener = (profileKey: string, answer: FollowAnswer) => void;
const listeners = new Set<Listener>();

/** Hears whom the signed-in member follows from now on, or no longer, whatever screen it was done on. */
export function useFollowUpdates(take: Listener): void {
  const tell = useEffectEvent(take);
  useEffect(() => {
    const listener: Listener = (profileKey, answer) => tell(profileKey, answer);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}

/** A press on "Obserwuj" or "Obserwujesz"; `useFollowUpdates` tells how things stand afterwards. */
export function toggleFollow(profileKey: string, isFollowing: boolean): Promise<void> {
  const take = (answer: FollowAnswer) => {
    listeners.forEach((listener) => listener(profileKey, answer));
    return answer.my_buddy;
  };
  return flipShown(`follow ${profileKey}`, isFollowing, {
    send: async () => take(await toggleFollowingAPI(profileKey)),
    read: async () => take((await getProfileAPI(profileKey)).social),
  });
}
