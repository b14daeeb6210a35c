/** The meal slots of a day. The times are those of their reminders; the last slot gets none. */
export const mealsSchema = [
  { lp: 1, name: 'Śniadanie', calories: 0, ingredients: [], hours: 8, minutes: 0 },
  { lp: 2, name: 'II śniadanie', calories: 0, ingredients: [], hours: 10, minutes: 0 },
  { lp: 3, name: 'Obiad', calories: 0, ingredients: [], hours: 13, minutes: 0 },
  { lp: 4, name: 'Podwieczorek', calories: 0, ingredients: [], hours: 15, minutes: 0 },
  { lp: 5, name: 'Kolacja', calories: 0, ingredients: [], hours: 18, minutes: 0 },
  {
    lp: 6,
    name: 'Pozostałe przekąski',
    calories: 0,
    ingredients: [],
    hours: 0,
    minutes: 0,
    notification: false,
  },
];
