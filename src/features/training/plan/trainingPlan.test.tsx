/*
 * Tests the plan and history screens, the script added to a plan's page and the texts shown when
 * there is no plan. `beforeEach` sets answers for the current plan, one earlier plan and the
 * history; a test then replaces, holds back or loses an answer before the step that asks for it.
 * `HtmlPage` is replaced by a spy that draws nothing, so `shownPage()` reads the props of its last
 * call, and links are followed by calling its `onLink`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as page from '@/components/webPages/HtmlPage';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { findExerciseByID } from '@/features/exercisesAtlas/atlas';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { EmptyPlan } from './EmptyPlan';
import { pageScript } from './pageScript';
import TrainingHistoryScreen from './TrainingHistoryScreen';
import TrainingPlanScreen from './TrainingPlanScreen';

const CURRENT = '/plan/training/?mode=light';
/**
 * The id "a/7" holds a slash, which must be escaped to %2F or it would split the path into one
 * more segment.
 */
const OLD = '/plan/training/a%2F7?mode=light';

const HtmlPage = jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const shownPage = () => HtmlPage.mock.lastCall![0];

async function open(params?: { routineName: string; title: string }) {
  openScreens({
    Main: null,
    TrainingPlan: TrainingPlanScreen,
    TrainingHistory: TrainingHistoryScreen,
    ExercisePreviewModal: null,
    TrainingLog23: null,
  });
  act(() => navigate('TrainingPlan', params));
  await settle();
}

beforeEach(() => {
  answer(CURRENT, { training: { html: '<p>Teraz</p>', from: '1.05', to: '30.06' } });
  answer(OLD, { training: { html: '<p>Dawniej</p>', from: '1.01', to: '30.04' } });
  answer('/plan/training/history', {
    items: [{ id: 'a/7', start_date: '1.01', end_date: '30.04' }],
  });
});

test('an earlier plan takes the place of the current one, however late that answers', async () => {
  // Holds the current plan's answer back until the earlier plan has been opened, so that it comes
  // too late.
  const release = holdAnswers(CURRENT);
  await open({ routineName: 'Trening A', title: 'Dziś' });
  act(() => navigate('TrainingHistory'));
  await settle();
  // The earlier plan fails at first, so the screen has nothing of its own to show when the late
  // answer arrives.
  loseConnection(OLD);
  fireEvent.press(screen.getByRole('button', { name: '1.01 - 30.04' }));
  await settle();
  // The params are replaced as a whole: the routine name and title given to the current plan must
  // not stay with the earlier one.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: 'a/7' });
  // Had the earlier plan been pushed on top, there would be at least three routes: plan, history
  // and plan again.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  // Dates of either plan would contain " - ", so this shows that neither plan's are on the screen
  // after the failure.
  expect(screen.queryByText(/ - /)).toBeNull();

  release();
  await settle();
  answer(OLD, { training: { html: '<p>Dawniej</p>', from: '1.01', to: '30.04' } });
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle();
  expect(screen.getByText('1.01 - 30.04')).toBeOnTheScreen();
  // `pageScript()` without a name: "Trening A" belonged to the current plan and must not open a
  // routine here.
  expect(shownPage().html).toBe('<p>Dawniej</p>' + pageScript());
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a new plan takes the place of the current one that is open', async () => {
  const setPlan = (syncObject: string) => {
    const service = { packages: { training: { syncObject } } };
    store.dispatch(setAuthState({ services: [{ service_key: 'plan', service }] }));
  };
  setPlan('spring');
  await open();
  // Counted after opening, so the last check measures only what the change of plan causes: exactly
  // one more request.
  const asked = requestsTo(CURRENT).length;
  answer(CURRENT, { training: { html: '<p>Nowy</p>' } });
  // Nothing but `syncObject` changes, which turns the key of the loaded plan from "current spring"
  // into "current summer".
  act(() => setPlan('summer'));
  await settle();
  expect(shownPage().html).toBe('<p>Nowy</p>' + pageScript());
  expect(requestsTo(CURRENT)).toHaveLength(asked + 1);
});

