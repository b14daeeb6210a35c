/*
 * Generates a believable workout log for a given number of weeks, along with the plan templates it
 * follows. `demoLog` walks from the oldest week to the present, picks a template for each training
 * day and lets `workoutOf` fill in the series, whose size depends on the week, the lifter and the
 * form of the day. Variation comes from `chance`, fed with seeds built from the week, the day and
 * the exercise. Entries are made oldest first and reversed at the end.
 */
import { chance } from '../../core/chance';
import type { Clock } from '../../core/Clock';
import type { Exercise, Note, Series, Template, Workout, WorkoutLogState } from './records';

/** Makes up the log of somebody who has trained for so many weeks: three times a week, ever heavier. */

/** A beginner's kilograms, what a week adds, and between which weights a gym lets one choose. */
type Load = { start: number; weekly: number; step: number; least: number };

/**
 * Spread into the loads below: `step` is the grid weights are rounded to, and `least` is the floor
 * they never go under.
 */
const barbell = { step: 2.5, least: 20 };
const dumbbells = { step: 1, least: 3 };
const kettlebell = { step: 4, least: 8 };

/**
 * The atlas's exercises that the plans use. The women's atlas has others in the place of some, done with a
 * kettlebell or with dumbbells.
 */
const lifts = {
  squat: {
    id: 1941,
    reps: 8,
    man: { start: 50, weekly: 0.75, ...barbell },
    woman: { start: 35, weekly: 0.8, ...barbell },
  },
  frontSquat: {
    id: 5592,
    reps: 8,
    man: { start: 35, weekly: 0.5, ...barbell },
    woman: { start: 11, weekly: 0.35, ...kettlebell },
  },
  deadlift: {
    id: 1864,
    reps: 5,
    man: { start: 60, weekly: 0.9, ...barbell },
    woman: { start: 42, weekly: 1, ...barbell },
  },
  benchPress: {
    id: 2034,
    reps: 8,
    man: { start: 40, weekly: 0.5, ...barbell },
    woman: { start: 7, weekly: 0.25, ...dumbbells },
  },
  calfRaise: {
    id: 1893,
    reps: 13,
    man: { start: 40, weekly: 0.4, ...barbell },
    woman: { start: 8, weekly: 0.2, ...dumbbells },
  },
} satisfies Record<string, { id: number; reps: number; man: Load; woman: Load }>;

/**
 * `satisfies` checks the table but keeps its own keys, so this is a union of the five lift names
 * and grows with the table.
 */
type Lift = keyof typeof lifts;
type Lifter = 'man' | 'woman';

/** Done with the body's own weight: repetitions grow instead. */
const bodyweight = {
  pullUp: { id: 1943, start: 4, weekly: 0.08 },
  pushUp: { id: 1832, start: 10, weekly: 0.15 },
  airSquat: { id: 5689, start: 15, weekly: 0.1 },
} as const;

/**
 * Found in neither table above, so `seriesOf` treats it as an exercise held for time.
 */
const PLANK = 5701;
const CAT_STRETCH = 5800;

/**
 * `more` is spread last and can therefore override the defaults, as `ownTemplate` does with its
 * notes.
 */
const planned = (
  exerciseId: number,
  seriesNote: string,
  more: Partial<Exercise> = {},
): Exercise => ({
  type: 'exercise',
  exerciseId,
  seriesNote,
  seriesPerSide: 0,
  ...more,
});

/**
 * Both plan templates share this object, and `stretching` below likewise.
 */
const warmUp = {
  items: [
    { exerciseId: bodyweight.airSquat.id, seriesNote: '2 × 12 powtórzeń' },
    { exerciseId: CAT_STRETCH, seriesNote: '10 spokojnych powtórzeń' },
  ],
};
const stretching = { items: [{ exerciseId: CAT_STRETCH, seriesNote: '2 × 30 sekund' }] };

/**
 * The order matters: `demoLog` alternates between places 0 and 1. The array is shared with the
 * plan page, which fills in %cardio%, so the logs are given clones of it.
 */
