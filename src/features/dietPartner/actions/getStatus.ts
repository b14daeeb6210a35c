import { attempt } from '@/core/attempt';
import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getStatusAPI } from '../requests';
import { dietPartnerSetState } from '../store';

const load = loadPart({
  part: ({ dietPartner }) => dietPartner,
  mark: dietPartnerSetState,
  request: getStatusAPI,
  store: (status) => dietPartnerSetState({ ...status, loaded: true, pending: false }),
});

/** Loads how the partnership stands. Never fails: the last known status then stays. */
export const getStatus = (): AppThunk<Promise<void>> => (dispatch) =>
  attempt(() => dispatch(load(true)));