test('earlier plans that failed to load can be asked for again', async () => {
  const path = '/plan/training/history';
  loseConnection(path);
  await open();
  act(() => navigate('TrainingHistory'));
  await settle();
  // An answer without `items` must read as an empty history, not as another failure.
  answer(path, {});
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle();
  expect(screen.getByText('Brak poprzednich planów treningowych!')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Spróbuj ponownie' })).toBeNull();
});

test("the page's exercises open in the app, its other links nowhere", async () => {
  await open();
  const { url, title, bgzhtml } = findExerciseByID(1864);
  const follow = (address: string) => {
    act(() => shownPage().onLink(address));
    return navigationRef.getCurrentRoute();
  };
  for (const address of ['http://maker.example', '/plan', 'mailto:a@b.example']) {
    expect(follow(address)?.name).toBe('TrainingPlan');
  }
  expect(follow(url!)?.params).toEqual({ id: 1864, title, bgzhtml, url });
  const unknown = 'https://maker.example/nowe';
  // `toEqual` overlooks undefined members, so this also holds when `title`, `id` and `bgzhtml` are
  // passed as undefined.
  expect(follow(unknown)?.params).toEqual({ url: unknown });
});

describe('the script behind the page', () => {
  // Runs the script without a browser: the globals it uses come in as parameters, and the timer
  // calls its work at once, so the click is recorded before `run` returns.
  const run = (routineName?: string) => {
    const clicked: string[] = [];
    const headings = ['Trening "A"', 'Trening </script><b>'].map((textContent) => ({
      textContent,
      getBoundingClientRect: () => ({ top: 0 }),
      click: () => clicked.push(textContent),
    }));
    // Splitting at the script tags must leave nothing after the code. A routine name with a raw
    // "</script>" would cut the code short, and the remainder would turn up in `rest`.
    const [, code = '', rest] = pageScript(routineName).split(/<\/?script>/);
    expect(rest?.trim()).toBe('');
    new Function(
      'document',
      'window',
      'addEventListener',
      'setTimeout',
      'scrollTo',
      'scrollY',
      code,
    )(
      { querySelectorAll: () => headings },
      {},
      () => undefined,
      (work: () => void) => work(),
      () => undefined,
      0,
    );
    return clicked;
  };
  // Headings are matched by inclusion and with regard to case: "" is part of any text, so the
  // first heading opens, while "trening" is in neither. Without a name the script stops before it
  // searches.
  test.each([
    [undefined, []],
    ['', ['Trening "A"']],
    ['"A"', ['Trening "A"']],
    ['</script><b>', ['Trening </script><b>']],
    ['trening', []],
  ])('opens the routine named %j', (name, expected) => expect(run(name)).toEqual(expected));
});

test('the hint at the workout log stays away once it was closed', async () => {
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
  await settle();
  expect(screen.queryByRole('button', { name: 'Sprawdź' })).toBeNull();
  // Mounted anew, the hint has lost its component state, so only the stored flag can keep it away.
  screen.unmount();
  await open();
  // One request for each visit: the second one really asked for the plan, so the hint isn't
  // missing merely because nothing was loaded.
  expect(requestsTo(CURRENT)).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Sprawdź' })).toBeNull();
});

const BUY = 'Zobacz więcej';
const RENEW = 'Odnów plan';
const CONTACT = 'Jeśli to błąd, prosimy o kontakt';
const EXTEND = 'Brak planu treningowego.';

// Rows with several flags settle which one wins. `shouldBuy` beside `shouldRenew` gives the buying
// text, and `shouldRenew` beside an active, running training gives the contact text instead of the
// renewal.
test.each([
  [BUY, { shouldBuy: true, shouldRenew: true }, {}],
  [RENEW, { shouldRenew: true, possibleExtendPackage: true }, {}],
  [CONTACT, { shouldRenew: true }, { active: true, running: true }],
  ['Wypełnij ankietę', { shouldQuestionnaire: true }, { active: true }],
  [/dla Pani/, {}, { active: true }],
  [CONTACT, { possibleExtendPackage: true }, { active: true, running: true }],
  [CONTACT, { possibleExtendPackage: true }, { running: true }],
  [CONTACT, {}, {}],
  [EXTEND, { possibleExtendPackage: true }, {}],
])('without a plan it says: %s', (text, service, training) => {
  const plan = { service_key: 'plan', service: { ...service, packages: { training } } };
  store.dispatch(setAuthState({ ...authDefaults, userGender: 'female', services: [plan] }));
  renderInApp(<EmptyPlan />);
  // `getAllByText` because a text may stand on the screen more than once, where `getByText` would
  // throw.
  expect(screen.getAllByText(text).length).toBeGreaterThan(0);
});
