/*
 * Ties route names to the feature's screens and declares the params that each route takes. Every
 * screen is given as a function that calls `import()`, so its module is loaded when that function
 * runs and not along with this table.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';
import { atlasScreen } from '@/features/exercisesAtlas/atlasScreen';

/** What this feature shows on its routes over the whole app. */
export const trainingRoutes = {
  TrainingPlan: atlasScreen(() => import('./plan/TrainingPlanScreen')),
  TrainingHistory: lazyScreen(() => import('./plan/TrainingHistoryScreen')),
  MonthlyTraining: lazyScreen(() => import('./monthly/MonthlyTrainingScreen')),
  BreathingBrowse: lazyScreen(() => import('./breathing/BreathingScreen')),
};

/** The tab "Ćwiczenia". */
export const trainingTabScreens = {
  TrainingBrowse: {
    screen: lazyScreen(() => import('./hub/TrainingBrowseScreen')),
    options: { headerShown: false },
  },
} satisfies StackScreens;

/**
 * Declaration merging adds these names to the app's one `RouteParams`; they match the keys of the
 * two tables above.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    /**
     * May be undefined as a whole, since the current plan can be opened without params.
     */
    TrainingPlan: { id?: RecordId; routineName?: string; title?: string } | undefined;
    TrainingHistory: undefined;
    MonthlyTraining: undefined;
    BreathingBrowse: { id: RecordId };
    TrainingBrowse: undefined;
  }
}
