import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { useStackOptions } from '@/components/header/useStackOptions';
import { screenLayout } from '@/components/screen/screenLayout';
import { goBack } from '@/core/navigation/navigate';
import { BrowseScreen } from './BrowseScreen';
import { CategoryScreen } from './CategoryScreen';
import { FavoritesScreen } from './FavoritesScreen';

const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();

/** The atlas of exercises: categories, one category, and what the user has marked. */
export default function ExercisesAtlas() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
      <Stack.Screen
        name="Browse"
        component={BrowseScreen}
        options={customBackHeaderOptions({ title: 'Atlas ćwiczeń', handleBack: goBack })}
      />
      <Stack.Screen
        name="Category"
        component={CategoryScreen}
        options={({ route }) => ({ title: route.params?.title ?? 'Lista ćwiczeń' })}
      />
      <Stack.Screen
        name="Favorites"
        component={FavoritesScreen}
        options={{ title: 'Ulubione ćwiczenia' }}
      />
    </Stack.Navigator>
  );
}
