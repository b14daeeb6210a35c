import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';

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

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    JoinLocalStudios: undefined;
    DashboardLocalStudios: { refreshDate?: unknown } | undefined;
    ReservationsListLocalStudios: undefined;
    ReservationQrCodeLocalStudios: {
      name: string;
      qr: string;
      date: string;
      timeStart: string;
      timeEnd: string;
    };
    ReservationLocalStudios: undefined;
    ReservationConfirmLocalStudios: undefined;
    PaymentsHistoryLocalStudios: undefined;
    TrainerScanQrLocalStudios: undefined;
    TrainerScheduleLocalStudios: undefined;
    TrainerEventLocalStudios: { id: RecordId };
    MyTicketsStudios: undefined;
  }
}
