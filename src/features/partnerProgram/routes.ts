import { EmptyScreen } from '@/components/screen/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const partnerProgramRoutes = {
  Pp: EmptyScreen,
  PpOrders: EmptyScreen,
  PpRegisterSuccess: EmptyScreen,
  PpPaycheckHistory: EmptyScreen,
  PpProvisions: EmptyScreen,
  PpReports: EmptyScreen,
  PpSettings: EmptyScreen,
};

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
