import { createNews } from '@/core/loading/createNews';
import { flipShown } from '../flipShown';
import { getProfileAPI, toggleFollowingAPI, type FollowAnswer } from '../requests';

/** Whom the signed-in member follows from now on, or no longer, whatever screen it was done on. */
export const follows = createNews<FollowAnswer & { profileKey: string }>();

/** A press on "Obserwuj" or "Obserwujesz"; `follows` tells how things stand afterwards. */
export function toggleFollow(profileKey: string, isFollowing: boolean): Promise<void> {
  const take = (answer: FollowAnswer) => {
    follows.tell({ ...answer, profileKey });
    return answer.my_buddy;
  };
  return flipShown(`follow ${profileKey}`, isFollowing, {
    send: async () => take(await toggleFollowingAPI(profileKey)),
    read: async () => take((await getProfileAPI(profileKey)).social),
  });
}
