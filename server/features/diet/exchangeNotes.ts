import type { IngredientName } from './exchangeGroups';

/** What the dietitians add to some of the products they propose. */
const products: Partial<Record<IngredientName, string>> = {
  Batat: 'Gotuje się krócej niż ziemniaki, około 12 minut.',
  'Kasza jaglana': 'Przed gotowaniem przelej ją wrzątkiem, nie będzie gorzka.',
  'Makrela wędzona': 'Jest już słona, nie dosalaj potrawy.',
  'Ser feta': 'Jest już słony, nie dosalaj potrawy.',
  'Soczewica czerwona': 'Podana waga dotyczy suchej soczewicy. Gotuj ją 15 minut.',
  'Tofu naturalne': 'Odciśnij z wody i zamarynuj, nabierze smaku.',
};

/**
 * The keys are checked as ingredient names above, then widened here so that any string can be
 * looked up; a product without a hint gives undefined.
 */
export const exchangeNotes: { none: string; products: Partial<Record<string, string>> } = {
  none: 'Tego składnika nie da się zastąpić bez zmiany całej potrawy. Jeśli go nie jesz, wymień cały posiłek.',
  products,
};
