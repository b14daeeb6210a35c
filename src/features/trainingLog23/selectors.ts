import { createSelector } from 'reselect';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { addStatsToWorkouts, getExercisesStats, type Tl23DiaryEntry } from './exerciseStats';
import type { Tl23Template } from './records';

/** What the log's screens show. The diary is walked once for each change, not once for each row. */

const templates = ({ trainingLog23 }: RootState) => trainingLog23.trainingLogTemplates;
const entries = ({ trainingLog23 }: RootState) => trainingLog23.trainingLogItems;

export const tl23CurrentWorkout = ({ trainingLog23 }: RootState) => trainingLog23.currentWorkout;

/** What the user can go on with: the unfinished workout, or a correction that was left halfway. */
export const tl23Unfinished = ({ trainingLog23 }: RootState) =>
  trainingLog23.currentWorkout ?? trainingLog23.corrections?.at(-1) ?? null;

export const tl23Settings = ({ trainingLog23 }: RootState) => trainingLog23.settings;

const templatesOfType = (wanted: Tl23Template['type']) =>
  createSelector([templates], (all) => all.filter(({ type }) => type === wanted));

export const tl23CustomTemplates = templatesOfType('custom');
export const tl23PlanTemplates = templatesOfType('plan');
export const tl23StudioPlanTemplates = templatesOfType('studio');

/** "YYYY-MM-DD" sorts like the calendar. */
const newestFirst = (one: { date: string }, other: { date: string }) =>
  one.date < other.date ? 1 : one.date > other.date ? -1 : 0;

/** The diary, newest day first, each workout with its totals; what has no date goes last. */
export const _tlItems = createSelector([entries], (all) =>
  addStatsToWorkouts([...all].sort(newestFirst)),
);

export const tl23ItemsObjs = createSelector(
  [_tlItems],
  (items): Readonly<Record<string, Tl23DiaryEntry>> =>
    Object.fromEntries(items.map((item) => [String(item.id), item])),
);

/** The history: a section for each day with the ids of its entries. */
export const tl23AllItemsByDateIds = createSelector([_tlItems], (items) => {
  const sections = new Map<string, RecordId[]>();
  for (const { date, id } of items) {
    if (!sections.has(date)) sections.set(date, []);
    sections.get(date)!.push(id!);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
});

/** By exercise id: history and records. */
export const tl23ExercisesObjs = createSelector([_tlItems], getExercisesStats);

export const tl23ExercisesIds = createSelector([tl23ExercisesObjs], (table) =>
  Object.keys(table).sort((one, other) => Number(one) - Number(other)),
);
