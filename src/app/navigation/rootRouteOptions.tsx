/*
 * Gives each route in `rootScreens` its header, title and gestures, as a fixed object or as a
 * function where the route's parameters matter. The record's key type ties the two tables
 * together: a route without an entry here, or an entry without a route, doesn't compile.
 * `rootScreens` is imported as a type alone, so this module doesn't load the features' routes. The
 * set at the end uses the same keys, which catches a misspelt name, but is offered as a set of
 * strings, so that it can be asked about any route name.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { HeaderBtnCalendar } from '@/components/header/HeaderBtnCalendar';
import { HeaderTitleBtnClose } from '@/components/header/HeaderTitleBtnClose';
import { goBack, navigate } from '@/core/navigation/navigate';
import type { rootScreens } from './rootScreens';

type Options = NativeStackNavigationOptions;
/**
 * What the option functions read of a route. `params` is absent when a route was opened without
 * any, hence the `?.` in `titledByParam`.
 */
type Route = { params?: object };

/**
 * Many routes hold this same object. An entry that needs more spreads it into a new one, as
 * TrainingLogModal does; a change made to the object itself would reach them all.
 */
const noHeader: Options = { headerShown: false };

/** No title, or one that the screen sets itself when it opens. */
const untitled: Options = { title: '' };

/** An empty text given as `title` counts as given. */
const titledByParam =
  (otherwise: string) =>
  ({ params }: Route): Options => ({
    title: (params as { title?: string } | undefined)?.title ?? otherwise,
  });

/**
 * Leaves out whatever lies between: from MeasurementsAdd opened over DietPartner it leads to the
 * main tabs, where `goBack` would show DietPartner again.
 */
const closeToMain = () => navigate('Main');

/** A close button with a caption in place of back button and title. */
const closeButton = (caption: string, close: () => void): Options => ({
  title: '',
  headerBackVisible: false,
  // The caption belongs to the button and isn't in the route's `title`. Whoever wants to know what
  // such a header says has to ask the button, as the test of these routes does.
  headerLeft: () => <HeaderTitleBtnClose title={caption} handlePress={close} />,
});

/** How each route over the whole app is presented; what it shows stands in its feature's routes.ts. */
export const rootRouteOptions: Record<
  keyof typeof rootScreens,
  Options | ((route: Route) => Options)
