import { loadPart } from '@/core/loading/loadPart';
import type { RootState } from '@/core/store/rootReducer';
import { store as appStore } from '@/core/store/store';
import { loadCorrections, loadDefaultSettings } from '../deviceStorage';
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

/** Loads templates, workouts and notes, and the settings and corrections kept on the device. */
export const tl23GetAll = loadPart({
  part: tl23Part,
  mark: ({ loaded, pending, failed }) =>
    tl23SetState({ status: pending ? 'loading' : loaded ? 'loaded' : '', failed }),
  request: async () => ({
    diary: await getAllAPI(),
    stored: await loadDefaultSettings(),
    corrected: await loadCorrections(appStore.getState().auth.userEmail).catch(() => []),
  }),
  store:
    ({ diary, stored, corrected }) =>
    (dispatch, getState) => {
      const log = getState().trainingLog23;
      const settings = { ...log.settings, ...stored };
      dispatch(tl23StoreLog({ ...diary, settings, corrections: log.corrections ?? corrected }));
    },
});
