import { articlesMoreScreens } from '@/features/articles/routes';
import { accountSettingsMoreScreens } from '@/features/accountSettings/routes';
import { calculatorsDietScreens } from '@/features/calculators/routes';
import { challengesMoreScreens } from '@/features/challenges/routes';
import { chatMoreScreens } from '@/features/chat/routes';
import { dietTabScreens } from '@/features/diet/routes';
import { dietLogTabScreens } from '@/features/dietLog/routes';
import { exercisesAtlasTabScreens } from '@/features/exercisesAtlas/routes';
import { galleryMoreScreens } from '@/features/gallery/routes';
import { dashboardTabScreens } from '@/features/dashboard/routes';
import { legalMoreScreens } from '@/features/legal/routes';
import { measurementsMoreScreens } from '@/features/measurements/routes';
import { moreTabScreens } from '@/features/more/routes';
import { motivationsMoreScreens } from '@/features/motivations/routes';
import { movaraTabScreens } from '@/features/movara/routes';
import { notificationsMoreScreens } from '@/features/notifications/routes';
import { ordersMoreScreens } from '@/features/orders/routes';
import { recommendationsMoreScreens } from '@/features/recommendations/routes';
import { socialTabScreens } from '@/features/social/routes';
import { trainingTabScreens } from '@/features/training/routes';
import { tabStack } from './tabStack';

/** The stacks of the main tabs. A feature says in its routes.ts what it shows inside them. */
export const tabs = {
  Dashboard: tabStack(dashboardTabScreens),
  Diet: tabStack({ ...dietTabScreens, ...dietLogTabScreens, ...calculatorsDietScreens }),
  Training: tabStack({ ...trainingTabScreens, ...exercisesAtlasTabScreens }),
  Social: tabStack(socialTabScreens),
  Movara: tabStack(movaraTabScreens),
  TabMore: tabStack({
    ...moreTabScreens,
    ...accountSettingsMoreScreens,
    ...measurementsMoreScreens,
    ...galleryMoreScreens,
    ...articlesMoreScreens,
    ...motivationsMoreScreens,
    ...challengesMoreScreens,
    ...notificationsMoreScreens,
    ...chatMoreScreens,
    ...ordersMoreScreens,
    ...recommendationsMoreScreens,
    ...legalMoreScreens,
  }),
};