export const planTemplates: Template[] = [
  {
    id: 101,
    title: 'Trening A: nogi i klatka piersiowa',
    type: 'plan',
    information:
      'Zacznij od rozgrzewki i dwóch lżejszych serii przysiadów. Między seriami ćwiczeń głównych odpoczywaj 2 do 3 minut.',
    warmUp,
    stretching,
    cardio: 20,
    cardioDescription: 'Na koniec %cardio% minut marszu na bieżni pod górę, w tempie rozmowy.',
    items: [
      planned(lifts.squat.id, '4 serie po 6–8 powtórzeń', {
        note: 'Kolana prowadź w linii stóp, plecy trzymaj proste.',
      }),
      planned(lifts.benchPress.id, '4 serie po 6–8 powtórzeń'),
      {
        type: 'combined',
        note: 'Bez odpoczynku między ćwiczeniami.',
        items: [
          planned(bodyweight.pushUp.id, '3 serie, ile dasz radę'),
          planned(lifts.calfRaise.id, '3 serie po 12–15 powtórzeń'),
        ],
      },
    ],
  },
  {
    id: 102,
    title: 'Trening B: plecy i pośladki',
    type: 'plan',
    information: 'Martwy ciąg rób jako pierwszy, póki masz siłę na poprawną technikę.',
    warmUp,
    stretching,
    items: [
      planned(lifts.deadlift.id, '4 serie po 5 powtórzeń', {
        note: 'Sztanga idzie blisko nóg. Gdy plecy się zaokrąglają, zdejmij 10 kg.',
      }),
      planned(bodyweight.pullUp.id, '4 serie, ile dasz radę'),
      planned(lifts.frontSquat.id, '3 serie po 8 powtórzeń'),
      {
        type: 'circuit',
        note: 'Trzy rundy, minuta odpoczynku po każdej.',
        items: [
          planned(bodyweight.airSquat.id, '15 powtórzeń'),
          planned(bodyweight.pushUp.id, '10 powtórzeń'),
          planned(PLANK, '40 sekund'),
        ],
      },
    ],
  },
];

/**
 * `workoutOf` recognises this template by identity, to make its workouts shorter. As a custom one
 * it also leaves the workout without a `source`.
 */
const ownTemplate: Template = {
  id: 103,
  title: 'Szybki trening w domu',
  type: 'custom',
  items: [
    {
      type: 'circuit',
      items: [
        planned(bodyweight.airSquat.id, '3 × 20', { note: null, items: [] }),
        planned(bodyweight.pushUp.id, '3 × 12', { note: null, items: [] }),
        planned(PLANK, '3 × 45 sekund', { note: null, items: [] }),
      ],
    },
  ],
};

/**
 * The weeks are tied to the functions below: 3 and 30 match the lighter weeks in `formOf`, and a
 * note placed in a pause would never be written. A log shorter than `weeksAgo` doesn't reach the
 * note.
 */
const notes: [weeksAgo: number, body: string][] = [
  [3, 'Krótka noc, ciężary o jeden krok w dół. Technika wreszcie taka, jak trzeba.'],
  [12, 'Nowe buty do przysiadów. Pięty nie odrywają się od podłogi.'],
  [30, 'Powrót po przerwie: przez dwa tygodnie o jedną czwartą lżej.'],
  [61, 'Trener poprawił ustawienie łopatek przy wyciskaniu, bark już nie boli.'],
];

/** Weeks without training, counted from today: a holiday and an injury. */
const isPause = (weeksAgo: number) => (weeksAgo > 30 && weeksAgo <= 34) || weeksAgo === 70;

/** What the notes tell: a quarter less after the break, a little less after a short night. */
const formOf = (weeksAgo: number) =>
  weeksAgo === 30 || weeksAgo === 29 ? 0.75 : weeksAgo === 3 ? 0.98 : 1;

/** Somebody's training in one week: `form` is 1 on an ordinary day. */
type Day = { lifter: Lifter; week: number; seed: number; form: number };

/**
 * Gives a warm-up at half the weight, three main series and now and then a heavier one. A man's
 * squat in week 10 on a middling day is 50 + 0.75 × 10 = 57.5 kg; half of that, 28.75, rounds to a
 * warm-up of 30.
 */
