/*
 * Feeds incomplete answers to the diet requests and checks that callers get complete records, or
 * undefined where a changed meal is missing.
 */
import { answer } from '@/testing/answerRequests';
import { getDayMealsAPI, getDietPlanAPI, replaceMealPlanAPI } from './requests';

const meal = { id: '2026-05-04_1', date: '2026-05-04', num: 1, meal_id: 7, title: 'Owsianka' };

test('a plan with holes is made whole, and loses only the meals that have no place in it', async () => {
  answer('/plan/diet/extended', {
    diet: [
      {
        ...meal,
        ingredients: null,
        prepare_methods: {},
        nutritions: { energy: '412,5', fats: '' },
      },
      { title: 'Zupa' },
      null,
    ],
    diet_partner: null,
    ratings: null,
  });
  // "412,5" is read with its decimal comma as 412.5, while an empty text becomes undefined instead
  // of 0. "Zupa" has neither id nor date and is dropped, as is the null entry.
  expect(await getDietPlanAPI()).toMatchObject({
    diet: [
      {
        ...meal,
        hours: '',
        ingredients: [],
        prepare_methods: [],
        nutritions: { energy: 412.5, fats: undefined },
      },
    ],
    diet_partner: [],
    ratings: {},
  });

  // The empty record lacks both date and title, so one meal of two is left.
  answer('/diet/day/meals', { items: [{ date: '2026-05-04', title: 'Kasza', clues: null }, {}] });
  expect(await getDayMealsAPI()).toMatchObject([{ title: 'Kasza', clues: [], ingredients: [] }]);
});

test('a change that is answered without its meal tells none', async () => {
  answer('/plan/diet/meal/replacement/save', { meal: null });
  expect(await replaceMealPlanAPI('x', '2026-05-04', 1)).toBeUndefined();
});
