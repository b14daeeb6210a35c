import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { isKeptAs, isSameText } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { rememberRemoval, unlessRemoved } from '@/core/api/unlessRemoved';
import { dayOf } from '@/core/dates/day';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { sleep } from '@/core/sleep';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { StoreAction } from '@/core/store/StoreAction';
import { loadFromStorageTraining, saveInStorageTraining } from './deviceStorage';
import type {
  TlEntry,
  TlRemovalAnswer,
  TlSentTraining,
  TlTemplate,
  TlTraining,
  TlTry,
  TlWorkoutDraft,
} from './records';
import {
  getAllAPI20,
  removeNoteAPI,
  removeTemplateAPI,
  removeTrainingAPI,
  saveNoteAPI,
  saveTemplateAPI,
  saveTrainingAPI,
  type SentNote,
  type SentTemplate,
} from './requests';
import { getCurrentTraining, getTrainings } from './selectors';
import {
  getAllReducer,
  removeNote,
  removeTemplate,
  removeTraining,
  setState,
  trainingLogClearSync,
  updateCurrentTraining,
  updateNote,
  updateTemplate,
  updateTraining,
} from './store';

export const classicLogPart = ({ trainingLog }: RootState) => ({
  loaded: trainingLog.trainingLogLoaded,
  pending: trainingLog.trainingLogPending,
  failed: trainingLog.trainingLogFailed,
  items: trainingLog.trainingLogItems,
  templates: trainingLog.trainingLogTemplates,
});

/** Loads trainings, notes and templates. */
export const Tl_getAll = loadPart({
  part: classicLogPart,
  mark: ({ loaded, pending, failed }) =>
    setState({
      trainingLogLoaded: loaded,
      trainingLogPending: pending,
      trainingLogFailed: failed,
    }),
  request: async () => {
    const log = await getAllAPI20();
    await sleep(0); // a pause, since storing years of entries and drawing them both take long
    return log;
  },
  store: getAllReducer,
});

// Changes. Each resolves once the service has accepted it and the store holds it.

type Kind = 'training' | 'note' | 'template';
type Stored = TlEntry | TlTemplate;

type Records = { items: Stored[]; templates: Stored[] };

const recordsOf = (kind: Kind, { items, templates }: Records): Stored[] =>
  kind === 'template' ? templates : items.filter(({ type }) => type === kind);

/** Changes of one record run one after another, or a late answer could bring back what is gone. */
const inTurnOf = <Result>(kind: Kind, id: RecordId, change: () => Promise<Result>) =>
  inTurn(`classic log ${kind} ${id}`, change);

type Saving<Sent, Answer> = {
  kind: Kind;
  sent: Sent;
  /** A new record's, for `sendOnce`. */
  key: string;
  request: (sent: Sent) => Promise<Answer>;
  isSent: (record: Stored) => boolean;
  /** It may have been sent before the app was started. */
  mayBeThere?: boolean;
};

/**
 * Saves a record. If the answer gets lost, the log is searched for it, so that a new one is made only once.
 */
const save =
  <Sent extends { id: RecordId }, Answer extends { id?: RecordId }>({
    kind,
    sent,
    key,
    request,
    isSent,
    mayBeThere = false,
  }: Saving<Sent, Answer>): AppThunk<Promise<Answer>> =>
  (dispatch, getState) => {
    const find = async (isWanted: (record: Stored) => boolean) => {
      const made = recordsOf(kind, await getAllAPI20()).find(
        (record) => isWanted(record) && isSent(record),
      );
      return made && ({ id: made.id, [kind]: made } as unknown as Answer);
    };
    const records = () => recordsOf(kind, classicLogPart(getState()));
    // In turn: a workout that is finished again while it is being sent changes the first one.
    return inTurnOf(kind, sent.id || key, async () => {
      const send = () => request(sent);
      try {
        if (sent.id !== '') {
          return await sendChange({ send, find: () => find(({ id }) => isSameId(id, sent.id)) });
        }
        return await sendOnce<Answer>(key, {
          send,
          find,
          held: mayBeThere ? undefined : () => records().map(({ id }) => id),
          isShown: (isNew) => records().some((record) => isNew(record) && isSent(record)),
          change: ({ id = '' }) => request({ ...sent, id }),
          mayBeThere,
        });
      } catch (failure) {
        // It may be there all the same: who looks at the log next reads it anew.
        if (isAnswerLost(failure)) dispatch(trainingLogClearSync());
        throw failure;
      }
    });
  };

/** A correction may concern no more than a dot; a new record is known by its words. */
const isText = ({ id }: { id: RecordId }) => (id === '' ? isSameText : isKeptAs);

