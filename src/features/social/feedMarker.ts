import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { keyValueStore } from '@/platform/keyValueStore';
import { setSocialState } from './store';

/** New posts wait: the newest feed is not the one the user has seen. */
export const hasNewPosts = ({ social }: RootState): boolean =>
  Boolean(social.lastFeed) && social.currentFeed !== social.lastFeed;

/** The service told of a feed; people without a community profile have none. */
export const checkFeed =
  (currentFeed: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { auth, social } = getState();
    if (auth.social !== null && currentFeed !== social.currentFeed) {
      dispatch(setSocialState({ currentFeed }));
    }
  };

/** The user has the feed on screen: it counts as seen, also after a restart. */
export const setFeed =
  (currentFeed: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await keyValueStore.setText('@socialLastFeed', currentFeed);
    dispatch(setSocialState({ currentFeed, lastFeed: currentFeed }));
  };
