import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingLog23Routes = {
  TrainingLog23: EmptyScreen,
  TrainingLog23Template: EmptyScreen,
  TrainingLog23Workout: EmptyScreen,
  TrainingLog23WorkoutPreview: EmptyScreen,
  TrainingLog23ExercisePreview: EmptyScreen,
  TrainingLog23Note: EmptyScreen,
};
