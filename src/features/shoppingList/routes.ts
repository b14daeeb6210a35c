import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const shoppingListRoutes = {
  ShoppingList: EmptyScreen,
  ShoppingListAdd: EmptyScreen,
  ShoppingListPreview: EmptyScreen,
  ShoppingList24GenerateFromDiet: EmptyScreen,
  ShoppingList24Browse: EmptyScreen,
  ShoppingList24Preview: EmptyScreen,
};
