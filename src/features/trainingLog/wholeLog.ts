import { asList, asNumber } from '@/core/api/asSent';
import { dayOf } from '@/core/dates/day';
import { hasId, isShown, wholeNote } from '@/features/trainingLog23/wholeLog';
import type {
  TlDiaryAnswer,
  TlExercise,
  TlNoteAnswer,
  TlTemplate,
  TlTemplateAnswer,
  TlTraining,
  TlTrainingAnswer,
} from './records';

/**
 * The log's records as every screen may take them: each list is a list, each figure a number. Nothing is
 * left out of a plan or a training, since the app sends them back whole.
 */

const wholeExercise = ({ series, ...exercise }: TlExercise): TlExercise => ({
  ...exercise,
  series: asList(series).map(({ reps, value, units }) => ({
    reps: asNumber(reps, 0),
    value: asNumber(value, 0),
    units: units || 'kg',
  })),
});

const wholeTraining = (training: TlTraining): TlTraining => ({
  ...training,
  date: dayOf(training.date),
  title: training.title ?? '',
  templateID: training.templateID ?? '',
  duration: training.duration || '00:00:00',
  exercisesList: asList(training.exercisesList).map(wholeExercise),
});

const wholeTemplate = (template: TlTemplate): TlTemplate => ({
  ...template,
  title: template.title ?? '',
  exercises: asList(template.exercises),
  // Their places say which exercise they are about.
  notes: Array.isArray(template.notes) ? template.notes.map((text) => text ?? '') : [],
});

export const wholeDiary = ({ templates, items, ...sync }: Partial<TlDiaryAnswer>) => ({
  ...sync,
  templates: asList(templates, hasId).map(wholeTemplate),
  items: asList(items, isShown).map((entry) =>
    entry.type === 'note' ? wholeNote(entry) : wholeTraining(entry),
  ),
});

/**
 * The answers to changes. If one lacks the record's content, the record is left out and the log is loaded
 * anew.
 */

export const wholeTemplateAnswer = ({ template, ...sync }: TlTemplateAnswer) => ({
  ...sync,
  id: template?.id,
  template: template?.exercises && hasId(template) ? wholeTemplate(template) : undefined,
});

export const wholeTrainingAnswer = ({ training, ...sync }: TlTrainingAnswer) => ({
  ...sync,
  id: training?.id,
  training: training?.exercisesList && hasId(training) ? wholeTraining(training) : undefined,
});

export const wholeNoteAnswer = ({ note, ...sync }: TlNoteAnswer) => ({
  ...sync,
  id: note?.id,
  note: note?.body !== undefined && hasId(note) ? wholeNote(note) : undefined,
});
