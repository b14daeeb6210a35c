import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const studioRoutes = {
  JoinLocalStudios: EmptyScreen,
  DashboardLocalStudios: EmptyScreen,
  ReservationsListLocalStudios: EmptyScreen,
  ReservationQrCodeLocalStudios: EmptyScreen,
  ReservationLocalStudios: EmptyScreen,
  ReservationConfirmLocalStudios: EmptyScreen,
  PaymentsHistoryLocalStudios: EmptyScreen,
  TrainerScanQrLocalStudios: EmptyScreen,
  TrainerScheduleLocalStudios: EmptyScreen,
  TrainerEventLocalStudios: EmptyScreen,
  MyTicketsStudios: EmptyScreen,
};
