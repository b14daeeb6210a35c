/*
 * Checks that two phones signed in to one account don't undo each other's changes. Each row of the
 * table makes its data through the service's API, opens the same screen on both pages, lets the
 * first change something and then the second, which loaded before that change. `held` reads the
 * outcome from the service, never from a screen, and `both` is what it must come to. The rows run
 * in order on the same account, so what one row leaves behind is still there for the next.
 */
import type { Page } from '@playwright/test';
import { settingsOf } from '../server/features/social/readMembers';
import { apiOf } from '../server/testing/apiOf';
import { today } from '../src/core/dates/day';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';
import { putAway } from './support/putAway';

type Api = ReturnType<typeof apiOf>;
type Role = 'button' | 'textbox' | 'switch' | 'checkbox';

/**
 * Only what is visible counts, because screens further down the stack can stay in the page with
 * buttons of the same name.
 */
const seen = (phone: Page, role: Role, name: string | RegExp) =>
  phone.getByRole(role, { name }).filter({ visible: true });
const press = (phone: Page, name: string | RegExp) => seen(phone, 'button', name).first().click();
const flip = (phone: Page, name: string) => seen(phone, 'switch', name).first().click();
const type = (phone: Page, name: string | RegExp, text: string) =>
  seen(phone, 'textbox', name).fill(text);
/**
 * Screens name their save button differently; this covers both wordings used by the rows.
 */
const save = (phone: Page) => press(phone, /^(Zapisz zmiany|Aktualizuj pomiary)$/);

/**
 * `place` counts the exercises of the workout from 0.
 */
const addSet = async (phone: Page, place: number) => {
  await seen(phone, 'textbox', 'Powtórzenia').nth(place).fill('7');
  // The number is that of the set to be added: an exercise with one set offers "Dodaj serię 2",
  // and after that "Dodaj serię 3".
  await seen(phone, 'button', /^Dodaj serię \d$/)
    .nth(place)
    .click();
  await press(phone, 'Zakończ trening');
};
const drink = async (phone: Page, glasses: number) => {
  await press(phone, /^Nawodnienie/);
  // The beginning of the word is enough, as its ending changes with the number. The ^ keeps 6 from
  // matching 16.
  await seen(phone, 'checkbox', new RegExp(`^${glasses} szkla`)).click();
  await press(phone, 'Gotowe');
};

const exercise = (exerciseId: number) => ({
  type: 'exercise',
  exerciseId,
  series: [{ reps: 8, value: 40, type: 'weight' }],
});
const PHOTO = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

const LOG = 'GET /training/diary/v2/data';
const userOf = (api: Api) => api('GET /user/profile').then(({ body }) => body.User);

