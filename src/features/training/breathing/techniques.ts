/*
 * Holds the breathing techniques as plain data, with the colours and picture names that go with
 * them. A schedule drives the whole exercise: breathAt walks through its phases to find the
 * current one, and the ring draws a piece for each in the same order. Changing a weight therefore
 * changes the timing, the length of the run and the shape of the ring at once.
 */
import type { ImageKey } from '@/core/images';

/**
 * Decides how the ring moves: it grows on an inhale, shrinks on an exhale and keeps its size on a
 * hold.
 */
export type PhaseType = 'inhale' | 'exhale' | 'hold';

export type BreathingPhase = {
  type: PhaseType;
  /** The short command in the ring. */
  action: string;
  instruction: string;
  /** Seconds. */
  weight: number;
};

export type BreathingTechnique = {
  /**
   * Has to be unique: the hub uses it as the key of a tile and passes it on when the tile is
   * pressed.
   */
  id: number;
  title: string;
  /** Part of its picture's name. */
  img: 'focus' | 'calm';
  /** The rhythm. */
  type: string;
  /** How often a run repeats the schedule. */
  iterations: number;
  /**
   * One round, in order. It must not be empty, because breathAt reads the first phase without a
   * check.
   */
  schedule: readonly BreathingPhase[];
  intro: string;
  introList: readonly { des: string }[];
};

/**
 * The Record type demands a colour for every kind of phase, so a new kind won't compile without
 * one.
 */
export const colors: Record<PhaseType, string> = {
  inhale: '#2D8DFD',
  exhale: '#1DDDFF',
  hold: '#a4b3bf',
};

/**
 * Both runs last 96 seconds: 4 rounds of 4 × 6, and 6 rounds of 4 × 4. The tests expect that
 * length and this order.
 */
const categories: readonly BreathingTechnique[] = [
  {
    id: 1,
    title: 'Zwiększysz swoją uważność',
    img: 'focus',
    type: '4-4',
    iterations: 4,
    schedule: [
      {
        type: 'inhale',
        action: 'Wdech!',
        weight: 6,
        instruction: 'Prawa dziurka nosa zasłonięta, \ngłęboki wdech lewą dziurką nosa.',
      },
      {
        type: 'exhale',
        action: 'Wydech!',
        weight: 6,
        instruction: 'Lewa dziurka nosa zasłonięta, \nwydech prawą dziurką nosa.',
      },
      {
        type: 'inhale',
        action: 'Wdech!',
        weight: 6,
        instruction: 'Lewa dziurka nosa zasłonięta, \ngłęboki wdech prawą dziurką nosa.',
      },
      {
        type: 'exhale',
        action: 'Wydech!',
        weight: 6,
        instruction: 'Prawa dziurka nosa zasłonięta, \nwydech lewą dziurką nosa.',
      },
    ],
    intro:
      'Nadi-Shodhana to oddychanie na przemian lewą i prawą dziurką nosa. Spokojny, równy rytm rozluźnia napięte ciało, wycisza natłok myśli i pomaga skupić się na tym, co robisz teraz.',
    introList: [
      {
        des: 'Usiądź prosto, rozluźnij barki i weź kilka spokojnych oddechów obiema dziurkami nosa.',
      },
      { des: 'Zasłoń prawą dziurkę kciukiem prawej dłoni i powoli wciągnij powietrze lewą.' },
      { des: 'Zasłoń lewą dziurkę palcem serdecznym, odsłoń prawą i powoli wypuść nią powietrze.' },
      { des: 'Nie zmieniając ułożenia palców, wciągnij powietrze prawą dziurką.' },
      { des: 'Znów zasłoń prawą dziurkę kciukiem i wypuść powietrze lewą. To jeden pełny cykl.' },
    ],
  },
  {
    id: 2,
    title: 'Opanujesz stres i zdenerwowanie',
    img: 'calm',
    type: '4-4-4',
    iterations: 6,
    schedule: [
      {
        type: 'inhale',
        action: 'Wdech!',
        weight: 4,
        instruction: 'Weź głęboki wdech nosem.',
      },
      { type: 'hold', action: 'Wstrzymaj!', weight: 4, instruction: 'Wstrzymaj oddech.' },
      {
        type: 'exhale',
        action: 'Wydech!',
        weight: 4,
        instruction: 'Wypuść powietrze ustami.',
      },
      { type: 'hold', action: 'Wstrzymaj!', weight: 4, instruction: 'Ponownie wstrzymaj oddech.' },
    ],
    intro:
      'Oddychanie po kwadracie pomaga osobom, które żyją w długotrwałym stresie. Cztery równe fazy zwalniają oddech i tętno, a liczenie odciąga uwagę od tego, co denerwuje.',
    introList: [
      { des: 'Oddychaj powoli i głęboko: powietrze wciągaj nosem, a wypuszczaj ustami.' },
      { des: 'Przez 4 sekundy wciągaj powietrze, aż uniesie się brzuch.' },
      { des: 'Przez 4 sekundy wstrzymaj oddech, nie napinając szyi ani barków.' },
      { des: 'Przez 4 sekundy wypuszczaj powietrze równym strumieniem.' },
      { des: 'Przez 4 sekundy pozostań bez powietrza, po czym zacznij od nowa.' },
    ],
  },
];

/**
 * Copies the array, so a caller may sort or cut its own list; the techniques in it are still the
 * shared objects.
 */
export const getCategories = (): BreathingTechnique[] => [...categories];

/**
 * 'focus' becomes 'breath_focus'.
 */
export const breathPicture = ({ img }: BreathingTechnique): ImageKey => `breath_${img}`;
