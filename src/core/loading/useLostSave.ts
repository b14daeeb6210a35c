import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';

/**
 * For a screen that sends a new record, to be asked before each try: under which id the service has
 * taken an earlier one whose answer never came. Sent with this id, the record isn't there twice.
 *
 * The record is told by its text; `savedAs` gives the ids of those that the store holds with it, and
 * `reload` reads them anew.
 */
export function useLostSave(
  reload: () => AppThunk<Promise<void>>,
  savedAs: (state: RootState, text: string) => RecordId[],
) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  /** The texts sent so far, each with the records that had it already. */
  const sent = useRef(new Map<string, RecordId[]>());

  return async (text: string): Promise<RecordId | undefined> => {
    const earlier = [...sent.current];
    if (!sent.current.has(text)) sent.current.set(text, savedAs(store.getState(), text));
    if (earlier.length === 0) return undefined;
    await dispatch(reload());
    const isNew = (id: RecordId, others: RecordId[]) =>
      !others.some((other) => String(other) === String(id));
    return earlier.flatMap(([told, others]) =>
      savedAs(store.getState(), told).filter((id) => isNew(id, others)),
    )[0];
  };
}
