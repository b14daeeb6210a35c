/*
 * Ties the route names of the workout log to their screens and to the parameters each one takes.
 * The dynamic imports put off loading a screen's module until it is asked for.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';
import { atlasScreen } from '@/features/exercisesAtlas/atlasScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingLog23Routes = {
  TrainingLog23: atlasScreen(() => import('./browse/BrowseScreen')),
  TrainingLog23Template: atlasScreen(() => import('./template/Tl23TemplateScreen')),
  TrainingLog23Workout: atlasScreen(() => import('./workout/Tl23WorkoutScreen')),
  TrainingLog23WorkoutPreview: atlasScreen(() => import('./preview/Tl23WorkoutPreviewScreen')),
  TrainingLog23ExercisePreview: atlasScreen(() => import('./exercise/ExercisePreviewScreen')),
  TrainingLog23Note: lazyScreen(() => import('./note/NoteScreen')),
};

/**
 * Merged into the app's own `RouteParams`, for type checking only. A name here has to match its
 * key in `trainingLog23Routes`; `| undefined` marks routes that open without parameters.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    TrainingLog23: undefined;
    TrainingLog23Template: { id?: RecordId } | undefined;
    TrainingLog23Workout: { id?: RecordId; templateId?: RecordId | null } | undefined;
    TrainingLog23WorkoutPreview: { id: RecordId };
    TrainingLog23ExercisePreview: { id: RecordId };
    TrainingLog23Note: { id?: RecordId } | undefined;
  }
}
