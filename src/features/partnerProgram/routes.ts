import { EmptyScreen } from '@/core/navigation/EmptyScreen';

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
