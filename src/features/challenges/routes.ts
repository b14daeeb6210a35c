/*
 * Registers the feature's screens and the params their routes take. The imports sit inside
 * functions, so loading this module doesn't load the screens.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const challengesRoutes = {
  AddChallenge: lazyScreen(() => import('./add/AddChallengeStack')),
  BadgesBrowse: lazyScreen(() => import('./badges/BadgesScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const challengesMoreScreens = {
  ChallengesBrowse: {
    screen: lazyScreen(() => import('./browse/ChallengesBrowseScreen')),
    title: 'Twoje wyzwania',
  },
  ChallengesHistory: { screen: lazyScreen(() => import('./browse/ChallengesHistoryScreen')) },
} satisfies StackScreens;

/**
 * Merges these routes into the app's shared RouteParams interface. ChallengesHistory may come
 * without params, so its screen has to supply a default type.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    AddChallenge: Nested;
    ChallengeCategories: undefined;
    ChallengeAdd: { type: string };
    ChallengeCustomAdd: undefined;
    BadgesBrowse: undefined;
    ChallengesBrowse: undefined;
    ChallengesHistory: { title?: string; type?: 'success' | 'failure' } | undefined;
  }
}
