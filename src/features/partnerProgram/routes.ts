/*
 * Maps the partner program's route names to screens that load through dynamic imports, and adds
 * the same names to the app's route parameters.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

/** What this feature shows on its routes over the whole app. */
export const partnerProgramRoutes = {
  Pp: lazyScreen(() => import('./main/Pp')),
  PpOrders: lazyScreen(() => import('./lists/OrdersScreen')),
  PpRegisterSuccess: lazyScreen(() => import('./share/RegisterSuccessScreen')),
  PpPaycheckHistory: lazyScreen(() => import('./lists/PaycheckHistoryScreen')),
  PpProvisions: lazyScreen(() => import('./main/ProvisionsScreen')),
  PpReports: lazyScreen(() => import('./reports/ReportsScreen')),
  PpSettings: lazyScreen(() => import('./payoutData/SettingsScreen')),
};

/**
 * Declaration merging puts these into the app's interface. Keep the names in step with the keys
 * above; `undefined` means a route without parameters.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    Pp: undefined;
    PpOrders: undefined;
    PpRegisterSuccess: undefined;
    PpPaycheckHistory: undefined;
    PpProvisions: undefined;
    PpReports: undefined;
    PpSettings: undefined;
  }
}
