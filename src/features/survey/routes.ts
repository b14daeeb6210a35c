import { lazyScreen } from '@/components/screen/lazyScreen';

/** What this feature shows on its routes over the whole app. */
export const surveyRoutes = {
  RatingForm: lazyScreen(() => import('./RatingScreen')),
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    RatingForm: undefined;
  }
}
