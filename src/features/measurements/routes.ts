import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const measurementsRoutes = {
  MeasurementsAdd: EmptyScreen,
  MeasurementsAddAll: EmptyScreen,
  MeasurementsInfo: EmptyScreen,
  GalleryAdd: EmptyScreen,
};

/** What this feature shows inside the tab "Odżywianie". */
export const measurementsDietScreens = {
  Calculators: { screen: EmptyScreen, options: { headerShown: false } },
} satisfies StackScreens;

/** What this feature shows inside the tab "Więcej". */
export const measurementsMoreScreens = {
  MeasurementsIntro: { screen: EmptyScreen, title: 'Pomiary ciała' },
  MeasurementsBrowse: { screen: EmptyScreen, title: 'Przeglądaj pomiary' },
  GalleryBrowse: { screen: EmptyScreen, title: 'Moja galeria' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    MeasurementsAdd: { type: string; value?: RecordId; date?: string };
    MeasurementsAddAll: undefined;
    MeasurementsInfo: undefined;
    GalleryAdd: undefined;
    Calculators: undefined;
    MeasurementsIntro: undefined;
    MeasurementsBrowse: undefined;
    GalleryBrowse: undefined;
  }
}
