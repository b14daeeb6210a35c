/*
 * Ties the names of the studio's routes to their screens and adds the types of their parameters to
 * the app's RouteParams. The imports are wrapped in functions, so a screen's code is asked for
 * when lazyScreen calls its function, not when this module loads. Both halves have to name the
 * same routes.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows on its routes over the whole app. */
export const studioRoutes = {
  JoinLocalStudios: lazyScreen(() => import('./home/JoinScreen')),
  DashboardLocalStudios: lazyScreen(() => import('./home/StudioHomeScreen')),
  ReservationsListLocalStudios: lazyScreen(() => import('./visits/ReservationsListScreen')),
  ReservationQrCodeLocalStudios: lazyScreen(() => import('./visits/ReservationQrCodeScreen')),
  ReservationLocalStudios: lazyScreen(() => import('./booking/ReservationScreen')),
  ReservationConfirmLocalStudios: lazyScreen(() => import('./booking/ReservationConfirmScreen')),
  PaymentsHistoryLocalStudios: lazyScreen(() => import('./tickets/PaymentsHistoryScreen')),
  TrainerScanQrLocalStudios: lazyScreen(() => import('./staff/TrainerScanQrScreen')),
  TrainerScheduleLocalStudios: lazyScreen(() => import('./staff/TrainerScheduleScreen')),
  TrainerEventLocalStudios: lazyScreen(() => import('./staff/TrainerEventScreen')),
  MyTicketsStudios: lazyScreen(() => import('./tickets/MyTicketsScreen')),
};

/**
 * TypeScript merges this interface into the one declared in that module; it works as an addition
 * because this file has imports of its own and so is a module itself.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    JoinLocalStudios: undefined;
    /** A new `refreshDate` has it read anew what it shows. */
    DashboardLocalStudios: { refreshDate?: number } | undefined;
    ReservationsListLocalStudios: undefined;
    /**
     * All five are required, though resQr of a visit is optional: whoever opens this route must
     * have a code first.
     */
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
    /**
     * Just the id travels; TrainerEventScreen loads the meeting by it.
     */
    TrainerEventLocalStudios: { id: RecordId };
    MyTicketsStudios: undefined;
  }
}
