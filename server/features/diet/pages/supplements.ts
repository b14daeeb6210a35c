/*
 * Lists supplement advice together with the conditions that decide who sees it. The page runs each
 * entry's suits function against the user and keeps the order written here.
 */
import type { User } from '../../../core/User';

export interface Supplement {
  name: string;
  dose: string;
  why: string;
  /**
   * Left out, it means that the advice suits everyone.
   */
  suits?: (user: User) => boolean;
}

const isGrownUp = (user: User) => !user.isKids;
/**
 * Includes the age check, so a child's account with a muscle goal still gets no creatine or
 * protein powder.
 */
const trainsHard = (user: User) =>
  isGrownUp(user) &&
  ['build_muscle', 'build_mass', 'gain_strength'].includes(user.profile.user_goal);

/** General advice; what a doctor has prescribed comes first. */
export const supplements: Supplement[] = [
  {
    name: 'Witamina D3',
    dose: '1000–2000 j.m. dziennie, od października do kwietnia',
    why: 'Jesienią i zimą skóra prawie jej nie wytwarza. Przyjmuj ją z posiłkiem, który zawiera tłuszcz.',
    suits: isGrownUp,
  },
  {
    name: 'Witamina D3',
    dose: '600–1000 j.m. dziennie, od października do kwietnia',
    why: 'Potrzebują jej rosnące kości. Dawkę potwierdź z pediatrą.',
    // The exact opposite of isGrownUp, so each user gets one of the two vitamin D3 entries, never
    // both. It is also the only entry that a child's account sees.
    suits: (user) => user.isKids,
  },
  {
    name: 'Omega-3 (EPA i DHA)',
    dose: '250–500 mg dziennie',
    why: 'Pomiń w dni, w które jesz łososia, makrelę lub pstrąga.',
    suits: isGrownUp,
  },
  {
    name: 'Kwas foliowy',
    dose: '400 µg dziennie',
    why: 'Zalecany kobietom, które mogą zajść w ciążę.',
    // Needs both conditions, as gender alone would include girls with a child's account.
    suits: (user) => isGrownUp(user) && user.gender === 'female',
  },
  {
    name: 'Magnez (cytrynian)',
    dose: '200–300 mg dziennie, wieczorem',
    why: 'Przydaje się przy intensywnym wysiłku i dużej ilości kawy. Źródła w Twojej diecie: kasza gryczana, kakao i pestki dyni.',
    suits: isGrownUp,
  },
  {
    name: 'Kreatyna (monohydrat)',
    dose: '3–5 g dziennie, o dowolnej porze',
    why: 'Wspiera siłę i przyrost mięśni. Pij przy niej więcej wody.',
    suits: trainsHard,
  },
  {
    name: 'Odżywka białkowa',
    dose: '1 porcja (30 g) po treningu',
    why: 'Tylko wtedy, gdy nie zdążysz zjeść posiłku w ciągu dwóch godzin.',
    suits: trainsHard,
  },
];
