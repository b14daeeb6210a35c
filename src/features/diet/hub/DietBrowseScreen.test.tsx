/*
 * Tests the diet hub through the real store and navigation, with only the service's answers and
 * the clock set by hand. Each test opens the hub for a given account, then looks at what is drawn
 * or counts the requests made. They cover which parts an account sees, which advice pages it gets
 * and in what order, and when those pages are loaded again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { tabs } from '@/app/navigation/tabs';
import { signedOut } from '@/core/store/rootReducer';

const PAGES = '/plan/user/recommendations';
/**
 * Matches the account that `openHub` sets up by default: a woman whose plan has the "diet"
 * package.
 */
const forWomen = { gender: ['female'], package: ['diet'] };

const PLAN = { service_key: 'plan', service: { order: { Plan: { plan_package: 'diet' } } } };
/**
 * Ends long after the faked date in 2026, so the service counts as running.
 */
const PLAY = { service_key: 'play', service_end: '2099-12-31' };

async function openHub(user: Partial<typeof authDefaults> = {}) {
  // The tests share one store, so each opening signs out before it sets its own account.
  store.dispatch(signedOut());
  store.dispatch(
    setAuthState({ ...authDefaults, userGender: 'female', services: [PLAN], ...user }),
  );
  // The routes given as null serve only as destinations: one test checks that it arrived there,
  // another leaves the hub and comes back.
  openScreens({ Diet: tabs.Diet, DietPlan: null, RecommendationsPageModal: null });
  await settle();
}

const card = () => screen.getByRole('button', { name: 'Ważne informacje' });
// Only the clock needs faking. The timers named in `doNotFake` stay real, so awaited work goes on
// without a test having to advance it.
beforeEach(() => {
  jest.useFakeTimers({
    now: new Date(2026, 4, 4, 10),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });
  answer('/diet/day/meals', { items: [] });
  answer('/news', {});
  // Page 2 comes before page 1 to show that `order` decides, not the place in the answer. Pages 3
  // to 6 each miss the default account in one way: gender, package, no `acl` at all, or a null
  // package, which stands for having ordered nothing.
  answer(PAGES, {
    items: [
      { id: 2, title: 'Druga', order: 2, acl: forWomen },
      { id: 3, title: 'Dla mężczyzn', order: 3, acl: { ...forWomen, gender: ['male'] } },
      { id: 4, title: 'Dla ćwiczących', order: 4, acl: { ...forWomen, package: ['training'] } },
      { id: 5, title: 'Dla nikogo', order: 5 },
      { id: 6, title: 'Bez zamówienia', order: 6, acl: { ...forWomen, package: [null] } },
      { id: 1, title: 'Pierwsza', order: 1, acl: forWomen },
    ],
  });
});
afterEach(() => jest.useRealTimers());

const MENU = ['Dziennik dietetyczny', 'Lista zakupowa', 'Tabele kalorii', 'Wymienniki w diecie'];

test.each([
  ['a kids account', { isKids: true }, ['Ważne informacje', ...MENU]],
  [
    'a kids account with recipes',
    { isKids: true, services: [PLAY] },
    ['Ważne informacje', ...MENU, 'Zobacz pozostałe posiłki'],
  ],
  [
    'an adult account',
    {},
    [
      'Twój plan dietetyczny',
      'Ogólne zalecenia suplementacyjne',
      'Ważne informacje',
      'Dziennik dietetyczny',
      'Lista zakupowa',
      'Dieta partnerska',
      'Tabele kalorii',
      'Wymienniki w diecie',
      'Kalkulatory BMI/BMR',
    ],
  ],
])('%s sees its own parts', async (_, user, expected) => {
  await openHub(user);
  const buttons = screen.getAllByRole('button');
  // The length is checked first, since the loop below would not notice an extra button at the end.
  expect(buttons).toHaveLength(expected.length);
  expected.forEach((name, index) => expect(buttons[index]).toHaveAccessibleName(RegExp(name)));
});

/**
 * The pattern picks out page titles by how they begin, so the menu's own rows stay out of the
 * result.
 */
const pages = () =>
  screen.queryAllByText(/^(Pierwsza|Druga|Dla|Bez)/).map(({ props }) => props.children);

// With no services the null package matches, so page 6 is the only one left of the six.
test('who has ordered nothing gets the pages meant for them', async () => {
  await openHub({ services: [] });
  fireEvent.press(card());
  expect(pages()).toEqual(['Bez zamówienia']);
});

test('the pages for this user stand in order under a heading that folds', async () => {
  await openHub();
  // The card has to be folded at first and its pages out of reach, or the press below would prove
  // nothing.
  expect(card()).toBeCollapsed();
  expect(screen.queryByText('Pierwsza')).toBeNull();
  fireEvent.press(card());
  expect(card()).toBeExpanded();
  expect(screen.queryByText('Rozwiń')).toBeNull();
  expect(pages()).toEqual(['Pierwsza', 'Druga']);

  fireEvent.press(screen.getByText('Druga'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RecommendationsPageModal',
    params: { id: 2, title: 'Druga' },
  });
});

test('coming back loads the pages again after more than an hour, at once when the load failed', async () => {
  loseConnection(PAGES);
  await openHub();
  fireEvent.press(card());
  // The failed load left no pages and nothing marked as loaded, which is the one case that draws
  // the spinner.
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();

  // The clock is moved while another screen is in front, so the hub regains focus at the new time.
  // Gives the number of requests for the pages since the test began.
  const comeBackAt = async (...time: [number, number, number]) => {
    await act(async () => navigate('DietPlan'));
    jest.setSystemTime(new Date(2026, 4, 4, ...time));
    await act(async () => goBack());
    await settle();
    return requestsTo(PAGES).length;
  };
  answer(PAGES, { items: [] });
  expect(await comeBackAt(10, 1, 0)).toBe(2);
  // The answer is empty, but it counts as loaded, so the spinner goes although there is nothing to
  // list.
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  // The hour runs from the opening at 10:00:00, not from the retry at 10:01:00. At 11:00:00
  // exactly 3600 seconds have passed, which is not yet more than an hour; one second later it is.
  expect(await comeBackAt(11, 0, 0)).toBe(2);
  expect(await comeBackAt(11, 0, 1)).toBe(3);
});
