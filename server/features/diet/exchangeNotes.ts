import type { ProductName } from './products';

/** What the dietitians add to some of the products they propose. */
export const exchangeNotes: {
  none: string;
  products: Partial<Record<ProductName, string>>;
} = {
  none: 'Tego składnika nie da się zastąpić bez zmiany całej potrawy. Jeśli go nie jesz, wymień cały posiłek.',
  products: {
    Batat: 'Gotuje się krócej niż ziemniaki, około 12 minut.',
    'Kasza jaglana': 'Przed gotowaniem przelej ją wrzątkiem, nie będzie gorzka.',
    'Makrela wędzona': 'Jest już słona, nie dosalaj potrawy.',
    'Ser feta': 'Jest już słony, nie dosalaj potrawy.',
    'Soczewica czerwona': 'Podana waga dotyczy suchej soczewicy. Gotuj ją 15 minut.',
    'Tofu naturalne': 'Odciśnij z wody i zamarynuj, nabierze smaku.',
  },
};
