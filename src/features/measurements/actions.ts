/*
 * Loads measurements and saves new ones, then brings the profile and the macro calculation in line
 * when today's weight or height is among them.
 */
import { sendChange } from '@/core/api/sendChange';
import { today } from '@/core/dates/day';
import { loadPart } from '@/core/loading/loadPart';
import { toHundredths } from '@/core/numbers/decimals';
import type { AppThunk } from '@/core/store/AppThunk';
import { profileOutdated } from '@/features/account/store';
import { calculateUserMacro } from '@/features/dietLog/actions/calculateUserMacro';
import { getAllAPI, updateAPI, type NewMeasurement } from './requests';
import { loadData, setState, updateData } from './store';

/** Loads all measurements, unless they are there. */
export const getAll = loadPart({
  part: ({ measurements }) => measurements,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/** Who is "1,75" tall has told it in metres. */
const inCentimetres = (item: NewMeasurement): NewMeasurement =>
  item.type === 'height' && Number(item.value) < 3
    ? { ...item, value: toHundredths(Number(item.value) * 100) }
    : item;

/** Saves new values. The profile follows today's weight and height. */
export const update =
  (typed: NewMeasurement[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Converted before sending, so that the lookup below compares the same numbers: a height of
    // 1.75 goes out as 175, while 168 stays.
    const items = typed.map(inCentimetres);
    const answer = await sendChange({
      send: () => updateAPI(items),
      // Reads everything anew and answers with it only if each sent value is there by type, date
      // and number. Number() is needed because a form may send "32" where the service holds 32.
      find: async () => {
        const all = await getAllAPI();
        const isThere = ({ type, date, value }: NewMeasurement) =>
          all.items.some(
            (held) => held.type === type && held.date === date && held.value === Number(value),
          );
        return items.every(isThere) ? all : undefined;
      },
      // Marks the measurements as failed and not loaded, because what the store holds may no
      // longer match the service.
      onUnknown: () => {
        dispatch(setState({ loaded: false, failed: true }));
        dispatch(profileOutdated());
      },
    });
    if (answer.items.length > 0) dispatch(updateData(answer));
    // It is saved, only the service didn't tell under which ids.
    else await dispatch(getAll(true)).catch(() => undefined);

    const isInProfile = ({ type, date }: NewMeasurement) =>
      (type === 'weight' || type === 'height') && date === today();
    // Older days and other types leave the profile alone.
    if (!items.some(isInProfile)) return;
    dispatch(profileOutdated());
    // Not awaited: the measurement is saved by now, so a failed calculation must not fail the
    // form.
    dispatch(calculateUserMacro()).catch(() => undefined);
  };
