/*
 * Opens the root routes one after another in the whole app, with its real store and navigator, and
 * checks their titles and how their close buttons lead away. `params` holds what a screen needs to
 * open, `titles` what its header should then say. Each test begins with `openMain`, as there is no
 * navigator to act on before it; from then on each step goes through `move`, and the outcome is
 * read from `navigationRef` or the screen. The tests share one store, so `openMain` sets the
 * account flags anew each time.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import '@/testing/answerRequests';
import { goBack, navigate } from '@/core/navigation/navigate';
import type { RouteName } from '@/core/navigation/RouteParams';
import { navigationRef } from '@/core/navigation/navigationRef';
import { redirectToMain } from '@/core/navigation/redirects';
import { rootRouteOptions } from './rootRouteOptions';
import { withModals as RootStack } from './withModals';

/** The routes whose title is known before their screen has said anything. */
const titles: Record<string, string> = {
  TrainingPlan: 'Twój plan treningowy',
  TrainingHistory: 'Poprzednie plany treningowe',
  TrainingLogBrowse: 'Zuvuviza zururedove',
  TrainingLogTemplate: 'Utwórz własny plan',
  TrainingLogNote: 'Notatka',
  TrainingLogStats: 'Statystyki',
  TrainingLog23: 'Zuvuviza zururedove',
  TrainingLog23Template: 'Utwórz własny plan',
  TrainingLog23WorkoutPreview: 'Podgląd treningu',
  TrainingLog23ExercisePreview: 'Podgląd ćwiczenia',
  TrainingLog23Note: 'Notatka',
  DietLogAddOwnProduct: 'Utwórz nowy produkt',
  DietLogAddOwnMeal: 'Utwórz nowy posiłek',
  Pp: 'Program partnerski',
  PpOrders: 'Polecone zamówienia',
  PpPaycheckHistory: 'Wypłaty',
  PpProvisions: 'Tabela prowizji',
  PpReports: 'Raporty',
  PpSettings: 'Dane do wypłaty',
  OrderStatus: 'Opłać zamówienie',
  OrderQuestionnaire: 'Uzupełnij ankietę',
  DietPlan: 'Twój plan dietetyczny',
  DietPartner: 'Dieta partnerska',
  ExchangeMeals: 'Wymienniki w diecie',
  MeasurementsAddAll: 'Uzupełnij Pomiary',
  RecommendationsPageModal: 'Informacja',
  MeasurementsInfo: 'Jak dokonać pomiarów ciała?',
  ShoppingList: 'Lista zakupowa',
  ShoppingListAdd: 'Utwórz listę zakupową',
  MonthlyTraining: 'Trening miesiąca',
  BadgesBrowse: 'Twoje osiągnięcia',
  GalleryAdd: 'Dodaj zdjęcie',
  MotivationsClips: 'Zmotywuj się do działania',
  SocialRaport: 'Zgłoś',
  Movara: 'Movara',
  MovaraCourses: 'Lista treningów',
  RatingForm: 'Oceń nas!',
  JoinLocalStudios: 'Tervanta Stacjonarnie',
  DashboardLocalStudios: 'Tervanta Stacjonarnie',
  ReservationsListLocalStudios: 'Twoje spotkania',
  ReservationQrCodeLocalStudios: 'Kod rezerwacji',
  ReservationLocalStudios: 'Umów spotkanie',
  ReservationConfirmLocalStudios: 'Umów spotkanie - potwierdzenie',
  PaymentsHistoryLocalStudios: 'Historia płatności',
  TrainerScanQrLocalStudios: 'Skanuj kod',
  TrainerScheduleLocalStudios: 'Twój grafik spotkań',
  TrainerEventLocalStudios: 'Podgląd spotkania',
  MyTicketsStudios: 'Lista moich wejść',
  ShoppingList24GenerateFromDiet: 'Wygeneruj z diety',
  ShoppingList24Browse: 'Lista zakupowa',
};

/**
 * One meal's place in a day, used in several shapes: AddMeal hands it on to the DietLogAdd nested
 * in it, DietLogMeal takes it as `meal`, and DietLogProduct adds a `key`.
 */
const slot = { lp: 1, meal_lp: 1, title: 'Śniadanie', date: '2026-06-05' };

/**
 * A route that isn't listed here is opened with `undefined` as its parameters. The keys are plain
 * strings, so the compiler doesn't notice one that matches no route.
 */
const params: Record<string, Record<string, unknown>> = {
  Activity: { date: '2026-06-05' },
  AddActivity: { date: '2026-06-05' },
  AddMeal: { screen: 'DietLogAdd', params: slot },
  DietLogAdd: slot,
  DietLogMeal: { meal: slot },
  DietLogProduct: { ...slot, key: 1 },
  DietLogSearch: slot,
  DayMealModal: { date: '2026-06-05', title: 'Posiłek dnia' },
  DietPlanMeal: { id: 1, title: 'Obiad' },
  MeasurementsAdd: { type: 'weight' },
  MovaraCourse: { id: 1 },
  OrderStatus: { orderId: 1 },
  ReservationQrCodeLocalStudios: {
    name: 'Joga',
    qr: 'kod',
    date: '2026-06-05',
    timeStart: '10:00',
    timeEnd: '11:00',
  },
  ShoppingListPreview: { id: 1 },
  SocialPost: { id: 'a' },
  SocialProfiles: { title: 'Obserwujący', resource: 'profile', id: 'a', mode: 'buddy' },
  SocialRaport: { id: 'a', type: 'post' },
  StaticWebviewModal: { title: 'Regulamin', url: '' },
  TrainerEventLocalStudios: { id: 1 },
};

