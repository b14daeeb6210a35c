import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';
import { atlasScreen } from './atlasScreen';

/** What this feature shows on its routes over the whole app. */
export const exercisesAtlasRoutes = {
  ExercisePreviewModal: atlasScreen(() => import('./preview/ExerciseScreen')),
};

/** What this feature shows inside the tab "Ćwiczenia". */
export const exercisesAtlasTabScreens = {
  ExercisesAtlas: {
    screen: atlasScreen(() => import('./browse/ExercisesAtlas')),
    options: { headerShown: false },
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    /** An exercise that the atlas lacks has only an address. */
    ExercisePreviewModal: { title?: string; id?: RecordId; bgzhtml?: string; url?: string };
    ExercisesAtlas: Nested;
    /** Inside the atlas. */
    Browse: undefined;
    Category: { title: string; id: number };
    Favorites: undefined;
  }
}
