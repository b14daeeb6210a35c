import { activitiesRoutes } from '@/features/activities/routes';
import { articlesRoutes } from '@/features/articles/routes';
import { challengesRoutes } from '@/features/challenges/routes';
import { dietRoutes } from '@/features/diet/routes';
import { dietLogRoutes } from '@/features/dietLog/routes';
import { dietPartnerRoutes } from '@/features/dietPartner/routes';
import { exercisesAtlasRoutes } from '@/features/exercisesAtlas/routes';
import { galleryRoutes } from '@/features/gallery/routes';
import { measurementsRoutes } from '@/features/measurements/routes';
import { motivationsRoutes } from '@/features/motivations/routes';
import { movaraRoutes } from '@/features/movara/routes';
import { ordersRoutes } from '@/features/orders/routes';
import { partnerProgramRoutes } from '@/features/partnerProgram/routes';
import { productsRoutes } from '@/features/products/routes';
import { recommendationsRoutes } from '@/features/recommendations/routes';
import { shoppingListRoutes } from '@/features/shoppingList/routes';
import { socialRoutes } from '@/features/social/routes';
import { studioRoutes } from '@/features/studio/routes';
import { surveyRoutes } from '@/features/survey/routes';
import { trainingRoutes } from '@/features/training/routes';
import { trainingLogRoutes } from '@/features/trainingLog/routes';
import { trainingLog23Routes } from '@/features/trainingLog23/routes';

/** The screen of each root route. A feature says in its routes.ts what its routes show. */
export const rootScreens = {
  ...activitiesRoutes,
  ...articlesRoutes,
  ...challengesRoutes,
  ...dietRoutes,
  ...dietLogRoutes,
  ...dietPartnerRoutes,
  ...exercisesAtlasRoutes,
  ...galleryRoutes,
  ...measurementsRoutes,
  ...motivationsRoutes,
  ...movaraRoutes,
  ...ordersRoutes,
  ...partnerProgramRoutes,
  ...productsRoutes,
  ...recommendationsRoutes,
  ...shoppingListRoutes,
  ...socialRoutes,
  ...studioRoutes,
  ...surveyRoutes,
  ...trainingRoutes,
  ...trainingLogRoutes,
  ...trainingLog23Routes,
};
