import type { ImageKey } from '@/core/images';

export type Category = {
  /** The app's own name for it. */
  type: string;
  /** The service's. */
  api_type: string;
  label: string;
  /** Its colour. */
  bg: string;
  img: ImageKey;
  /** For adults only. */
  adult?: boolean;
};

/** What one can do without. Custom challenges are in no category. */
export const categories: readonly Category[] = [
  {
    type: 'sweets',
    api_type: 'no_sweets',
    label: 'Żadnych słodyczy',
    bg: '#4FCBCE',
    img: 'challengesSweets',
  },
  {
    type: 'chocolate',
    api_type: 'no_choclate', // the service spells it so
    label: 'Żadnej czekolady',
    bg: '#74BAFE',
    img: 'challengesChocolate',
  },
  {
    type: 'fastfood',
    api_type: 'no_junk_food',
    label: 'Żadnego fast foodu',
    bg: '#60CE57',
    img: 'challengesFastFood',
  },
  {
    type: 'pizza',
    api_type: 'no_pizzas',
    label: 'Żadnej pizzy',
    bg: '#F5705E',
    img: 'challengesPizza',
  },
  {
    type: 'alcohol',
    api_type: 'no_alcohol',
    label: 'Żadnego alkoholu',
    bg: '#B1C5D6',
    img: 'challengesAlcohol',
    adult: true,
  },
  {
    type: 'cigarettes',
    api_type: 'no_cigarettes',
    label: 'Żadnych papierosów',
    bg: '#FFB062',
    img: 'challengesCigarettes',
    adult: true,
  },
];

export const durations = [
  { label: '3 dni', value: 3 },
  { label: 'tydzień', value: 7 },
  { label: 'miesiąc', value: 30 },
  { label: '3 miesiące', value: 90 },
  { label: 'pół roku', value: 180 },
  { label: 'rok', value: 365 },
] as const;

/** Offered for a challenge of the user's own. */
export const customColors = [
  '#0057ba',
  '#f45051',
  '#4abf42',
  '#ffc107',
  '#f9931e',
  '#557ef4',
  '#62cbc9',
] as const;

export const daysToLabel = (days: number): string => `${days} ${days === 1 ? 'dzień' : 'dni'}`;
