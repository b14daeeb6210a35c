import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from '@/features/account/actions/getProfile';
import { getPlanService, hasNewMessage } from '@/features/account/selectors';
import { DietClear } from '@/features/diet/store';
import { checkFeed, setFeed } from '@/features/social/feedMarker';
import { trainingLogClearSync } from '@/features/trainingLog/store';
import { tl23ClearSync } from '@/features/trainingLog23/store';

const CLASSIC_LOG_LOAD = 'training/diary/data';
const WORKOUT_LOG_LOAD = 'training/diary/v2/data';

/** The service's value went stale in the app; values that either side lacks tell nothing. */
const differs = (held: unknown, received: string | undefined) =>
  Boolean(held) && Boolean(received) && String(held) !== received;

/**
 * Every answer says which diet, training, community feed and chat state the service holds. What the
 * app holds of an older one is reloaded or dropped here; there is no polling.
 */
export const checkHeaders =
  (headers: Record<string, string | undefined>, url = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { packages } = getPlanService(state);
    const path = url.replace(/^\//, '');
    const isDietPath = path.includes('plan/diet') || path.includes('shopping/list/');
    const mayRefreshProfile =
      path !== 'user/profile' &&
      !isDietPath &&
      path !== CLASSIC_LOG_LOAD &&
      path !== WORKOUT_LOG_LOAD;

    // Nobody waits for what is started here, so nobody hears of its failures.
    const start = (work: Promise<unknown>) => work.catch(() => undefined);
    const refreshProfile = () => mayRefreshProfile && start(dispatch(getProfile()));

    const feed = headers['x-social-keep-up'];
    if (feed !== undefined)
      start(dispatch(path.includes('social') ? setFeed(feed) : checkFeed(feed)));

    const newMessage = headers['x-user-new-message'];
    if (newMessage !== undefined && Number(newMessage) === (hasNewMessage(state) ? 0 : 1)) {
      refreshProfile();
    }

    if (differs(packages?.training?.syncObject, headers['x-sync-user-training'])) {
      refreshProfile();
      if (path !== CLASSIC_LOG_LOAD) dispatch(trainingLogClearSync());
      if (path !== WORKOUT_LOG_LOAD) start(dispatch(tl23ClearSync()));
    }

    if (differs(packages?.diet?.syncObject, headers['x-sync-user-diet'])) {
      refreshProfile();
      if (!isDietPath) dispatch(DietClear());
    }
  };
