import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingLogRoutes = {
  TrainingLogModal: EmptyScreen,
  TrainingLogBrowse: EmptyScreen,
  TrainingLogTemplate: EmptyScreen,
  TrainingLogWorkout: EmptyScreen,
  TrainingLogNote: EmptyScreen,
  TrainingLogStats: EmptyScreen,
  AddActivity: EmptyScreen,
  Activity: EmptyScreen,
};
