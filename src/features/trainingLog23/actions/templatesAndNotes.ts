import { sendOnce } from '@/core/api/sendOnce';
import { unlessRemoved } from '@/core/api/unlessRemoved';
import type { AppThunk } from '@/core/store/AppThunk';
import { flattenGroups } from '../flattenGroups';
import type { Tl23Item, Tl23NoteAnswer, Tl23SentNote, Tl23TemplateAnswer } from '../records';
import {
  getAllAPI,
  removeNoteAPI,
  removeTemplateAPI,
  saveNoteAPI,
  saveTemplateAPI,
} from '../requests';
import { tl23StoreNote, tl23StoreTemplate } from '../store';
import { inTurnOf } from './inTurnOf';
import { knownIds } from './knownIds';
import { removal } from './removal';

/**
 * Each resolves once the service has accepted the change and the store holds it. A plan or note without
 * an id is new: `key`, which its form has made, sees to it that it is made once.
 */

const exercisesOf = (items: readonly Tl23Item[]) =>
  flattenGroups(items)
    .map(({ exerciseId }) => exerciseId)
    .join();

export const tl23SaveTemplate =
  (template: Parameters<typeof saveTemplateAPI>[0], key = ''): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurnOf('trainingLogTemplates', template.id, async () => {
      const answer = template.id
        ? await saveTemplateAPI(template)
        : await sendOnce<Tl23TemplateAnswer>(key, {
            send: () => saveTemplateAPI(template),
            held: () => dispatch(knownIds('trainingLogTemplates')),
            find: async (isNew) => {
              const made = (await getAllAPI()).templates.find(
                (other) =>
                  isNew(other) &&
                  other.title.trim() === template.title.trim() &&
                  exercisesOf(other.items) === exercisesOf(template.items),
              );
              return made && { id: made.id, template: made };
            },
            change: ({ id }) => saveTemplateAPI({ ...template, id }),
          });
      const made = unlessRemoved('trainingLogTemplates', answer.template);
      dispatch(tl23StoreTemplate({ ...answer, template: made }));
    });

export const tl23RemoveTemplate = removal('trainingLogTemplates', removeTemplateAPI);

export const tl23SaveNote =
  (note: Tl23SentNote, key = ''): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurnOf('trainingLogItems', note.id, async () => {
      const text = note.body?.trim() ?? '';
      const answer = note.id
        ? await saveNoteAPI(note)
        : await sendOnce<Tl23NoteAnswer>(key, {
            send: () => saveNoteAPI(note),
            held: () => dispatch(knownIds('trainingLogItems')),
            find: async (isNew) => {
              const notes = (await getAllAPI()).items.filter((entry) => entry.type === 'note');
              const made = notes.find(
                (other) =>
                  isNew({ id: other.id! }) &&
                  other.date === note.date &&
                  other.body.trim() === text,
              );
              return made && { id: made.id, note: made };
            },
            change: ({ id = null }) => saveNoteAPI({ ...note, id, type: 'note' }),
          });
      const made = unlessRemoved('trainingLogItems', answer.note);
      dispatch(tl23StoreNote({ ...answer, note: made }));
    });

export const tl23RemoveNote = removal('trainingLogItems', removeNoteAPI);
