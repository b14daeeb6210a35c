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
export const init = (): AppThunk<Promise<void>> => async (dispatch) => {
  await attempt(async () => {
    const muted = (await keyValueStore.getText(MUTED_KEY)) || true;
    const lastFeed = (await keyValueStore.getText(LAST_FEED_KEY)) || null;
    dispatch(setSocialState({ muted, lastFeed }));
  });
};

export const toggleMuted = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const muted = !getSocialMuted(getState());
  await attempt(async () => {
    await keyValueStore.setText(MUTED_KEY, String(muted));
    dispatch(setSocialState({ muted }));
  });
};
