import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import { sleep } from '@/core/sleep';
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
import { wholeDiary, wholeNoteAnswer, wholeTemplateAnswer, wholeTrainingAnswer } from './wholeLog';

/** Every request of the classic log. */

/** The header check knows the classic log's load by this very path. */
export const getAllAPI20 = async () => {
  const sent = await get<Partial<TlDiaryAnswer>>('/training/diary/data');
  await sleep(0); // a pause, since reading years of entries and checking them both take long
  return wholeDiary(sent);
};

/** A new record has the id "". */
export type SentTemplate = Pick<TlTemplate, 'id' | 'title' | 'exercises'>;
export type SentNote = Omit<TlNote, 'type'>;

/** The service takes ids as texts, and answers with numbers. */
const withTextId = <Sent extends { id: RecordId }>(sent: Sent) => ({
  ...sent,
  id: String(sent.id),
});

export const saveTemplateAPI = async (template: SentTemplate) =>
  wholeTemplateAnswer(
    await post<TlTemplateAnswer>('training/diary/template', withTextId(template)),
  );

export const removeTemplateAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/template/${segment(id)}`);

export const saveTrainingAPI = async (training: TlSentTraining) =>
  wholeTrainingAnswer(await post<TlTrainingAnswer>('training/diary/save', withTextId(training)));

export const removeTrainingAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/entry/${segment(id)}`);

export const saveNoteAPI = async (note: SentNote) =>
  wholeNoteAnswer(await post<TlNoteAnswer>('training/diary/note', withTextId(note)));

export const removeNoteAPI = (id: RecordId) =>
  remove<TlRemovalAnswer>(`training/diary/note/${segment(id)}`);

/** The address of the log's page on the web. */
export const getWebviewAPI = () => ask<{ webview_uri?: string }>('/training/diary/access');