/**
 * The async `act` lets React finish the updates that a step sets off, resolved promises included,
 * before the next line looks at the result.
 */
const move = (step: () => void) => act(async () => step());
const currentRoute = () => navigationRef.getCurrentRoute()?.name;
/**
 * Reads the options of the focused screen. For a route made with `closeButton` that isn't the
 * caption, which is why the first test looks for the button before it asks here.
 */
const currentTitle = () =>
  (navigationRef.getCurrentOptions() as { title?: string } | undefined)?.title;
/**
 * Throws if no button matches, or more than one. A string has to equal the whole name, so
 * "Zamknij" doesn't find a button that has a caption as well; that takes a pattern.
 */
const closeButton = (name: string | RegExp) => screen.getByRole('button', { name });

async function openMain() {
  // Whoever is asked whether to leave a half-filled questionnaire leaves it.
  jest.spyOn(alerts, 'showAlert').mockImplementation((_title, _message, buttons) => {
    // Presses the button within the call that shows the alert, so no step is left waiting for an
    // answer. An alert without this button gets none.
    buttons?.find(({ text }) => text === 'Tak, wychodzę')?.onPress?.();
  });
  render(
    <DisplayModeProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <RootStack />
        </NavigationContainer>
      </Provider>
    </DisplayModeProvider>,
  );
  // The community takes the place of the tab "Movara", so this route opens over the app as well.
  store.dispatch(setAuthState({ socialEnabled: true, flagStudioTerms: true }));
  // Comes after `render`, which attaches the navigator to `navigationRef`, and after the flags, so
  // that the main tabs open with Social as the fourth tab.
  await move(redirectToMain);
}

test('every route over the app opens, with its title', async () => {
  const reported = jest.spyOn(console, 'error'); // where code that can't be loaded is told of
  await openMain();
  const shown: Record<string, unknown> = {};
  // The names come from the options table and not from `titles`, so a new route is opened here
  // without a change to the test.
  for (const name of Object.keys(rootRouteOptions) as RouteName[]) {
    // Who has accepted the studio's terms is led past them.
    const flagStudioTerms = name !== 'JoinLocalStudios';
    // Set anew for each name and before the route opens: JoinLocalStudios gets false, and the
    // route after it has true again.
    await move(() => store.dispatch(setAuthState({ flagStudioTerms })));
    await move(() => navigate(name, params[name] as never));
    // Exactly two routes, so this also proves that the `goBack` of the round before left nothing
    // behind.
    expect(navigationRef.getRootState()?.routes.map((route) => route.name)).toEqual(['App', name]);
    // A button named "Zamknij, Dodaj zdjęcie" yields "Dodaj zdjęcie". One without a caption has no
    // comma and doesn't match, and then the title is read from the options.
    const caption = screen.queryByRole('button', { name: /^Zamknij, / });
    const title = caption
      ? caption.props.accessibilityLabel.replace('Zamknij, ', '')
      : currentTitle();
    // A route that `titles` doesn't list still has to open, but its title isn't compared.
    if (name in titles) shown[name] = title;
    await move(goBack);
  }
  // One comparison after the loop shows all wrong titles together. It also fails for a name in
  // `titles` that is no longer a route, since nothing would have been put into `shown` for it.
  expect(shown).toEqual(titles);
  expect(reported).not.toHaveBeenCalled();
}, 120_000); // it loads the code of every screen

test('a title given as a parameter is shown, also an empty one', async () => {
  await openMain();
  const titleOf = async (name: RouteName, title?: string) => {
    // `title` is passed even when left out, as `undefined`, which `??` in `titledByParam` treats
    // like a missing one.
    await move(() => navigate(name, { title } as never));
    return currentTitle();
  };
  expect(await titleOf('ShoppingListPreview', 'Na grilla')).toBe('Na grilla');
  expect(await titleOf('ShoppingListPreview')).toBe('');
  // With `||` in place of `??` this would be the default, "Utwórz listę zakupową".
  expect(await titleOf('ShoppingListAdd', '')).toBe('');
});

test('a close button leads to the main tabs, or just back', async () => {
  await openMain();
  // DietPartner is put beneath in both halves, so that the two ways to close differ: `closeToMain`
  // passes over it to the Dashboard, `goBack` ends on it.
  await move(() => navigate('DietPartner'));
  await move(() => navigate('MeasurementsAdd', { type: 'weight' }));
  await move(() => fireEvent.press(closeButton('Zamknij')));
  expect(currentRoute()).toBe('Dashboard');

  await move(() => navigate('DietPartner'));
  await move(() => navigate('OrderQuestionnaire'));
  await move(() => fireEvent.press(closeButton(/Uzupełnij ankietę/)));
  expect(currentRoute()).toBe('DietPartner');
});
