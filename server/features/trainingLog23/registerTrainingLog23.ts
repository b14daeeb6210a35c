import { isDeepStrictEqual } from 'node:util';
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { demoLog } from './demoLog';
import { exercisesFor } from './exercisesFor';
import { nestGroups } from './nestGroups';
import type { Exercise, Group, Note, Template, Workout, WorkoutLogState } from './records';

const day = v.pipe(v.string(), v.isoDate());
const id = v.nullish(v.pipe(v.union([v.number(), v.string()]), v.transform(Number)), null);
const items = v.array(
  v.looseObject({
    type: v.literal('exercise'),
    exerciseId: v.number(),
    group: v.optional(v.string()),
  }),
);

const SentTemplate = v.looseObject({
  id,
  title: v.pipe(v.string(), v.trim(), v.nonEmpty('Proszę podać nazwę planu.'), v.maxLength(64)),
  items,
});

const SentWorkout = v.looseObject({
  id,
  title: v.string(),
  templateId: id,
  date: day,
  duration: v.pipe(v.string(), v.regex(/^\d{2,}:\d{2}:\d{2}$/)),
  items,
});

const SentNote = v.object({
  id,
  date: day,
  body: v.pipe(
    v.nullable(v.string()),
    v.transform((text) => text ?? ''),
    v.trim(),
    v.nonEmpty('Wpisz treść notatki.'),
    v.maxLength(255),
  ),
});

/** An exercise was just chosen, or it comes back with all that the template held of it. */
const isWhole = (sent: Exercise, before: (Exercise | Group)[] = []): boolean =>
  [
    { type: 'exercise', exerciseId: sent.exerciseId },
    ...before.flatMap((item) => (item.type === 'exercise' ? item : item.items)),
  ].some((held) => isDeepStrictEqual(held, sent));

/** Templates, workouts and notes of the workout log. */
export function registerTrainingLog23(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep('workoutLog', (account): WorkoutLogState => {
    const { demoWeeks = 0, isPlan } = (account.startingState.workoutLog ?? {}) as {
      demoWeeks?: number;
      /** The trainer's plan is in it from the start. */
      isPlan?: boolean;
    };
    const isWoman = account.user.gender === 'female';
    return exercisesFor(account, demoLog(clock, demoWeeks, isWoman, isPlan));
  });

  const syncOf = (state: WorkoutLogState) => ({
    syncId: state.lastChange,
    syncLastUpdate: state.lastChange,
  });

  function changed(state: WorkoutLogState) {
    state.lastChange = clock.now().toISOString();
    return syncOf(state);
  }

  /** Puts the record in the place of the one it replaces, or in front. */
  function put<Item extends { id: number }>(list: Item[], record: Item): Item {
    const index = list.findIndex((other) => other.id === record.id);
    if (index < 0) list.unshift(record);
    else list[index] = record;
    return record;
  }

  function find<Item extends { id: number }>(list: Item[], wanted: number | null) {
    const found = list.find((record) => record.id === wanted);
    return wanted === null || found ? found : fail(errorCodes.notFound, 'Nie ma już tego wpisu.');
  }

  function removeFrom(list: { id: number }[], wanted: string): { deletedId: number } {
    const index = list.findIndex((record) => String(record.id) === wanted);
    if (index < 0) return fail(errorCodes.notFound, 'Nie ma już tego wpisu.');
    return { deletedId: list.splice(index, 1)[0]!.id };
  }

  api.get('/training/diary/v2/data', ({ account }) => {
    const state = stateOf(account);
    return { templates: state.templates, items: state.entries, ...syncOf(state) };
  });

  api.post('/training/diary/v2/template', async (call) => {
    const sent = await call.read(SentTemplate);
    const state = stateOf(call.account);
    const before = find(state.templates, sent.id);
    if (before && before.type !== 'custom') {
      return fail(errorCodes.refused, 'Można zmieniać tylko własne plany.');
    }
    for (const { group: _, ...exercise } of sent.items) {
      if (!isWhole(exercise as Exercise, before?.items)) {
        return fail(errorCodes.unreadableRequest, 'Ćwiczenie różni się od zapisanego.');
      }
    }
    const template = put(state.templates, {
      ...before,
      ...sent,
      id: before?.id ?? (state.lastTemplateId += 1),
      type: 'custom',
      items: nestGroups(sent.items as Exercise[], before?.items),
    } as Template);
    return { template, ...changed(state) };
  });

  api.post('/training/diary/v2/save', async (call) => {
    const sent = await call.read(SentWorkout);
    const state = stateOf(call.account);
    const before = find(state.entries, sent.id) as Workout | undefined;
    const template = state.templates.find((other) => other.id === sent.templateId);
    const training = put<Workout | Note>(state.entries, {
      // What the app never sends comes from the template, and later from the workout itself.
      ...(template && {
        information: template.information,
        cardioDescription: template.cardioDescription,
        source: template.type === 'plan' ? 'plan' : undefined,
      }),
      ...before,
      ...sent,
      type: 'training',
      id: before?.id ?? (state.lastEntryId += 1),
      items: nestGroups(sent.items as Exercise[], (before ?? template)?.items),
    } as Workout);
    return { training, ...changed(state) };
  });

  api.post('/training/diary/v2/note', async (call) => {
    const sent = await call.read(SentNote);
    const state = stateOf(call.account);
    const before = find(state.entries, sent.id);
    const noteId = before?.id ?? (state.lastEntryId += 1);
    const note = put<Workout | Note>(state.entries, { ...sent, id: noteId, type: 'note' });
    return { note, ...changed(state) };
  });

  api.delete('/training/diary/v2/template/:id', (call) => {
    const state = stateOf(call.account);
    return { ...removeFrom(state.templates, call.param('id')), ...changed(state) };
  });

  for (const path of ['entry', 'note']) {
    api.delete(`/training/diary/v2/${path}/:id`, (call) => {
      const state = stateOf(call.account);
      return { ...removeFrom(state.entries, call.param('id')), ...changed(state) };
    });
  }
}
