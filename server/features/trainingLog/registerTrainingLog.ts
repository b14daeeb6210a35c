/*
 * Keeps the earlier training log for each account and serves it in two ways: as JSON for reading,
 * saving and deleting, and as a web page opened by a key. Sent records pass a schema, then `put`
 * or `removeFrom` alters the account's lists, and `changed` stamps the state for the answer. The
 * web page reads the same state, so it shows what was saved last.
 */
import { randomBytes } from 'node:crypto';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { sitePage } from '../../core/sitePage';
import { demoClassicLog } from './demoClassicLog';
import { diaryPage } from './diaryPage';
import type { ClassicLogState } from './records';

/**
 * Dates stay text in the form YYYY-MM-DD, which sorts by time as it is.
 */
const day = v.pipe(v.string(), v.isoDate());
/** "" for a new record. */
const id = v.pipe(
  v.union([v.number(), v.string()]),
  v.transform((sent) => (sent === '' ? null : Number(sent))),
);
/**
 * Takes 1941 or '1941' and keeps a number. Text that is no number becomes NaN, which `integer`
 * refuses.
 */
const exerciseId = v.pipe(v.union([v.number(), v.string()]), v.transform(Number), v.integer());

/**
 * `v.object` drops keys it doesn't name, so a `type` or `notes` in the request never reaches the
 * stored template.
 */
const SentTemplate = v.object({
  id,
  title: v.pipe(v.string(), v.minLength(2, 'Nazwa planu musi mieć minimum 2 znaki.')),
  exercises: v.pipe(v.array(v.string()), v.minLength(1)),
});

/**
 * An empty `templateID` stays '' and marks a training done without a template; anything else
 * becomes a number. The duration needs two digits in each part, as in 00:45:10.
 */
const SentTraining = v.object({
  id,
  templateID: v.pipe(
    v.union([v.number(), v.string()]),
    v.transform((sent) => (sent === '' ? ('' as const) : Number(sent))),
  ),
  date: day,
  title: v.string(),
  duration: v.pipe(v.string(), v.regex(/^\d{2}:\d{2}:\d{2}$/)),
  exercisesList: v.array(
    v.object({
      id: exerciseId,
      series: v.array(
        v.object({
          reps: v.pipe(v.number(), v.integer()),
          value: v.number(),
          units: v.picklist(['kg', 'sec.', '-']),
        }),
      ),
    }),
  ),
});

const SentNote = v.object({
  id,
  date: day,
  body: v.pipe(v.string(), v.minLength(2, 'Notatka musi zawierać minimum 2 znaki.')),
});

/** The training log of earlier years: templates, trainings and notes, and its page on the web. */
export function registerTrainingLog(service: DemoService): void {
  const { api, app, clock } = service;
  // Only `demoTrainings` is taken from the starting state; the rest is generated from it. Without
  // it the log starts empty, with the plan's templates alone.
  const stateOf = service.keep('classicLog', (account): ClassicLogState => {
    const start = (account.startingState.classicLog ?? {}) as Partial<ClassicLogState>;
    return demoClassicLog(clock, account, start.demoTrainings ?? 0);
  });

  // Both fields carry the time of the last change, so an unchanged `syncId` means nothing was
  // saved or removed in between.
  const syncOf = ({ lastChange }: ClassicLogState) => ({
    syncId: lastChange,
    syncLastUpdate: lastChange,
  });

  // Belongs after the change itself: the handlers name it last in their answer, and object
  // literals are evaluated from left to right.
  function changed(state: ClassicLogState) {
    state.lastChange = clock.now().toISOString();
    return syncOf(state);
  }

  type Identified = { id: number; type: string };

  /** Puts the record in the place of the one it replaces, or in front with the next id. */
  function put<Item extends Identified>(
    state: ClassicLogState,
    list: Item[],
    { id: sentId, ...fields }: Omit<Item, 'id'> & { id: number | null; type: string },
  ): Item {
    // The counter only goes up, so the id of a deleted record is not given out again. `unshift`
    // puts the new record first whatever its date.
    if (sentId === null) {
      const made = { ...fields, id: (state.lastId += 1) } as unknown as Item;
      list.unshift(made);
      return made;
    }
    // The type has to match as well as the id. A note can't overwrite a training, and because the
    // template route passes 'custom', the plan's own templates can't be replaced.
    const index = list.findIndex((one) => one.id === sentId && one.type === fields.type);
    if (index < 0) return fail(errorCodes.notFound, 'Nie ma już tego wpisu.');
    // The sent fields go over the old record, so fields that were not sent keep their values.
    return (list[index] = { ...list[index]!, ...fields, id: sentId });
  }

  // `wanted` comes from the path as text, so the id is compared as text too.
  function removeFrom(list: Identified[], type: string, wanted: string): { deletedId: number } {
    const index = list.findIndex((one) => one.type === type && String(one.id) === wanted);
    if (index < 0) return fail(errorCodes.notFound, 'Nie ma już tego wpisu.');
    return { deletedId: list.splice(index, 1)[0]!.id };
  }

  api.get('/training/diary/data', ({ account }) => {
    const state = stateOf(account);
    return { templates: state.templates, items: state.items, ...syncOf(state) };
  });

  // `type` stands after the sent fields and is fixed here, so whatever is saved through this route
  // is a custom template.
  api.post('/training/diary/template', async (call) => {
    const state = stateOf(call.account);
    const sent = await call.read(SentTemplate);
    const template = put(state, state.templates, { ...sent, type: 'custom' });
    return { template, ...changed(state) };
  });

  api.post('/training/diary/save', async (call) => {
    const state = stateOf(call.account);
    const sent = await call.read(SentTraining);
    const training = put<Identified>(state, state.items, { ...sent, type: 'training' });
    return { training, ...changed(state) };
  });

  api.post('/training/diary/note', async (call) => {
    const state = stateOf(call.account);
    const sent = await call.read(SentNote);
    const note = put<Identified>(state, state.items, { ...sent, type: 'note' });
    return { note, ...changed(state) };
  });

  api.delete('/training/diary/template/:id', (call) => {
    const state = stateOf(call.account);
    return { ...removeFrom(state.templates, 'custom', call.param('id')), ...changed(state) };
  });

  // The path says 'entry' where the record says 'training', hence the pairs.
  for (const [path, type] of [
    ['entry', 'training'],
    ['note', 'note'],
  ] as const) {
    api.delete(`/training/diary/${path}/:id`, (call) => {
      const state = stateOf(call.account);
      return { ...removeFrom(state.items, type, call.param('id')), ...changed(state) };
    });
  }

  // Leads from the key in a diary address to its account. Each request for access adds a key, and
  // the earlier ones go on working.
  const visitors = new Map<string, Account>();

  api.post('/training/diary/access', ({ account, request }) => {
    // Twelve random bytes make 24 hexadecimal characters. The web route asks for no token, so the
    // key alone decides whose diary opens.
    const key = randomBytes(12).toString('hex');
    visitors.set(key, account);
    return { webview_uri: new URL(`/dziennik/${key}`, request.url).href };
  });

  app.get('/dziennik/:key', (context) => {
    // The state is looked up when the page opens, so entries saved after the address was handed
    // out appear as well.
    const account = visitors.get(context.req.param('key'));
    return account
      ? context.html(sitePage('Dziennik treningowy', diaryPage(stateOf(account).items)))
      : context.notFound();
  });
}