/** Resolves with the template's id. */
export const Tl_saveTemplate =
  (sent: SentTemplate, key: string): AppThunk<Promise<RecordId | undefined>> =>
  async (dispatch) => {
    const isSent = (record: Stored) =>
      'exercises' in record &&
      isText(sent)(record.title, sent.title) &&
      String(record.exercises) === String(sent.exercises);
    const answer = await dispatch(
      save({ kind: 'template', sent, key, request: saveTemplateAPI, isSent }),
    );
    const template = unlessRemoved('template', answer.template);
    dispatch(updateTemplate({ ...answer, template }));
    return answer.id;
  };

export const Tl_saveNote =
  (sent: SentNote, key: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSent = (record: Stored) =>
      record.type === 'note' &&
      dayOf(record.date) === sent.date &&
      isText(sent)(record.body, sent.body);
    const answer = await dispatch(save({ kind: 'note', sent, key, request: saveNoteAPI, isSent }));
    dispatch(updateNote({ ...answer, note: unlessRemoved('note', answer.note) }));
  };

/** What tells one training from another, however the service writes its ids. */
const contentOf = ({ date, duration, exercisesList }: TlTraining | TlSentTraining) =>
  JSON.stringify([
    date,
    duration,
    exercisesList.map(({ id, series }) => [
      String(id),
      series.map(({ reps, value, units }) => [reps, value, units]),
    ]),
  ]);

/** What a new training is found by in the log, should its answer get lost. */
export const Tl_try =
  (sent: TlSentTraining): AppThunk<TlTry> =>
  (_dispatch, getState) => {
    const same = getTrainings(getState()).filter((one) => contentOf(one) === contentOf(sent));
    return { ...sent, others: same.map(({ id }) => id) };
  };

/** `tries`: each time a new training was sent, now or in an earlier run of the app. */
export const Tl_saveTraining =
  (sent: TlSentTraining, key: string, tries: readonly TlTry[] = [sent]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSent = (record: Stored) =>
      record.type === 'training' &&
      tries.some(
        ({ others = [], ...one }) =>
          contentOf(one) === contentOf(record) && !others.some((id) => isSameId(id, record.id)),
      );
    const answer = await dispatch(
      save({
        kind: 'training',
        sent,
        key,
        request: saveTrainingAPI,
        isSent,
        mayBeThere: tries.length > 1,
      }),
    );
    const training = unlessRemoved('training', answer.training);
    dispatch(updateTraining({ ...answer, training }));
  };

const removal =
  (
    kind: Kind,
    request: (id: RecordId) => Promise<TlRemovalAnswer>,
    remove: (answer: TlRemovalAnswer) => StoreAction,
  ) =>
  (id: RecordId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await sendChange<unknown>({
      send: () =>
        inTurnOf(kind, id, async () => {
          const answer = await request(id);
          rememberRemoval(kind, id);
          dispatch(remove({ ...answer, deletedId: id }));
        }),
      find: async () => {
        await dispatch(Tl_getAll(true));
        return findById(recordsOf(kind, classicLogPart(getState())), id) ? undefined : 'gone';
      },
    });
  };

export const Tl_removeTemplate = removal('template', removeTemplateAPI, removeTemplate);
export const Tl_removeNote = removal('note', removeNoteAPI, removeNote);
const removeFromLog = removal('training', removeTrainingAPI, removeTraining);

export const Tl_removeTraining =
  (id: RecordId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(removeFromLog(id));
    // An unfinished correction of it ends too.
    const unfinished = readDraft(getState());
    if (isSameId(unfinished?.trainingID, id)) dispatch(Tl_saveCurrentTraining(null));
  };

// The unfinished workout

export const readDraft = (state: RootState): TlWorkoutDraft | null => {
  const current = getCurrentTraining(state);
  return current && (JSON.parse(current.data) as TlWorkoutDraft);
};

/** Keeps it in the store and on the device; null gives it up. */
export const Tl_saveCurrentTraining =
  (draft: TlWorkoutDraft | null): AppThunk<void> =>
  (dispatch, getState) => {
    const { userEmail } = getState().auth;
    const owned = draft && { ...draft, userEmail };
    dispatch(updateCurrentTraining(owned));
    // If the device can't write it, the store still has it, and the next change tries again.
    saveInStorageTraining(owned, userEmail).catch(() => undefined);
  };

/** Brings back what this user has left unfinished. */
export const Tl_initCurrentTraining = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const draft = await loadFromStorageTraining(getState().auth.userEmail);
  if (!getCurrentTraining(getState())) dispatch(updateCurrentTraining(draft));
};
