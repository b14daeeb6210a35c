/*
 * Wraps the service's diary endpoints, one function for each kind of call. Reading and saving pass
 * the answer through a `whole…` function of `wholeLog` before callers see it, while removals hand
 * back the answer as it came.
 */
import { get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  Tl23DiaryData,
  Tl23SentNote,
  Tl23NoteAnswer,
  Tl23RemovalAnswer,
  Tl23Template,
  Tl23TemplateAnswer,
  Tl23Workout,
  Tl23WorkoutAnswer,
} from './records';
import { wholeDiary, wholeNoteAnswer, wholeTemplateAnswer, wholeWorkoutAnswer } from './wholeLog';

/** Every request about the workout log. Plans and workouts go back to the service with all they came with. */
const whole = { keepsNulls: true };

/**
 * Typed as `Partial` because the answer may lack fields; `wholeDiary` stands between it and the
 * callers.
 */
export const getAllAPI = async () =>
  wholeDiary(
    await get<Partial<Tl23DiaryData>>('training/diary/v2/data', { ...whole, timeout: 30_000 }),
  );

/** Groups are sent flattened: see `flattenGroups`. */
export const saveTemplateAPI = async (
  template: Omit<Tl23Template, 'id'> & { id?: RecordId | null },
) =>
  wholeTemplateAnswer(
    await post<Tl23TemplateAnswer>('training/diary/v2/template', { ...template }, whole),
  );

export const removeTemplateAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/template/${segment(id)}`);

/**
 * Items go out in the shape they come in: nothing is flattened here, so the caller has to do that
 * first.
 */
export const saveWorkoutAPI = async (workout: Tl23Workout) =>
  wholeWorkoutAnswer(
    await post<Tl23WorkoutAnswer>('training/diary/v2/save', { ...workout }, whole),
  );

export const removeTrainingAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/entry/${segment(id)}`);

/**
 * The four fields are picked by name, so anything else on the note stays behind; `keepsNulls` is
 * not passed here.
 */
export const saveNoteAPI = async ({ body, type, date, id }: Tl23SentNote) =>
  wholeNoteAnswer(await post<Tl23NoteAnswer>('training/diary/v2/note', { body, type, date, id }));

export const removeNoteAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/note/${segment(id)}`);
