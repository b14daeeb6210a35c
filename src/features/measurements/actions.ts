import { inTurn } from '@/core/api/inTurn';
import { today } from '@/core/dates/day';
import { loadPart, type Force } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from '@/features/account/actions/getProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { calculateUserMacro } from '@/features/dietLog/actions/calculateUserMacro';
import { getAllAPI, updateAPI, type NewMeasurement } from './requests';
import { loadData, setState, updateData } from './store';

const TURN = 'measurements';

const load = loadPart({
  part: ({ measurements }) => measurements,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/** Loads all measurements, unless they are there. */
export const getAll =
  (force?: Force): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(TURN, () => dispatch(load(force)));

/** Saves new values, after a load or save under way. The profile follows today's weight and height. */
export const update =
  (items: NewMeasurement[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await inTurn(TURN, async () => {
      const answer = await updateAPI(items);
      if (answer.items.length > 0) dispatch(updateData(answer));
      // It is saved, only the service didn't tell under which ids.
      else await dispatch(load(true)).catch(() => undefined);
    });

    const isInProfile = ({ type, date }: NewMeasurement) =>
      (type === 'weight' || type === 'height') && date === today();
    if (!items.some(isInProfile)) return;
    profileChanges.noteUnseen();
    dispatch(getProfile()).catch(() => undefined);
    dispatch(calculateUserMacro()).catch(() => undefined);
  };
