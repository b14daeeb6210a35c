/*
 * Saves and removes training plans and notes: each change goes to the service first and reaches
 * the store afterwards. Both saves hand saveRecord a list name, the record, a request and two
 * comparisons, then wait for its answer. The saved record passes through unlessRemoved before it
 * is dispatched, and a save that rejects never gets to that dispatch. The two removals are built
 * by one shared helper.
 */
import { isKeptAs, isSameText } from '@/core/api/isKeptAs';
import { unlessRemoved } from '@/core/api/unlessRemoved';
import type { AppThunk } from '@/core/store/AppThunk';
import { flattenGroups } from '../flattenGroups';
import type { Tl23Entry, Tl23Item, Tl23SentNote } from '../records';
import { removeNoteAPI, removeTemplateAPI, saveNoteAPI, saveTemplateAPI } from '../requests';
import { tl23StoreNote, tl23StoreTemplate } from '../store';
import { removal } from './removal';
import { saveRecord } from './saveRecord';

/**
 * Each resolves once the service has accepted the change and the store holds it. A plan or note without
 * an id is new: `key`, which its form has made, sees to it that it is made once.
 */

/** The exercises in their order and groups. */
const planOf = (items: readonly Tl23Item[]) =>
  flattenGroups(items)
    .map(({ exerciseId, group = '' }) => `${exerciseId} ${group}`)
    .join();

export const tl23SaveTemplate =
  (template: Parameters<typeof saveTemplateAPI>[0], key = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      saveRecord({
        list: 'trainingLogTemplates',
        sent: template,
        key,
        request: saveTemplateAPI,
        // The title plays no part for a new plan: exercises, groups and their order decide.
        // Exercise 5 in group A then 7 without one reads "5 A,7 ", so swapping them no longer
        // matches.
        isMade: ({ items }) => planOf(items) === planOf(template.items),
        isChanged: ({ title, items }) =>
          isKeptAs(title, template.title) && planOf(items) === planOf(template.items),
        answerOf: (made) => ({ id: made.id, template: made }),
      }),
    );
    const saved = unlessRemoved('trainingLogTemplates', answer.template);
    dispatch(tl23StoreTemplate({ ...answer, template: saved }));
  };

export const tl23RemoveTemplate = removal('trainingLogTemplates', removeTemplateAPI);

export const tl23SaveNote =
  (note: Tl23SentNote, key = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Type and date must match in both cases; only the way the text is compared differs, so it is
    // passed in.
    const holdsIt = (isText: typeof isKeptAs) => (entry: Tl23Entry) =>
      entry.type === 'note' && entry.date === note.date && isText(entry.body, note.body);
    const answer = await dispatch(
      saveRecord({
        list: 'trainingLogItems',
        sent: note,
        key,
        request: (sent) => saveNoteAPI(sent.id ? { ...sent, type: 'note' } : sent),
        isMade: holdsIt(isSameText),
        isChanged: holdsIt(isKeptAs),
        // This list mixes workouts and notes, so the type is checked before the entry may count as
        // a note.
        answerOf: (made) => ({ id: made.id, note: made.type === 'note' ? made : undefined }),
      }),
    );
    dispatch(tl23StoreNote({ ...answer, note: unlessRemoved('trainingLogItems', answer.note) }));
  };

export const tl23RemoveNote = removal('trainingLogItems', removeNoteAPI);
