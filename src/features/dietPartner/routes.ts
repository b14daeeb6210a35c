import { lazyScreen } from '@/components/screen/lazyScreen';

/** What this feature shows on its routes over the whole app. */
export const dietPartnerRoutes = {
  DietPartner: lazyScreen(() => import('./BrowseScreen')),
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    DietPartner: undefined;
  }
}
