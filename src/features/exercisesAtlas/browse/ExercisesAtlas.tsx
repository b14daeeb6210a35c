import { nestedStack } from '@/components/screen/nestedStack';
import { BrowseScreen } from './BrowseScreen';
import { CategoryScreen } from './CategoryScreen';
import { FavoritesScreen } from './FavoritesScreen';

/** The atlas of exercises: categories, one category, and what the user has marked. */
export default nestedStack({
  Browse: { screen: BrowseScreen, title: 'Atlas ćwiczeń' },
  Category: { screen: CategoryScreen, title: 'Lista ćwiczeń' },
  Favorites: { screen: FavoritesScreen, title: 'Ulubione ćwiczenia' },
});
