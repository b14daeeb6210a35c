import { createSelector } from 'reselect';
import type { DayMarks } from '@/components/calendar/DayMark';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import type { TlNote, TlSeries, TlTraining } from './records';
import { totalsOf } from './series';

/** What the classic log's screens read. Ids compare as texts. */

const tlAll = ({ trainingLog }: RootState) => trainingLog.trainingLogItems;
const tlTrainingTemplates = ({ trainingLog }: RootState) => trainingLog.trainingLogTemplates;

/** The unfinished workout, null when there is none. */
export const getCurrentTraining = ({ trainingLog }: RootState) => trainingLog.trainingLogCurrent;

/** All entries, the newest day first; those of one day stay as the service sent them. */
export const getItems = createSelector([tlAll], (entries) =>
  [...entries].sort((one, other) => (one.date < other.date ? 1 : one.date > other.date ? -1 : 0)),
);

const getNotes = createSelector([getItems], (entries) =>
  entries.filter((entry): entry is TlNote => entry.type === 'note'),
);
export const getTrainings = createSelector([getItems], (entries) =>
  entries.filter((entry): entry is TlTraining => entry.type === 'training'),
);

export const getNoteByID = (state: RootState, id: unknown) => findById(getNotes(state), id);
export const getTrainingByID = (state: RootState, id: unknown) => findById(getTrainings(state), id);
export const getTemplate = (state: RootState, id: unknown) =>
  findById(tlTrainingTemplates(state), id);

/** The maker's plans and the user's own. */
export const getTemplates = createSelector([tlTrainingTemplates], (templates) => ({
  plans: templates.filter(({ type }) => type === 'plan'),
  custom: templates.filter(({ type }) => type === 'custom'),
}));

/** For each exercise its series in the newest training that has it, other than the one being edited. */
export function getPreviousSeries(
  state: RootState,
  exerciseIds: readonly RecordId[],
  trainingID: RecordId,
): TlSeries[][] {
  const others = getTrainings(state).filter(({ id }) => !isSameId(id, trainingID));
  return exerciseIds.map((wanted) => {
    for (const { exercisesList } of others) {
      const exercise = findById(exercisesList, wanted);
      if (exercise) return exercise.series;
    }
    return [];
  });
}

export const TRAINING_COLOR = '#0057ba';
export const NOTE_COLOR = '#16bbfb';

const training = { key: 'training', color: TRAINING_COLOR, label: 'Trening' };
const note = { key: 'note', color: NOTE_COLOR, label: 'Notatka' };
const marks = {
  training: { dots: [training] },
  note: { dots: [note] },
  both: { dots: [training, note] },
};

/** For the calendar: each day with one dot for its trainings and one for its notes. */
export const getAllMarkedDates = createSelector([tlAll], (entries): DayMarks => {
  const days: Record<string, (typeof marks)[keyof typeof marks]> = {};
  for (const { date, type } of entries) {
    const isOther = days[date] !== undefined && days[date] !== marks[type];
    days[date] = isOther ? marks.both : marks[type];
  }
  return days;
});

export const getTotalStats = createSelector([getItems], totalsOf);
