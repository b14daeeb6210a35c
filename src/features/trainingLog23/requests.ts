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

/** Every request about the workout log. */

export const getAllAPI = () => get<Tl23DiaryData>('training/diary/v2/data', { timeout: 30_000 });

/** Groups are sent flattened: see `flattenGroups`. */
export const saveTemplateAPI = (template: Omit<Tl23Template, 'id'> & { id?: RecordId | null }) =>
  post<Tl23TemplateAnswer>('training/diary/v2/template', { ...template });

export const removeTemplateAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/template/${segment(id)}`);

export const saveWorkoutAPI = (workout: Tl23Workout) =>
  post<Tl23WorkoutAnswer>('training/diary/v2/save', { ...workout });

export const removeTrainingAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/entry/${segment(id)}`);

export const saveNoteAPI = ({ body, type, date, id }: Tl23SentNote) =>
  post<Tl23NoteAnswer>('training/diary/v2/note', { body, type, date, id });

export const removeNoteAPI = (id: RecordId) =>
  remove<Tl23RemovalAnswer>(`training/diary/v2/note/${segment(id)}`);
