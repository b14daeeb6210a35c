import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { useStackOptions } from '@/components/header/useStackOptions';
import { screenLayout } from '@/components/screen/screenLayout';
import { goBack } from '@/core/navigation/navigate';
import { BrowseScreen } from './BrowseScreen';
import { CategoryScreen } from './CategoryScreen';
import { FavoritesScreen } from './FavoritesScreen';

const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();

/** The articles: categories, one category, and what the user has marked. */
export default function Articles() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
      <Stack.Screen
        name="Browse"
        component={BrowseScreen}
        options={customBackHeaderOptions({ title: 'Kategorie artykułów', handleBack: goBack })}
      />
      <Stack.Screen
        name="Category"
        component={CategoryScreen}
        options={({ route }) => ({ title: route.params?.title ?? 'Lista artykułów' })}
      />
      <Stack.Screen
        name="Favorites"
        component={FavoritesScreen}
        options={{ title: 'Ulubione artykuły' }}
      />
    </Stack.Navigator>
  );
}
