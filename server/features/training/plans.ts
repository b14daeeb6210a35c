/*
 * Holds the demo's training plans as plain data. The current plan takes its routines from
 * `planTemplates`, the same objects the workout log starts from, so an edit there changes the plan
 * page too. Earlier plans write out their own routines. No plan carries dates: `registerTraining`
 * works them out from the place in the list, so reordering the plans also redates them.
 */
import { planTemplates } from '../trainingLog23/demoLog';
import type { Exercise, Template } from '../trainingLog23/records';

export interface TrainingPlan {
  /**
   * The history hands this id out, and the page of an earlier plan is asked for by it, so it must
   * be unique among the plans.
   */
  id: number;
  goal: string;
  advice: string;
  /** The workout log offers those of the current plan as templates. */
  routines: Template[];
}

/**
 * Without a note the field stays undefined, and the page then leaves out the line for it.
 */
const exercise = (exerciseId: number, seriesNote: string, note?: string): Exercise => ({
  type: 'exercise',
  exerciseId,
  seriesNote,
  note,
});

/**
 * One object shared by the three routines of the earlier plans, so changing it in place would
 * change them all.
 */
const warmUp = {
  items: [
    { exerciseId: 5814, seriesNote: '10 krążeń w każdą stronę' },
    { exerciseId: 5812, seriesNote: '12 wymachów na nogę' },
  ],
};

/** The current one first, then back in time. */
export const plans: [current: TrainingPlan, ...earlier: TrainingPlan[]] = [
  {
    id: 903,
    goal: 'Siła i technika w ćwiczeniach głównych',
    advice:
      'Trenuj trzy razy w tygodniu, na zmianę trening A i B, z co najmniej jednym dniem przerwy. Gdy zrobisz wszystkie serie z zapasem dwóch powtórzeń, następnym razem dołóż 2,5 kg.',
    routines: planTemplates,
  },
  {
    id: 842,
    goal: 'Podstawy na siłowni',
    advice:
      'Dwa treningi całego ciała w tygodniu. Przez pierwsze dwa tygodnie ćwicz lekko i ucz się ruchu, dopiero potem dokładaj ciężar.',
    routines: [
      {
        id: 91,
        title: 'Całe ciało 1',
        type: 'plan',
        information: 'Między seriami odpoczywaj półtorej minuty.',
        warmUp,
        items: [
          exercise(1896, '3 serie po 12 powtórzeń'),
          exercise(1946, '3 serie po 12 powtórzeń'),
          exercise(2041, '3 serie po 12 powtórzeń'),
          exercise(5701, '3 × 20 sekund'),
        ],
      },
      {
        id: 92,
        title: 'Całe ciało 2',
        type: 'plan',
        warmUp,
        items: [
          exercise(1895, '3 serie po 10 powtórzeń', 'Usiądź między kolana, nie za nimi.'),
          exercise(1947, '3 serie po 12 powtórzeń'),
          exercise(1961, '3 serie po 10 powtórzeń'),
          exercise(2057, '3 serie po 8 powtórzeń na stronę'),
        ],
      },
    ],
  },
  {
    id: 781,
    goal: 'Powrót do ruchu w domu',
    advice: 'Trzy krótkie treningi w tygodniu, bez sprzętu. Liczy się regularność, nie tempo.',
    routines: [
      {
        id: 81,
        title: 'Trening domowy',
        type: 'plan',
        warmUp,
        items: [
          {
            type: 'circuit',
            note: 'Trzy spokojne rundy, po każdej minuta odpoczynku.',
            items: [
              exercise(5689, '12 powtórzeń'),
              exercise(5691, '8 powtórzeń'),
              exercise(5698, '10 powtórzeń'),
              exercise(5697, '20 sekund'),
            ],
          },
        ],
      },
    ],
  },
];
