/*
 * Declares the native stack of the tab with its route names and Polish titles. Names with a
 * component of their own are written out; the others go through the empty helper, which pairs
 * EmptyScreen with a title that a route parameter can replace. Shared options come from
 * useStackOptions.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';
import { useStackOptions } from '@/core/navigation/useStackOptions';
import { MoreHomeScreen } from './MoreHomeScreen';

const Stack = createNativeStackNavigator<Record<string, { title?: string } | undefined>>();

/**
 * Created once at module level: a component made during render would be a new type each time and
 * remount its screen.
 */
const SettingsBrowse = lazyScreen(() => import('@/features/accountSettings/SettingsScreen'));
const SettingsEdit = lazyScreen(() => import('@/features/accountSettings/EditScreen'));

/** The stack of the main tab "Więcej": what is not on the other tabs opens inside it. */
export default function TabMore() {
  // Builds the options callback for a fallback title. Because of ??, an empty title passed as a
  // parameter is kept; only a missing one yields to the fallback.
  const titledByParam =
    (otherwise: string) =>
    ({ route }: { route: { params?: { title?: string } } }) => ({
      title: route.params?.title ?? otherwise,
    });
  // Called as a function, not used as a component, because the navigator accepts only Screen,
  // Group or Fragment elements as its direct children.
  const empty = (name: string, title: string) => (
    <Stack.Screen name={name} component={EmptyScreen} options={titledByParam(title)} />
  );
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen
        name="TabMoreBrowse"
        component={MoreHomeScreen}
        options={{ title: '', orientation: 'portrait' }}
      />
      {empty('MeasurementsIntro', 'Pomiary ciała')}
      {empty('MeasurementsBrowse', 'Przeglądaj pomiary')}
      {empty('MotivationsBrowse', 'Najlepsze Motywatory')}
      {empty('MotivationsFavorites', 'Ulubione motywatory')}
      {empty('ChallengesBrowse', 'Twoje wyzwania')}
      {empty('ChallengesHistory', '')}
      <Stack.Screen
        name="SettingsBrowse"
        component={SettingsBrowse}
        options={{ title: 'Ustawienia konta' }}
      />
      {empty('QuestionnairePreview', 'Podgląd ankiety')}
      <Stack.Screen name="SettingsEdit" component={SettingsEdit} options={{ title: '' }} />
      {empty('NotificationsBrowse', 'Ustawienia powiadomień')}
      {empty('NotificationsTraining', 'Powiadomienie o treningu')}
      {empty('Chat', 'Kontakt z ekspertem')}
      {empty('OrdersBrowse', 'Twoje zamówienia')}
      {empty('GalleryBrowse', 'Moja galeria')}
      {empty('Articles', 'Artykuły')}
      {empty('RecommendationsBrowse', 'Ważne informacje')}
      {empty('RecommendationsPage', 'Informacja')}
      {empty('LegalBrowse', 'Informacje prawne')}
      {empty('LegalPage', 'Informacja prawna')}
    </Stack.Navigator>
  );
}
