/*
 * Makes up the starting state of the earlier training log out of the newer log's demo. `demoLog`
 * produces more workouts than needed, `exercisesFor` fits them to the account, and an even
 * selection is then flattened, made lighter and renumbered. The result keeps the order of the
 * source, latest first.
 */
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import { demoLog } from '../trainingLog23/demoLog';
import { exercisesFor } from '../trainingLog23/exercisesFor';
import type { Exercise, Group, Series, Template } from '../trainingLog23/records';
import type { ClassicExercise, ClassicLogState, ClassicSeries, ClassicTemplate } from './records';

/**
 * 3 × 52 weeks, the shortest span that is generated.
 */
const THREE_YEARS = 156;
/** Some weeks have fewer than three. */
const A_WEEK = 2.5;

/** The same workouts as in the newer log, told in the earlier one's way: without groups and flags. */
const flat = (items: (Exercise | Group)[]): Exercise[] =>
  items.flatMap((item) => (item.type === 'exercise' ? [item] : item.items));

const units = { weight: 'kg', time: 'sec.', none: '-' } as const;

/** Three years of steady growth would make a champion. */
const toFriendly = (kilograms: number) => Math.round((kilograms * 0.7) / 2.5) * 2.5;

/**
 * A weight of 80 kg becomes 56, then 55 on the 2.5 kg grid. Bodyweight series have a null value,
 * which turns into 0.
 */
const seriesOf = ({ reps, value, type }: Series): ClassicSeries => ({
  reps,
  value: type === 'weight' ? toFriendly(value ?? 0) : (value ?? 0),
  units: units[type],
});

const exerciseOf = ({ exerciseId, series = [] }: Exercise): ClassicExercise => ({
  id: exerciseId,
  series: series.map(seriesOf),
});

/**
 * `notes` and `exercises` come from the same flattened list, so equal places belong together.
 * Custom templates get no `notes` at all.
 */
function templateOf({ id, title, type, items }: Template): ClassicTemplate {
  const exercises = flat(items);
  return {
    id,
    title: type === 'custom' ? 'Trening w domu' : title,
    type: type === 'custom' ? 'custom' : 'plan',
    exercises: exercises.map(({ exerciseId }) => String(exerciseId)),
    ...(type !== 'custom' && {
      notes: exercises.map(({ seriesNote = '', note }) =>
        note ? `${seriesNote}. ${note}` : seriesNote,
      ),
    }),
  };
}

export function demoClassicLog(
  clock: Clock,
  account: Account,
  demoTrainings: number,
): ClassicLogState {
  const isWoman = account.user.gender === 'female';
  // 200 trainings need 80 weeks, so the three years stand; 500 need 200 weeks and stretch the log.
  const weeks = Math.max(THREE_YEARS, Math.ceil(demoTrainings / A_WEEK));
  const log = exercisesFor(account, demoLog(clock, weeks, isWoman));
  const templates = log.templates.map(templateOf);
  // With 400 workouts and 200 wanted, places 0, 2, 4 and so on are picked, so the latest is among
  // them. The set would merge repeated places, so there must be at least as many workouts as
  // wanted.
  const workouts = log.entries.filter((entry) => entry.type === 'training');
  // Spread over the three years.
  const chosen = new Set(
    Array.from(
      { length: demoTrainings },
      (_, index) => workouts[Math.floor((index * workouts.length) / demoTrainings)]!,
    ),
  );
  // Asking for no trainings drops the notes as well and leaves the log empty.
  const entries = log.entries.filter((entry) =>
    entry.type === 'note' ? demoTrainings > 0 : chosen.has(entry),
  );
  const items = entries.map((entry, index) => {
    // Ids count down, so the latest entry has the highest and the oldest has 1.
    const id = entries.length - index;
    if (entry.type === 'note') return { ...entry, id };
    // The title comes from the converted template, so a home workout carries the new name here
    // too.
    return {
      id,
      type: entry.type,
      templateID: entry.templateId ?? ('' as const),
      date: entry.date,
      title: templates.find((template) => template.id === entry.templateId)?.title ?? entry.title,
      duration: entry.duration,
      exercisesList: flat(entry.items).map(exerciseOf),
    };
  });
  // Templates and items draw new ids from one counter, so `lastId` starts no lower than the
  // largest id of either. Without trainings, only the plan's templates are offered.
  return {
    demoTrainings,
    templates: demoTrainings > 0 ? templates : templates.filter(({ type }) => type === 'plan'),
    items,
    lastId: Math.max(entries.length, ...templates.map(({ id }) => id)),
    lastChange: clock.now().toISOString(),
  };
}