function liftSeries(lift: Lift, { lifter, week, seed, form }: Day): Series[] {
  const { reps: mostReps } = lifts[lift];
  const { start, weekly, step, least }: Load = lifts[lift][lifter];
  // Half of a woman's first 35 kg squat would be 17.5, so the floor lifts it to the 20 kg of
  // `barbell`.
  const toPlates = (kilograms: number) => Math.max(least, Math.round(kilograms / step) * step);
  // Every eighth week is an easy one; a good day brings a little more.
  const mood = week % 8 === 7 ? 0.85 : 1 + (chance(seed) - 0.5) * 0.04;
  // Rounding comes last, after growth, form and mood. In week 7, an easy one, a man's squat falls
  // from 55.25 to about 47, which lands on 47.5.
  const main = toPlates((start + weekly * week) * form * mood);
  // A separate seed keeps the repetitions from simply following the weight; the result is the
  // lift's usual number or one less.
  const reps = mostReps - Math.round(chance(seed + 5));
  const series: Series[] = [
    { reps: 10, value: toPlates(main / 2), type: 'weight', flag: 'warmUp' },
    { reps, value: main, type: 'weight', flag: null },
    { reps, value: main, type: 'weight', flag: null },
    { reps: reps - (chance(seed + 1) > 0.6 ? 1 : 2), value: main, type: 'weight', flag: null },
  ];
  // The extra series is 5% heavier before rounding: after 57.5 kg comes 60.
  if (chance(seed + 2) > 0.85) {
    series.push({ reps: 3, value: toPlates(main * 1.05), type: 'weight', flag: 'failure' });
  }
  return series;
}

/**
 * Grows in repetitions, and `form` plays no part. Pull-ups in week 50 reach 4 + 0.08 × 50 = 8; if
 * `chance` adds 0.4 the series are 8, 7 and 6. `value` is null because there is no weight to
 * record.
 */
function bodySeries(name: keyof typeof bodyweight, { week, seed }: Day): Series[] {
  const { start, weekly } = bodyweight[name];
  const best = Math.round(start + weekly * week + chance(seed));
  return [best, best - 1, Math.max(1, best - 2)].map((reps) => ({
    reps,
    value: null,
    type: 'none',
    flag: null,
  }));
}

/**
 * Looks among the lifts, then the bodyweight exercises; any other id counts as timed. Holds gain
 * five seconds every twelve weeks, so week 30 gives 30 + 5 × 2 = 40.
 */
function seriesOf(exerciseId: number, day: Day): Series[] {
  const lift = (Object.keys(lifts) as Lift[]).find((name) => lifts[name].id === exerciseId);
  if (lift) return liftSeries(lift, day);
  const own = (Object.keys(bodyweight) as (keyof typeof bodyweight)[]).find(
    (name) => bodyweight[name].id === exerciseId,
  );
  if (own) return bodySeries(own, day);
  const seconds = 30 + 5 * Math.floor(day.week / 12);
  return [1, 2, 3].map(() => ({ reps: 1, value: seconds, type: 'time', flag: null }));
}

function workoutOf(template: Template, date: string, day: Day) {
  const { seed } = day;
  // Adding the exercise's id to the seed gives each exercise of a day its own draws. The copy
  // leaves the template without series.
  const done = (exercise: Exercise): Exercise => ({
    ...exercise,
    series: seriesOf(exercise.exerciseId, { ...day, seed: seed + exercise.exerciseId }),
    ...(exercise.exerciseId === lifts.squat.id && { clientNote: 'Bloker na 4. dziurce.' }),
  });
  // The comparison works because `demoLog` passes the original template here, not its clone. With
  // `chance` between 0 and 1, home workouts last 20 to 45 minutes and the others 48 to 73; 65 is
  // written as 01:05.
  const minutes = (template === ownTemplate ? 20 : 48) + Math.round(chance(seed) * 25);
  // The fields ending in Done are null where the template has no such part, which differs from
  // false for a part that was skipped. The id is missing because `demoLog` numbers the entries at
  // the end.
  return {
    type: 'training' as const,
    title: template.title,
    templateId: template.id,
    date,
    duration: `${String(Math.floor(minutes / 60)).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}:${String(Math.round(chance(seed + 3) * 59)).padStart(2, '0')}`,
    warmUp: template.warmUp ?? null,
    warmUpDone: template.warmUp ? true : null,
    stretching: template.stretching ?? null,
    stretchingDone: template.stretching ? chance(seed + 4) > 0.3 : null,
    cardio: template.cardio ?? null,
    cardioDone: template.cardio ? 20 : null,
    cardioDescription: template.cardioDescription,
    information: template.information,
    items: template.items.map((item) =>
      item.type === 'exercise' ? done(item) : { ...item, items: item.items.map(done) },
    ),
    ...(template.type === 'plan' && { source: 'plan' }),
  };
}

