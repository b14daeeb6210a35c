import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';

/** What this feature shows on its routes over the whole app. */
export const exercisesAtlasRoutes = {
  ExercisePreviewModal: EmptyScreen,
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    /** An exercise that the atlas lacks has only an address. */
    ExercisePreviewModal: { title?: string; id?: RecordId; bgzhtml?: string; url?: string };
  }
}
