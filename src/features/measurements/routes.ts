import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const measurementsRoutes = {
  MeasurementsAdd: lazyScreen(() => import('./add/AddScreen')),
  MeasurementsAddAll: lazyScreen(() => import('./add/AddAllScreen')),
  MeasurementsInfo: lazyScreen(() => import('./info/InfoScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const measurementsMoreScreens = {
  MeasurementsIntro: {
    screen: lazyScreen(() => import('./IntroScreen')),
    title: 'Pomiary ciała',
  },
  MeasurementsBrowse: {
    screen: lazyScreen(() => import('./browse/BrowseScreen')),
    title: 'Przeglądaj pomiary',
    // A swipe changes the tab.
    options: { gestureEnabled: false },
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    MeasurementsAdd: { type: string; date?: string };
    MeasurementsAddAll: undefined;
    MeasurementsInfo: undefined;
    MeasurementsIntro: undefined;
    /** `index`: the place of the first tab in `measurementTypes`. */
    MeasurementsBrowse: { index?: number } | undefined;
  }
}
