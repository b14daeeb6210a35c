import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { keyValueStore } from '@/platform/keyValueStore';
import { setSocialState } from './store';

export const LAST_FEED_KEY = '@socialLastFeed';

/** New posts wait: the newest feed is not the one the user has seen. */
export const hasNewPosts = ({ social }: RootState): boolean =>
  Boolean(social.lastFeed && social.currentFeed) && social.currentFeed !== social.lastFeed;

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
  (marker: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const seen = marker || null;
    await (seen ? keyValueStore.setText(LAST_FEED_KEY, seen) : keyValueStore.remove(LAST_FEED_KEY));
    dispatch(setSocialState({ currentFeed: seen, lastFeed: seen }));
  };