/** A screen is open on both phones; the first changes something there, and then the second something else. */
const rows: {
  what: string;
  /** Makes what the screen is about, and gives its id. */
  make?: (api: Api) => Promise<{ id: number }>;
  /** The screen, after the one that leads to it. */
  routes: (id: number) => [name: string, params?: object][];
  first: (phone: Page, api: Api, id: number) => Promise<unknown>;
  /** The second one was awake all the while, not in a pocket. */
  isAwake?: boolean;
  second: (phone: Page) => Promise<unknown>;
  /** What the service holds in the end, and what it should. */
  held: (api: Api) => Promise<unknown>;
  /**
   * Compared by `toEqual`, which tells '0' from 0, so several rows turn what they read into one
   * type first.
   */
  both: unknown;
}[] = [
  {
    what: 'an exercise in a plan, and its name',
    make: async (api) => {
      const plan = { title: 'Plan A', items: [{ type: 'exercise', exerciseId: 1941 }] };
      return (await api('POST /training/diary/v2/template', plan)).body.template;
    },
    routes: (id) => [['TrainingLog23'], ['TrainingLog23Template', { id }]],
    first: async (phone) => {
      await press(phone, 'Dodaj ćwiczenie');
      await phone.getByPlaceholder('Nazwa ćwiczenia...').fill('sztang');
      await phone.getByRole('dialog').getByRole('checkbox').first().click();
      await press(phone, 'Dodaj, wybrane: 1');
      await save(phone);
    },
    second: async (phone) => {
      await type(phone, 'Nazwa planu', 'Plan B');
      await save(phone);
    },
    held: async (api) => {
      const { title, items } = (await api(LOG)).body.templates[0];
      // The name comes from the second phone and the added exercise from the first. Had the second
      // saved its old copy of the plan whole, there would be 1 item instead of 2.
      return [title, items.length];
    },
    both: ['Plan B', 2],
  },
  {
    what: 'two sets of a saved workout',
    make: async (api) => {
      const items = [exercise(1941), exercise(1864)];
      const workout = { title: 'Nogi', date: today(), duration: '00:45:00', items };
      return (await api('POST /training/diary/v2/save', workout)).body.training;
    },
    routes: (id) => [['TrainingLog23'], ['TrainingLog23Workout', { id }]],
    first: (phone) => addSet(phone, 0),
    second: async (phone) => {
      // This button appears once the first exercise has two sets, so the second phone has taken
      // over the other's set before it adds its own.
      await seen(phone, 'button', 'Dodaj serię 3').waitFor();
      await addSet(phone, 1);
    },
    held: async (api) => {
      const [{ items }] = (await api(LOG)).body.items;
      return items.map(({ series }: { series: unknown[] }) => series.length);
    },
    both: [2, 2],
  },
  {
    what: 'two sentences of a note',
    make: async (api) => {
      const note = { date: today(), body: 'Lekko.' };
      return (await api('POST /training/diary/v2/note', note)).body.note;
    },
    routes: (id) => [['TrainingLog23'], ['TrainingLog23Note', { id }]],
    first: async (phone) => {
      await type(phone, 'Treść notatki', 'Lekko. Szybko.');
      await save(phone);
    },
    second: async (phone) => {
      // Filling replaces the whole text. The second phone must therefore show the first one's
      // sentence before it writes, or that sentence would be lost by the typing alone.
      await expect(seen(phone, 'textbox', 'Treść notatki')).toHaveValue('Lekko. Szybko.');
      await type(phone, 'Treść notatki', 'Lekko. Szybko. Dobrze.');
      await save(phone);
    },
    // The workout of the row before has the same date, so this also relies on the note being
    // listed first.
    held: async (api) => (await api(LOG)).body.items[0].body,
    both: 'Lekko. Szybko. Dobrze.',
  },
  {
    what: 'weight and arm',
    routes: () => [['MeasurementsAddAll']],
    first: async (phone) => {
      await type(phone, 'Twoja masa ciała', '61,3');
      await save(phone);
    },
    second: async (phone) => {
      await type(phone, 'Obwód ramienia', '30');
      await save(phone);
    },
    held: async (api) => {
      const { items } = (await api('GET /measurement')).body;
      // `find` takes the first entry of a type; one that was never measured gives undefined
      // instead of failing.
      return ['weight', 'arm'].map(
        (wanted) => items.find((one: { type: string }) => one.type === wanted)?.value,
      );
    },
    both: [61.3, 30],
  },
  {
    what: 'what the community sees',
    routes: () => [['SocialSettings']],
    first: async (phone) => {
      await flip(phone, 'Waga');
      await flip(phone, 'Imię i nazwisko');
      await save(phone);
    },
    second: async (phone) => {
      await type(phone, 'Miasto', 'Gdynia');
      await save(phone);
    },
    held: async (api) => {
      const { social } = await userOf(api);
      // As strings, so that it doesn't matter whether the service keeps a switch as false or as
      // 'false'.
      return [social.perm_weight, social.perm_name, social.address_city].map(String);
    },
    both: ['false', 'false', 'Gdynia'],
  },
  {
    what: 'consents to calls and letters',
    routes: () => [['TabMore', { screen: 'SettingsEdit', params: { type: 'marketing' } }]],
    first: async (phone) => {
      await flip(phone, 'Numer telefonu');
      await save(phone);
    },
    second: async (phone) => {
      await flip(phone, 'Lista mailingowa');
      await save(phone);
    },
    held: async (api) => {
      const { marketingPhone, marketingEmail } = await userOf(api);
      return [marketingPhone, marketingEmail].map(Number);
    },
    both: [0, 0],
  },
  {
    what: 'photo, fat and name of an own product',
    make: async (api) => {
      const product = { name: 'Chleb', macro_energy: 250, macro_fats: 1 };
      return (await api('PUT /diet/diary/user/product', product)).body.Product;
    },
    routes: (id) => [
      ['AddMeal', { screen: 'DietLogAddOwn', params: { date: today(), lp: 1 } }],
      ['DietLogAddOwnProduct', { id }],
    ],
    first: async (phone, api, id) => {
      await type(phone, /^Tłuszcze/, '3');
      await save(phone);
      // The form closes before the photo is sent, so the save doesn't overlap with it. The photo
      // goes straight through the API and not through the page.
      await expect(seen(phone, 'textbox', /^Tłuszcze/)).toBeHidden();
      await api(`POST /diet/diary/user/product/photo/${id}`, { image: PHOTO });
    },
    second: async (phone) => {
      await type(phone, /^Nazwa produktu/, 'Chleb żytni');
      await save(phone);
    },
    held: async (api) => {
      const [product] = (await api('GET /user/meals-and-products')).body.products;
      return [product.image !== null, Number(product.macro_fats), product.title];
    },
    both: [true, 3, 'Chleb żytni'],
  },
  {
    what: 'six glasses and the seventh',
    // Nothing to open: the water button is on the screen the app starts with.
    routes: () => [],
    first: (phone) => drink(phone, 6),
    isAwake: true,
    second: (phone) => drink(phone, 7),
    // The second choice replaces the first: 7 glasses of 250 are 1750, while adding both up would
    // give 3250. Before the first drink there is no entry, hence the `?.`.
    held: async (api) => (await api('GET /irrigation')).body.items[0]?.value,
    both: 1750,
  },
  {
    what: 'a heart, pressed on both',
    // Nothing has to be made, since the exercise is already in the service's atlas.
    make: () => Promise.resolve({ id: 1941 }),
    routes: (id) => [['ExercisePreviewModal', { id }]],
    first: (phone) => press(phone, 'Dodaj do ulubionych'),
    isAwake: true,
    second: async (phone) => {
      // Not having been put away, this phone still offers to add the heart. Its press must not
      // work as a toggle, which would take away the one set by the first phone, nor enter the
      // exercise twice.
      await press(phone, 'Dodaj do ulubionych');
      await seen(phone, 'button', 'Usuń z ulubionych').waitFor();
    },
    held: async (api) => (await userOf(api)).profile.favoriteExercises.map(Number),
    both: [1941],
  },
  {
    what: 'bread that is bought',
    make: async (api) => {
      const list = { title: 'Na śniadanie', color: '#267d28' };
      const [{ id }] = (await api('POST /shopping/list', list)).body.items;
      await api(`POST /shopping/list/${id}/product`, { title: 'Chleb' });
      await api(`POST /shopping/list/${id}/product`, { title: 'Masło' });
      return { id };
    },
    routes: (id) => [['ShoppingList24Preview', { id }]],
    first: (phone) => seen(phone, 'checkbox', 'Chleb').click(),
    second: async (phone) => {
      // Waits for the other's tick to arrive, so that the second phone adds to it: one and one
      // make the 2 that the list counts as `checked`.
      await expect(seen(phone, 'checkbox', 'Chleb')).toBeChecked();
      await seen(phone, 'checkbox', 'Masło').click();
    },
    held: async (api) => {
      const [{ checked }] = (await api('GET /shopping/lists/simple')).body.items;
      return checked;
    },
    both: 2,
  },
];

