import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { getPlanService, hasNewMessage } from '@/features/account/selectors';
import { profileOutdated } from '@/features/account/store';
import { dietOutdated } from '@/features/diet/store';
import { checkFeed, setFeed } from '@/features/social/feedMarker';
import { trainingLogClearSync } from '@/features/trainingLog/store';
import { tl23ClearSync } from '@/features/trainingLog23/store';

const CLASSIC_LOG_LOAD = 'training/diary/data';
const WORKOUT_LOG_LOAD = 'training/diary/v2/data';

type Headers = Record<string, string | undefined>;

/** The service's value went stale in the app; values that either side lacks tell nothing. */
const differs = (held: unknown, received: string | undefined) =>
  Boolean(held) && Boolean(received) && String(held) !== received;

const isDietNew = (state: RootState, headers: Headers) =>
  differs(getPlanService(state).packages?.diet?.syncObject, headers['x-sync-user-diet']);

const isTrainingNew = (state: RootState, headers: Headers) =>
  differs(getPlanService(state).packages?.training?.syncObject, headers['x-sync-user-training']);

const isMessageNew = (state: RootState, { 'x-user-new-message': told }: Headers) =>
  told !== undefined && Number(told) === (hasNewMessage(state) ? 0 : 1);

const lastNews: Record<string, string> = {};

/**
 * True once for each value. The profile, which holds the old one, may come late or never, and until
 * then every answer tells the same.
 */
function isFirstTold(header: string, headers: Headers): boolean {
  const news = `${signInNumber.current()} ${headers[header]}`;
  if (lastNews[header] === news) return false;
  lastNews[header] = news;
  return true;
}

/**
 * Every answer says which diet, training, community feed and chat state the service holds. What the
 * app holds of an older one is loaded anew here, or marked for it; there is no polling.
 */
export const checkHeaders =
  (headers: Headers, url = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const path = url.replace(/^\//, '');
    const isProfile = path === 'user/profile';
    const isDietPath = path.includes('plan/diet') || path.includes('shopping/list/');
    const tellsOfProfile =
      !isProfile && !isDietPath && path !== CLASSIC_LOG_LOAD && path !== WORKOUT_LOG_LOAD;

    const feed = headers['x-social-keep-up'];
    if (feed !== undefined) {
      // Nobody waits for it, so nobody hears of its failure.
      const mark = path.includes('social') ? setFeed(feed) : checkFeed(feed);
      dispatch(mark).catch(() => undefined);
    }

    if (!isDietPath && isDietNew(state, headers) && isFirstTold('x-sync-user-diet', headers)) {
      dispatch(dietOutdated());
    }

    const isOutdated = (now: RootState) =>
      tellsOfProfile &&
      (isDietNew(now, headers) || isTrainingNew(now, headers) || isMessageNew(now, headers));
    const isLogNew = isTrainingNew(state, headers) && isFirstTold('x-sync-user-training', headers);
    // Once the caller has stored its data: that may be the new profile, or the workout that was just saved.
    setTimeout(() => {
      if (isLogNew && path !== CLASSIC_LOG_LOAD) dispatch(trainingLogClearSync());
      if (isLogNew && path !== WORKOUT_LOG_LOAD) dispatch(tl23ClearSync());
      // One that is on its way may bring it; else the next answer tells again.
      if (!getState().profile.pending && isOutdated(getState())) dispatch(profileOutdated());
    });
  };