/** Weekday by weekday: Monday, Wednesday, Friday, and which template is done. */
const TRAINING_DAYS = [0, 2, 4];

/** Before the first week the log holds nothing but the trainer's plan, if there is one (`isPlan`). */
export function demoLog(
  clock: Clock,
  weeks: number,
  isWoman: boolean,
  isPlan = false,
): WorkoutLogState {
  // Returns early, since even zero weeks would let the loop below run once for the current week.
  if (weeks === 0) {
    return {
      demoWeeks: 0,
      templates: isPlan ? structuredClone(planTemplates) : [],
      entries: [],
      lastTemplateId: 200,
      lastEntryId: 9000,
      lastChange: '',
    };
  }
  // Clones, so that editing a template in one log can't reach the shared constants or another log.
  const templates = structuredClone([ownTemplate, ...planTemplates]);
  const lifter = isWoman ? 'woman' : 'man';
  // Days from today back to this week's Monday: `getDay` gives 3 on a Wednesday, hence -2, and 0
  // on a Sunday, hence -6.
  const monday = -((clock.now().getDay() + 6) % 7);
  const entries: (Omit<Workout, 'id'> | Omit<Note, 'id'>)[] = [];
  for (let weeksAgo = weeks; weeksAgo >= 0; weeksAgo -= 1) {
    if (isPause(weeksAgo)) continue;
    // Two counts run in opposite directions: `week` rises from 0 and drives the growth, while
    // `weeksAgo` falls to 0 and places pauses, notes and form.
    const week = weeks - weeksAgo;
    const note = notes.find(([ago]) => ago === weeksAgo);
    // Dated to the Monday and added before the week's workouts, which keeps the entries in order
    // of date.
    if (note) entries.push({ type: 'note', date: clock.day(monday - 7 * weeksAgo), body: note[1] });
    TRAINING_DAYS.forEach((weekday, turn) => {
      const daysFromToday = monday - 7 * weeksAgo + weekday;
      // Three numbers for each week, so no two workouts share a seed.
      const seed = weeksAgo * 3 + turn;
      // Today and the days to come stay empty, and a high draw skips a workout. `return` leaves
      // only this day, not the week.
      if (daysFromToday >= 0 || chance(seed + 0.5) > 0.9) return;
      // The Friday of weeks 1, 5, 9 and so on, counted back from today.
      const isAtHome = turn === 2 && weeksAgo % 4 === 1;
      // Two weeks ago the order is A, B, A; three weeks ago it is B, A, B.
      const template = isAtHome ? ownTemplate : planTemplates[(weeksAgo + turn) % 2]!;
      const form = formOf(weeksAgo);
      entries.push(workoutOf(template, clock.day(daysFromToday), { lifter, week, seed, form }));
    });
  }
  // Numbered from 7001 before the reversal, so the latest entry comes first and has the highest
  // id. `lastEntryId` lies above them all as long as there are fewer than 2000 entries.
  return {
    demoWeeks: weeks,
    templates,
    entries: entries
      .map((entry, index) => ({ ...entry, id: 7001 + index }) as Workout | Note)
      .reverse(),
    lastTemplateId: 200,
    lastEntryId: 9000,
    lastChange: clock.now().toISOString(),
  };
}
