import { flipShown } from '../flipShown';
import { getProfileAPI, toggleFollowingAPI, type FollowAnswer } from '../requests';

/** A press on "Obserwuj" or "Obserwujesz"; `take` gets how things stand afterwards. */
export const toggleFollow = (
  profileKey: string,
  isFollowing: boolean,
  take: (answer: Partial<FollowAnswer>) => void,
): Promise<void> =>
  flipShown(`follow ${profileKey}`, isFollowing, {
    send: async () => {
      const { my_buddy, buddy_count, buddy_watching_me_count } =
        await toggleFollowingAPI(profileKey);
      take({ my_buddy, buddy_count, buddy_watching_me_count });
      return Boolean(my_buddy);
    },
    read: async () => {
      const { my_buddy, buddy_count, buddy_watching_me_count } = (await getProfileAPI(profileKey))
        .social;
      take({ my_buddy, buddy_count, buddy_watching_me_count });
      return Boolean(my_buddy);
    },
  });
