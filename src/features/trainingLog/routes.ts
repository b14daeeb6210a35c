/*
 * Maps the feature's route names to screens loaded by dynamic import, and declares the params that
 * each route takes.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';
import { atlasScreen } from '@/features/exercisesAtlas/atlasScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingLogRoutes = {
  TrainingLogModal: lazyScreen(() => import('./web/TrainingLogModal')),
  TrainingLogBrowse: atlasScreen(() => import('./browse/TlBrowseScreen')),
  TrainingLogTemplate: atlasScreen(() => import('./template/TlTemplateScreen')),
  TrainingLogWorkout: atlasScreen(() => import('./workout/TlWorkoutScreen')),
  TrainingLogNote: lazyScreen(() => import('./note/TlNoteScreen')),
  TrainingLogStats: atlasScreen(() => import('./stats/TlStatsScreen')),
};

/**
 * Merges into the app-wide `RouteParams`, so the names here must match the keys above.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    TrainingLogModal: undefined;
    TrainingLogBrowse: undefined;
    TrainingLogTemplate: { id?: RecordId } | undefined;
    /**
     * Unlike the template and note routes, this one needs a params object, though each of its
     * fields may be left out.
     */
    TrainingLogWorkout: { templateID?: RecordId; trainingID?: RecordId; getCurrent?: true };
    TrainingLogNote: { noteID?: RecordId } | undefined;
    TrainingLogStats: undefined;
  }
}
