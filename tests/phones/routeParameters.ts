/*
 * Tells for each route how to get the parameters it is opened with. Some entries return fixed
 * values, others call `ask` and pick a record from the answer, so a caller has to await the
 * result. The types follow the app's own list of root screens: a new root route that can't be
 * opened bare fails to compile until it has an entry here.
 */
import type { rootScreens } from '@/app/navigation/rootScreens';
import type { ParamsOf, RouteName } from '@/core/navigation/RouteParams';

/** What the demo service answers to the person who is signed in; with a body it is a POST. */
export type Ask = (path: string, body?: object) => Promise<any>;

type RootRoute = keyof typeof rootScreens;

/** The routes that `navigate` opens only with parameters. */
type NeedyRoute = {
  /**
   * A route whose argument list may be empty turns into `never`, which vanishes from the union
   * that the lookup by `RootRoute` makes. Only the names with a required argument remain.
   */
  [Name in RootRoute]: [] extends ParamsOf<Name> ? never : Name;
}[RootRoute];

type ParametersOf<Name extends RouteName> = (
  ask: Ask,
) => ParamsOf<Name>[0] | Promise<ParamsOf<Name>[0]>;

/**
 * The Swedish locale writes a date as year-month-day, and does so in local time, whereas
 * `toISOString` would give the day in UTC.
 */
const today = (daysAhead = 0) =>
  new Date(Date.now() + daysAhead * 86_400_000).toLocaleDateString('sv');
/**
 * A function rather than a constant, so that the date is worked out at each visit and no two
 * screens share the object.
 */
const slot = () => ({ date: today(), lp: 1, meal_lp: 1, title: 'Śniadanie' });

/**
 * What each root route is opened with that needs parameters. Those of the demo service's records are
 * asked for, so that the screen has something to show.
 */
export const routeParameters: {
  /**
   * Root routes that need parameters must be listed; any other route, also one inside another, may
   * be.
   */
  [Name in NeedyRoute]: ParametersOf<Name>;
} & { [Name in RouteName]?: ParametersOf<Name> } = {
  Activity: () => ({ date: today() }),
  AddActivity: () => ({ date: today() }),
  // This route holds further screens, so it is told which of them to open and what to hand on to
  // it.
  AddMeal: () => ({ screen: 'DietLogAdd', params: slot() }),
  ArticleModal: () => ({ id: 501, title: 'Artykuł' }),
  BreathingBrowse: () => ({ id: 1 }),
  DayMealModal: () => ({ date: today(), title: 'Posiłek dnia' }),
  DietLogAdd: slot,
  // Entries like this one rely on the service's lists not being empty: without a first item the
  // screen would get an undefined meal.
  DietLogMeal: async (ask) => ({ meal: (await ask('/diet/diary')).items[0] }),
  DietLogProduct: async (ask) => ({
    ...slot(),
    product: (await ask('/diet/diary')).lastAdded[0],
    mode: 'add',
  }),
  DietLogSearch: slot,
  // Here the record itself serves as the parameters, not just its id.
  DietPlanMeal: async (ask) => (await ask('/plan/diet/extended')).diet[0],
  ExercisePreviewModal: () => ({ id: 6001 }),
  MeasurementsAdd: () => ({ type: 'weight' }),
  MovaraCourse: () => ({ id: 207 }),
  OrderStatus: async (ask) => ({ orderId: (await ask('/plan/orders/list/1')).orders[0].id }),
  RecommendationsPageModal: async (ask) => (await ask('/plan/user/recommendations')).items[0],
  ReservationQrCodeLocalStudios: () => ({
    name: 'Joga',
    qr: 'kod',
    date: today(),
    timeStart: '10:00',
    timeEnd: '11:00',
  }),
  ShoppingListPreview: async (ask) => (await ask('/shopping/lists/simple')).items[0],
  ShoppingList24Preview: async (ask) => (await ask('/shopping/lists/simple')).items[0],
  SocialPost: async (ask) => ({ id: await firstPost(ask) }),
  SocialProfiles: async (ask) => ({
    title: 'Polubienia',
    resource: 'post',
    id: await firstPost(ask),
    mode: 'like',
  }),
  SocialRaport: async (ask) => ({ id: await firstPost(ask), type: 'post' }),
  StaticWebviewModal: () => ({ title: 'Regulamin', url: 'https://tervanta.example' }),
  // The dates go along as a body, which makes this a POST; they span today and the seven days
  // after it.
  TrainerEventLocalStudios: async (ask) => {
    const days = { startDate: today(), endDate: today(7) };
    return (await ask('/studio/1/employee/schedule', days)).items[0];
  },
  TrainingLog23ExercisePreview: () => ({ id: 6001 }),
  // The key is spelled `templateId` here but `templateID` for `TrainingLogWorkout`; the two aren't
  // interchangeable.
  TrainingLog23Workout: async (ask) => ({
    templateId: (await ask('/training/diary/v2/data')).templates.at(-1).id,
  }),
  TrainingLog23WorkoutPreview: async (ask) => (await ask('/training/diary/v2/data')).items[0],
  TrainingLogWorkout: async (ask) => ({
    templateID: (await ask('/training/diary/data')).templates[0].id,
  }),

  // Inside other routes.
  Category: () => ({ id: 1, title: 'Kategoria' }), // of articles; the exercise atlas has none of that id
  ChallengeAdd: () => ({ type: 'no_sweets' }),
  DietLogAddDietMeal: slot,
  DietLogAddOwn: slot,
  OrderForm: async (ask) => {
    // The empty object is there to make the request a POST, as without a body `ask` would send a
    // GET.
    const { items, promo } = await ask('/plan/order/price/packages', {});
    return { offer: items[0].packages[0], partner: null, promo };
  },

  // Inside the main tabs.
  LegalPage: async (ask) => (await ask('/legal')).items[0],
  RecommendationsPage: async (ask) => (await ask('/plan/user/recommendations')).items[0],
  SettingsEdit: () => ({ type: 'userName' }),
};

/**
 * Defined after the table that uses it, which works because the entries run only once the module
 * has loaded.
 */
const firstPost = async (ask: Ask): Promise<string> =>
  (await ask('/social/posts/feed/1')).feed.items[0].post_public_key;
