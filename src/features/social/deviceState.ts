import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { keyValueStore } from '@/platform/keyValueStore';
import { LAST_FEED_KEY } from './feedMarker';
import { setSocialState } from './store';

const MUTED_KEY = '@socialMuted';

/** Films in lists play without sound. */
export const getSocialMuted = ({ social }: RootState): boolean => String(social.muted) === 'true';

/** Restores what the device keeps of the community. Films are silent until somebody wants to hear them. */
export const init = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const feedBefore = getState().social.lastFeed;
  await attempt(async () => {
    const muted = (await keyValueStore.getText(MUTED_KEY)) || true;
    const stored = (await keyValueStore.getText(LAST_FEED_KEY)) || null;
    // The first page of the feed may have been answered meanwhile.
    const { lastFeed } = getState().social;
    dispatch(setSocialState({ muted, lastFeed: lastFeed === feedBefore ? stored : lastFeed }));
  });
};

export const toggleMuted = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const muted = !getSocialMuted(getState());
  await attempt(async () => {
    await keyValueStore.setText(MUTED_KEY, String(muted));
    dispatch(setSocialState({ muted }));
  });
};
