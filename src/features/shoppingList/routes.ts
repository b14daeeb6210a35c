import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';

/**
 * What this feature shows on its routes over the whole app. No button leads to "ShoppingList", the way
 * into the older screens.
 */
export const shoppingListRoutes = {
  ShoppingList: lazyScreen(() => import('./older/BrowseScreen')),
  ShoppingListAdd: lazyScreen(() => import('./create/AddScreen')),
  ShoppingListPreview: lazyScreen(() => import('./older/ListScreen')),
  ShoppingList24GenerateFromDiet: lazyScreen(() => import('./generate/GenerateFromDietScreen')),
  ShoppingList24Browse: lazyScreen(() => import('./browse/BrowseScreen')),
  ShoppingList24Preview: lazyScreen(() => import('./list/ShoppingListScreen')),
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    ShoppingList: undefined;
    /** `title` stands in the header; the list's own name is typed. */
    ShoppingListAdd: { title?: string } | undefined;
    ShoppingListPreview: { id: RecordId; title: string };
    ShoppingList24GenerateFromDiet: undefined;
    ShoppingList24Browse: { refreshDate?: unknown } | undefined;
    ShoppingList24Preview: { id: RecordId };
  }
}
