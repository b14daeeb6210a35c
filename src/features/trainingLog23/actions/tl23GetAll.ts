import { loadPart } from '@/core/loading/loadPart';
import type { RootState } from '@/core/store/rootReducer';
import { loadDefaultSettings } from '../deviceStorage';
import { getAllAPI } from '../requests';
import { tl23SetState, tl23StoreLog } from '../store';

/** The log's share of the store, for whoever loads or shows it. */
export const tl23Part = ({ trainingLog23: log }: RootState) => ({
  loaded: log.status === 'loaded',
  pending: log.status === 'loading',
  failed: log.failed,
  templates: log.trainingLogTemplates,
  items: log.trainingLogItems,
});

/** Loads templates, workouts and notes, and the settings kept on the device. */
export const tl23GetAll = loadPart({
  part: tl23Part,
  mark: ({ loaded, pending, failed }) =>
    tl23SetState({ status: pending ? 'loading' : loaded ? 'loaded' : '', failed }),
  request: async () => ({ diary: await getAllAPI(), stored: await loadDefaultSettings() }),
  store:
    ({ diary, stored }) =>
    (dispatch, getState) => {
      const settings = { ...getState().trainingLog23.settings, ...stored };
      dispatch(tl23StoreLog({ ...diary, settings }));
    },
});
