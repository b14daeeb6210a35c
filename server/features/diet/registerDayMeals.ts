import type { DemoService } from '../../core/DemoService';
import { foodNamed } from '../food/catalogue';
import { dayMeals } from './dayMeals';
import { daysSinceEpoch } from './daysSinceEpoch';
import { dishPictureUrl } from './serveDishPictures';
import { measurePortion, sumNutritions } from './portion';
import { findRecipe } from './recipes/mealSlots';
import { dayMealVideoUrl, serveVideos } from './serveVideos';

const DAYS_SHOWN = 16;

/** The recipe of the day, and those of the days before. */
export function registerDayMeals(service: DemoService): void {
  const { api, clock } = service;
  serveVideos(service);

  api.get('/diet/day/meals', ({ request }) => ({
    items: Array.from({ length: DAYS_SHOWN }, (_, daysAgo) => {
      const date = clock.day(-daysAgo);
      const notes = dayMeals[daysSinceEpoch(date) % dayMeals.length]!;
      const recipe = findRecipe(notes.recipe)!;
      const portions = Object.entries(recipe.ingredients).map(([name, grams]) =>
        measurePortion(foodNamed(name), grams),
      );
      return {
        date,
        title: recipe.title,
        prepare_time: recipe.minutes,
        servings: notes.servings === 1 ? '1 porcja' : `${notes.servings} porcje`,
        difficulty_level: notes.difficulty,
        prepare_methods: Object.values(recipe.preparation).flat(),
        ingredients: portions.map(({ product, grams }) => ({
          name: product.name,
          weight: `${grams * notes.servings} g`,
        })),
        clues: notes.clues,
        energy: sumNutritions(portions).energy,
        video: {
          thumbnail: dishPictureUrl(recipe.id, request.url),
          source: dayMealVideoUrl(recipe.id, request.url),
        },
      };
    }),
  }));
}
