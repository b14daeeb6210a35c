import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  TlDiaryAnswer,
  TlNote,
  TlNoteAnswer,
  TlRemovalAnswer,
  TlSentTraining,
  TlTemplate,
  TlTemplateAnswer,
  TlTrainingAnswer,
} from './records';

/** Every request of the classic log. */

/** The header check knows the classic log's load by this very path. */
export const getAllAPI20 = () => get<TlDiaryAnswer>('/training/diary/data');

/** A new record has the id "". */
export type SentTemplate = Pick<TlTemplate, 'id' | 'title' | 'exercises'>;
export type SentNote = Omit<TlNote, 'type'>;

export const saveTemplateAPI = (template: SentTemplate) =>
  post<TlTemplateAnswer>('training/diary/template', { ...template });

export const removeTemplateAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/template/${segment(id)}`);

export const saveTrainingAPI = (training: TlSentTraining) =>
  post<TlTrainingAnswer>('training/diary/save', { ...training });

export const removeTrainingAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/entry/${segment(id)}`);

export const saveNoteAPI = (note: SentNote) =>
  post<TlNoteAnswer>('training/diary/note', { ...note });

export const removeNoteAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/note/${segment(id)}`);

/** The address of the log's page on the web. */
export const getWebviewAPI = () => ask<{ webview_uri?: string }>('/training/diary/access');
