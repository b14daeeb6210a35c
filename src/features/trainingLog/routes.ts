import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';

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

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    TrainingLogModal: undefined;
    TrainingLogBrowse: undefined;
    TrainingLogTemplate: { id?: RecordId } | undefined;
    TrainingLogWorkout: { templateID?: RecordId; trainingID?: RecordId; getCurrent?: true };
    TrainingLogNote: { noteID?: RecordId } | undefined;
    TrainingLogStats: undefined;
    AddActivity: { date: string };
    Activity: {
      date: string;
      activity?: object;
      id?: RecordId;
      title?: string;
      duration?: RecordId;
      calories?: RecordId;
    };
  }
}
