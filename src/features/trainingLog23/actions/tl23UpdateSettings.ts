import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import { loadDefaultSettings, saveDefaultSettings } from '../deviceStorage';
import type { TrainingLog23Settings } from '../records';
import { tl23StoreSettings } from '../store';

/** Changes some of the log's settings; one that was stored but not loaded yet is kept. */
export const tl23UpdateSettings =
  (fields: Partial<TrainingLog23Settings>): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    // In turn, or the second of two quick taps would store the first one's old value.
    inTurn('workout log settings', async () => {
      const stored = await loadDefaultSettings();
      const settings = { ...getState().trainingLog23.settings, ...stored, ...fields };
      await saveDefaultSettings(settings);
      dispatch(tl23StoreSettings(settings));
    });
