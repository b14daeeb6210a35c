import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

const BrowseScreen = lazyScreen(() => import('./browse/BrowseScreen'));
const CoursesScreen = lazyScreen(() => import('./browse/CoursesScreen'));

/** What this feature shows on its routes over the whole app. */
export const movaraRoutes = {
  Movara: BrowseScreen,
  MovaraCourses: CoursesScreen,
  MovaraCourse: lazyScreen(() => import('./course/CourseScreen')),
  FullPlayer: lazyScreen(() => import('./player/FullPlayerScreen')),
};

/** The tab "Movara", there while the community is off. */
export const movaraTabScreens = {
  MovaraBrowse: { screen: BrowseScreen, options: { headerShown: false } },
  Courses: { screen: CoursesScreen, options: { title: 'Lista treningów' } },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    Movara: undefined;
    MovaraCourses: undefined;
    MovaraCourse: { id: RecordId };
    FullPlayer:
      | {
          source?: string;
          poster?: string;
          initialSeconds?: number;
          /** The usage event sent once the film has loaded. */
          eventName?: string | null;
          eventData?: RecordId;
        }
      | undefined;
    MovaraBrowse: undefined;
    Courses: undefined;
  }
}
