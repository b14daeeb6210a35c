/** In the order in which screens list them. */
export const NutritionsLabels = {
  proteins: 'Białko',
  fats: 'Tłuszcze',
  carbohydrates: 'Węglowodany',
} as const;

export const NutritionsColors = {
  proteins: '#4bd1c1',
  fats: '#6958EA',
  carbohydrates: '#2BD2FA',
} as const;

/** The same hues for texts on dark ground, light enough to be read. */
export const NutritionsColorsOnDark = { ...NutritionsColors, fats: '#a79ef5' } as const;

/** What an own product may be filed under. */
export const categoriesSchema: readonly string[] = [
  'inne produkty',
  'jaja',
  'mięso',
  'mrożonki',
  'nabiał',
  'napoje',
  'nasiona/orzechy',
  'owoce',
  'pieczywo',
  'przetwory',
  'przyprawy',
  'ryby',
  'strączkowe',
  'słodycze',
  'tłuszcz',
  'warzywa',
  'zbożowe',
];

/** The units in which portions of an own product may be weighed out. */
export const productVariantsSchema: readonly string[] = [
  'sztuka',
  'porcja',
  'opakowanie',
  'łyżeczka',
  'łyżka',
  'szklanka',
  'szczypta',
  'garść',
  'kubek',
  'plaster',
  'kostka',
  'główka',
  'ząbek',
  'torebka',
  'woreczek',
  'liść',
  'łodyga',
  'kulka',
  'arkusz',
  'mała sztuka',
  'średnia sztuka',
  'duża sztuka',
  'małe',
  'średnie',
  'duże',
  'kromka',
  'mała kromka',
  'średnia kromka',
  'duża kromka',
];

/** Products of the catalogue that are weighed before they are peeled. */
// prettier-ignore
export const weightInfoIDs: readonly number[] = [
  1101, 1083, 1049, 1031, 1022, 891, 883, 876, 868, 855, 852, 851, 850, 849, 842, 841, 826, 821,
  819, 805, 796, 792, 791, 788, 787, 786, 784, 775, 774, 773, 763, 762, 760, 758, 757, 751, 748,
  745, 730, 728, 700, 691, 689, 666, 660, 635, 633, 617, 581, 540, 536, 532, 523, 522, 509, 496,
  493, 480, 463, 460, 417, 383, 381, 377, 362, 358, 357, 343, 341, 338, 333, 332, 321, 319, 307,
  303, 299, 298, 277, 276, 253, 227, 221, 220, 219, 218, 191, 189, 160, 156, 144, 140, 130, 128,
  125, 121, 117, 113, 99, 98, 79, 72, 71, 66, 64, 62, 40, 28, 24, 17, 16, 11, 7, 6, 5, 2,
];
