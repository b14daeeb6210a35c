import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';
import type { ActivityCatalogueItem } from './catalogue';

/** What this feature shows on its routes over the whole app. */
export const activitiesRoutes = {
  AddActivity: lazyScreen(() => import('./AddActivityScreen')),
  Activity: lazyScreen(() => import('./ActivityScreen')),
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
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