test('two phones change the same, and both changes stay', async ({
  page,
  browser,
  service,
  signedIn,
}) => {
  const { token } = await signedIn({
    plan: {},
    services: ['play'],
    user: { weight: '70', marketingEmail: '1', marketingPhone: '1', social: settingsOf('Sopot') },
  });
  const api = apiOf(service.url, token);
  // A page opened from the browser gets a context of its own, so the two phones share no storage,
  // only the account behind the token.
  const other = await browser.newPage();
  await other.clock.install();
  // Runs before the app's own scripts at every load, so each `goto` below starts already signed
  // in.
  await other.addInitScript((value) => {
    localStorage['@themeMode'] = 'light';
    sessionStorage['authToken'] = value;
  }, token);

  for (const { what, make, routes, first, isAwake, second, held, both } of rows) {
    await test.step(what, async () => {
      // Rows without `make` get 0, which their routes ignore.
      const { id } = (await make?.(api)) ?? { id: 0 };
      const open = async (phone: Page) => {
        await phone.goto(service.url);
        await seen(phone, 'button', /^Nawodnienie/).waitFor();
        // One after another, because each screen is opened from the one before it.
        for (const route of routes(id)) await openRoute(phone, ...route);
      };
      // Both must be open before anything changes, otherwise the second phone would load the new
      // state and there would be nothing to reconcile.
      await Promise.all([open(page), open(other)]);
      const before = await held(api);
      await first(page, api, id);
      // The first change has to have reached the service before the second phone goes on. A row
      // whose `held` didn't notice that change would get stuck here.
      await expect.poll(() => held(api)).not.toEqual(before);
      if (!isAwake) await putAway(other);
      await second(other);
      // Polled, as a press on save returns before the service has stored anything.
      await expect.poll(() => held(api)).toEqual(both);
    });
  }
  await other.close();
});
