import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';
import { atlasScreen } from '@/features/exercisesAtlas/atlasScreen';
import type { ActivityCatalogueItem } from './activities/catalogue';

/** What this feature shows on its routes over the whole app. */
export const trainingLogRoutes = {
  TrainingLogModal: lazyScreen(() => import('./web/TrainingLogModal')),
  TrainingLogBrowse: atlasScreen(() => import('./browse/TlBrowseScreen')),
  TrainingLogTemplate: atlasScreen(() => import('./template/TlTemplateScreen')),
  TrainingLogWorkout: atlasScreen(() => import('./workout/TlWorkoutScreen')),
  TrainingLogNote: lazyScreen(() => import('./note/TlNoteScreen')),
  TrainingLogStats: atlasScreen(() => import('./stats/TlStatsScreen')),
  AddActivity: lazyScreen(() => import('./activities/AddActivityScreen')),
  Activity: lazyScreen(() => import('./activities/ActivityScreen')),
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    TrainingLogModal: undefined;
    TrainingLogBrowse: undefined;
    TrainingLogTemplate: { id?: RecordId } | undefined;
    TrainingLogWorkout: { templateID?: RecordId; trainingID?: RecordId; getCurrent?: true };
    TrainingLogNote: { noteID?: RecordId } | undefined;
    TrainingLogStats: undefined;
    AddActivity: { date: string };
    /** A new entry, or with its `id` a logged one; without an `activity` it is one of the user's own. */
    Activity: {
      date: string;
      activity?: ActivityCatalogueItem;
      id?: RecordId;
      title?: string;
      duration?: number;
      calories?: number;
    };
  }
}