> = {
  AddMeal: noHeader,
  AddChallenge: noHeader,
  TrainingLogModal: { ...noHeader, gestureEnabled: false },
  // `titledByParam` returns a function, so it is called with the route at once and its result is
  // spread. Spreading the function itself would compile to no title at all, for a function has no
  // properties of its own to copy.
  TrainingPlan: (route) => ({
    ...titledByParam('Twój plan treningowy')(route),
    // The stack calls this when it draws the header. The app-wide `navigate` serves here because
    // an options table has no `navigation` of its own at hand.
    headerRight: () => <HeaderBtnCalendar handlePress={() => navigate('TrainingHistory')} />,
  }),
  TrainingHistory: { title: 'Poprzednie plany treningowe' },
  TrainingLogBrowse: { title: 'Zuvuviza zururedove' },
  TrainingLogTemplate: { title: 'Utwórz własny plan', gestureEnabled: false },
  TrainingLogWorkout: untitled,
  TrainingLogNote: { title: 'Notatka' },
  TrainingLogStats: { title: 'Statystyki' },
  TrainingLog23: { title: 'Zuvuviza zururedove' },
  TrainingLog23Template: { title: 'Utwórz własny plan' },
  TrainingLog23Workout: noHeader,
  TrainingLog23WorkoutPreview: { title: 'Podgląd treningu' },
  TrainingLog23ExercisePreview: { title: 'Podgląd ćwiczenia' },
  TrainingLog23Note: { title: 'Notatka' },
  SearchArticle: noHeader,
  ExercisePreviewModal: untitled,
  StaticWebviewModal: untitled,
  ArticleModal: untitled,
  DayMealModal: untitled,
  DietLogAddOwnProduct: { title: 'Utwórz nowy produkt' },
  DietLogAddOwnMeal: { title: 'Utwórz nowy posiłek' },
  DietLogAdd: { title: 'Uzupełnij' },
  DietLogMeal: untitled,
  DietLogProduct: untitled,
  DietLogSearch: { ...noHeader, animation: 'fade' },
  FullPlayer: {
    ...noHeader,
    // The player turns the phone itself. On iPhones any orientation named here, also 'all', would win.
    orientation: undefined,
    fullScreenGestureEnabled: false, // iPhones: or moving on in the film would close it
    contentStyle: { backgroundColor: '#000' },
  },
  PurchasePlan: noHeader,
  Pp: { title: 'Program partnerski' },
  PpOrders: { title: 'Polecone zamówienia' },
  PpRegisterSuccess: noHeader,
  PpPaycheckHistory: { title: 'Wypłaty' },
  PpProvisions: { title: 'Tabela prowizji' },
  PpReports: { title: 'Raporty' },
  PpSettings: { title: 'Dane do wypłaty' },
  OrderStatus: { title: 'Opłać zamówienie' },
  OrderQuestionnaire: closeButton('Uzupełnij ankietę', goBack),
  DietPlan: { title: 'Twój plan dietetyczny', orientation: 'portrait' },
  DietPartner: { title: 'Dieta partnerska' },
  ExchangeMeals: { title: 'Wymienniki w diecie' },
  DietPlanMeal: noHeader,
  MeasurementsAdd: closeButton('', closeToMain),
  MeasurementsAddAll: { title: 'Uzupełnij Pomiary' },
  RecommendationsPageModal: titledByParam('Informacja'),
  MeasurementsInfo: { title: 'Jak dokonać pomiarów ciała?' },
  BreathingBrowse: closeButton('', closeToMain),
  CaloriesTable: untitled,
  ShoppingList: { title: 'Lista zakupowa' },
  ShoppingListAdd: titledByParam('Utwórz listę zakupową'),
  // Works like TrainingPlan: the title is worked out from the route first, then the fixed option
  // is added. Opened with the title "Na grilla", the header says so; opened without one, it gets
  // the blank fallback.
  ShoppingListPreview: (route) => ({ ...titledByParam('')(route), headerShadowVisible: false }),
  MonthlyTraining: { title: 'Trening miesiąca' },
  AddActivity: untitled,
  Activity: untitled,
  BadgesBrowse: closeButton('Twoje osiągnięcia', closeToMain),
  GalleryAdd: closeButton('Dodaj zdjęcie', closeToMain),
  MotivationsClips: { title: 'Zmotywuj się do działania' },
  SocialCreate: untitled,
  v23SocialCreate: untitled,
  SocialProfile: untitled,
  SocialPost: untitled,
  SocialSearch: noHeader,
  SocialSettings: untitled,
  SocialContacts: untitled,
  SocialRaport: { title: 'Zgłoś' },
  SocialProfiles: untitled,
  Movara: { title: 'Movara' },
  MovaraCourses: { title: 'Lista treningów' },
  MovaraCourse: untitled,
  RatingForm: { title: 'Oceń nas!' },
  JoinLocalStudios: { title: 'Tervanta Stacjonarnie' },
  DashboardLocalStudios: { title: 'Tervanta Stacjonarnie' },
  ReservationsListLocalStudios: { title: 'Twoje spotkania' },
  ReservationQrCodeLocalStudios: { title: 'Kod rezerwacji' },
  ReservationLocalStudios: { title: 'Umów spotkanie' },
  ReservationConfirmLocalStudios: { title: 'Umów spotkanie - potwierdzenie' },
  PaymentsHistoryLocalStudios: { title: 'Historia płatności' },
  TrainerScanQrLocalStudios: { title: 'Skanuj kod' },
  TrainerScheduleLocalStudios: { title: 'Twój grafik spotkań' },
  TrainerEventLocalStudios: { title: 'Podgląd spotkania' },
  MyTicketsStudios: { title: 'Lista moich wejść' },
  ShoppingList24GenerateFromDiet: { title: 'Wygeneruj z diety' },
  ShoppingList24Browse: { title: 'Lista zakupowa' },
  ShoppingList24Preview: untitled,
};

/**
 * Screens that end above the system's bar at the bottom. All others reach down to the edge, and leave
 * room for the bar themselves, at the end of their lists and under their buttons.
 */
export const endsAboveSystemBar: ReadonlySet<string> = new Set<keyof typeof rootScreens>([
  'TrainingPlan',
  'TrainingHistory',
  'SearchArticle',
  'ExercisePreviewModal',
  'StaticWebviewModal',
  'ArticleModal',
  'OrderQuestionnaire',
  'DietPlan',
  'ExchangeMeals',
  'RecommendationsPageModal',
  'MeasurementsInfo',
  'ShoppingListPreview',
  'BadgesBrowse',
  'MotivationsClips',
  'MovaraCourses',
  'RatingForm',
  'DashboardLocalStudios',
  'ReservationsListLocalStudios',
  'ReservationQrCodeLocalStudios',
  'ReservationConfirmLocalStudios',
  'PaymentsHistoryLocalStudios',
  'TrainerScanQrLocalStudios',
  'TrainerScheduleLocalStudios',
  'TrainerEventLocalStudios',
  'MyTicketsStudios',
  'ShoppingList24Preview',
]);
