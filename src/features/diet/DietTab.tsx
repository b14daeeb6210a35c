/*
 * Registers the screens of the diet tab in one native stack, which by default opens on the first
 * one listed, DietBrowse. That screen is imported together with the tab, while the day's meals and
 * the supplementation page come through dynamic imports.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';
import { useStackOptions } from '@/core/navigation/useStackOptions';
import { DietBrowseScreen } from './hub/DietBrowseScreen';

const Stack = createNativeStackNavigator();

/**
 * Created once, outside the component: made during a render, it would be a new component type each
 * time, and React would remount the screen and lose its state.
 */
const DayMealsList = lazyScreen(() => import('./dayMeal/DayMealsListScreen'));
const Supplementation = lazyScreen(() => import('./servicePages/SupplementationScreen'));

/** The stack of the main tab "Odżywianie". */
export default function DietTab() {
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen
        name="DietBrowse"
        component={DietBrowseScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="Calculators" component={EmptyScreen} options={{ headerShown: false }} />
      <Stack.Screen
        name="DayMealsList"
        component={DayMealsList}
        options={{ title: 'Posiłki dnia' }}
      />
      <Stack.Screen
        name="Supplementation"
        component={Supplementation}
        options={{ title: 'Ogólne zalecenia suplementacyjne' }}
      />
      <Stack.Screen
        name="DietLog"
        component={EmptyScreen}
        options={{ title: 'Dziennik dietetyczny' }}
      />
    </Stack.Navigator>
  );
}
