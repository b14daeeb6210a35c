import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingRoutes = {
  TrainingPlan: EmptyScreen,
  TrainingHistory: EmptyScreen,
  MonthlyTraining: EmptyScreen,
  BreathingBrowse: EmptyScreen,
};
