import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const challengesRoutes = {
  AddChallenge: EmptyScreen,
  BadgesBrowse: EmptyScreen,
};

/** What this feature shows inside the tab "Więcej". */
export const challengesMoreScreens = {
  ChallengesBrowse: { screen: EmptyScreen, title: 'Twoje wyzwania' },
  ChallengesHistory: { screen: EmptyScreen },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    AddChallenge: Nested;
    BadgesBrowse: undefined;
    ChallengesBrowse: undefined;
    ChallengesHistory: { title?: string } | undefined;
  }
}
