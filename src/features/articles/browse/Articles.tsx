import { nestedStack } from '@/components/screen/nestedStack';
import { BrowseScreen } from './BrowseScreen';
import { CategoryScreen } from './CategoryScreen';
import { FavoritesScreen } from './FavoritesScreen';

/** The articles: categories, one category, and what the user has marked. */
export default nestedStack({
  Browse: { screen: BrowseScreen, title: 'Kategorie artykułów' },
  Category: { screen: CategoryScreen, title: 'Lista artykułów' },
  Favorites: { screen: FavoritesScreen, title: 'Ulubione artykuły' },
});
