import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23SentNote } from '../records';
import { removeNoteAPI, removeTemplateAPI, saveNoteAPI, saveTemplateAPI } from '../requests';
import { isEntryGone } from './isEntryGone';
import { requireId } from './requireId';

/** Each resolves once the service has accepted the change and the store holds it. */

export const tl23SaveTemplate =
  (template: Parameters<typeof saveTemplateAPI>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const data = await saveTemplateAPI(template);
    dispatch({ type: 'TL23_TRAINING_LOG_SAVE_TEMPLATE', data });
  };

export const tl23RemoveTemplate =
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await removeTemplateAPI(requireId(id));
    dispatch({ type: 'TL23_TRAINING_LOG_REMOVE_TEMPLATE', data: { ...answer, id } });
  };

export const tl23SaveNote =
  (note: Tl23SentNote): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'TL23_TRAINING_LOG_SAVE_NOTE', data: await saveNoteAPI(note) });
  };

export const tl23RemoveNote =
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const wanted = requireId(id);
    try {
      const answer = await removeNoteAPI(wanted);
      dispatch({ type: 'TL23_TRAINING_LOG_REMOVE_NOTE', data: { ...answer, id } });
    } catch (refusal) {
      if (!(await dispatch(isEntryGone(wanted, refusal)))) throw refusal;
    }
  };
