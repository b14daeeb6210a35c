import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23SentNote } from '../records';
import { removeNoteAPI, removeTemplateAPI, saveNoteAPI, saveTemplateAPI } from '../requests';
import { inTurnOf } from './inTurnOf';
import { removal } from './removal';

/** Each resolves once the service has accepted the change and the store holds it. */

export const tl23SaveTemplate =
  (template: Parameters<typeof saveTemplateAPI>[0]): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurnOf('trainingLogTemplates', template.id, async () => {
      const data = await saveTemplateAPI(template);
      dispatch({ type: 'TL23_TRAINING_LOG_SAVE_TEMPLATE', data });
    });

export const tl23RemoveTemplate = removal(
  'TL23_TRAINING_LOG_REMOVE_TEMPLATE',
  'trainingLogTemplates',
  removeTemplateAPI,
);

export const tl23SaveNote =
  (note: Tl23SentNote): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurnOf('trainingLogItems', note.id, async () => {
      dispatch({ type: 'TL23_TRAINING_LOG_SAVE_NOTE', data: await saveNoteAPI(note) });
    });

export const tl23RemoveNote = removal(
  'TL23_TRAINING_LOG_REMOVE_NOTE',
  'trainingLogItems',
  removeNoteAPI,
);
