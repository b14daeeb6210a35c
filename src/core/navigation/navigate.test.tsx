/*
 * Drives the app's navigation functions through real nested stacks and tabs, and compares what is
 * open as one line of text. Apart from the first test, each begins with openMain, which mounts the
 * navigators and brings Main to the front. After that, move runs the steps inside act, and open
 * reads the state they leave in navigationRef.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act } from '@testing-library/react-native';
import { openScreens } from '@/testing/openScreens';
import { stackOf } from '@/testing/stackOf';
import * as alerts from '@/platform/showAlert';
import { goBack, navigate, pop, push } from './navigate';
import { navigationRef } from './navigationRef';
import {
  redirectToChat,
  redirectToLogin,
  redirectToMain,
  redirectToOrders,
  redirectToPurchase,
  redirectToReLogin,
  redirectToWorkoutPreview,
  showSocialPost,
} from './redirects';
import { useLeaveQuestion } from './useLeaveQuestion';

const Tabs = createBottomTabNavigator();
const Dashboard = () => null;

const TabMore = stackOf({ TabMoreBrowse: null, Chat: null, OrdersBrowse: null });
const Auth = stackOf({ Intro: null, SignIn: null, SignUp: null });
/**
 * OrdersBrowse is in TabMore as well, which lets a test see that navigatorOf takes the nearest
 * navigator.
 */
const PurchasePlan = stackOf({ LandingPlan: null, OrdersBrowse: null });
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Dashboard" component={Dashboard} />
    <Tabs.Screen name="TabMore" component={TabMore} />
  </Tabs.Navigator>
);
const App = stackOf({ Auth, Main });
const Questionnaire = () => {
  useLeaveQuestion('Na pewno?');
  return null;
};

/** The open screens from the root stack inwards, a navigator's own ones in brackets. */
function open(state: any = navigationRef.getRootState()): string {
  // A tab navigator holds its routes whichever has the focus, so they are all printed and a star
  // marks the focused one; a stack is cut off after its focused route.
  return state.routes
    .slice(0, state.type === 'tab' ? undefined : state.index + 1)
    .map((route: any, index: number) => {
      const focusedTab = state.type === 'tab' && index === state.index ? '*' : '';
      return `${focusedTab}${route.name}${route.state ? `(${open(route.state)})` : ''}`;
    })
    .join(' ');
}

/**
 * Steps passed together run in one act with nothing awaited between them; separate moves let the
 * screens settle first.
 */
const move = (...steps: (() => void)[]) => act(async () => steps.forEach((step) => step()));

async function openMain() {
  openScreens({
    App,
    DietPlan: null,
    OrderQuestionnaire: Questionnaire,
    PurchasePlan,
    SocialPost: null,
    TrainingLog23WorkoutPreview: null,
  });
  await move(redirectToMain);
  expect(open()).toBe('App(Main(*Dashboard TabMore))');
}

// Runs before a container is mounted: navigatorOf gives no target, while pop and goBack stop at
// isReady.
test('before the container is ready nothing happens', () => {
  for (const step of [() => navigate('Main'), () => push('SocialPost', { id: 'a' }), pop, goBack]) {
    expect(step).not.toThrow();
  }
  expect(() => showSocialPost('a')).not.toThrow();
});

test('an open route is returned to, wherever it lies, and takes the new params', async () => {
  await openMain();
  await move(() => navigate('DietPlan', { day: 1 } as never));
  await move(() => navigate('SocialPost', { id: 'a' }));
  // DietPlan lies beneath SocialPost, so going back to it closes the post and replaces day 1 with
  // day 2.
  await move(() => navigate('DietPlan', { day: 2 } as never));
  expect(open()).toBe('App(Main(*Dashboard TabMore)) DietPlan');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ day: 2 });

  await move(redirectToPurchase);
  await move(() => navigate('OrdersBrowse'));
  expect(open()).toMatch(/PurchasePlan\(LandingPlan OrdersBrowse\)$/);
  await move(redirectToPurchase);
  expect(open()).toMatch(/PurchasePlan\(LandingPlan\)$/);

  // Main belongs to the stack inside App, off the focused path, so navigatorOf finds it only
  // through nestedNavigators.
  await move(() => navigate('Main'));
  expect(open()).toBe('App(Main(*Dashboard TabMore))');
});

test('a screen of a tab never shown has the tab’s first screen beneath it', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  await move(() => redirectToChat('Dzień dobry', true));
  // By default the kit would make Chat the only route of a stack that isn't mounted yet, and going
  // back would then skip TabMoreBrowse.
  expect(open()).toBe('App(Main(Dashboard *TabMore(TabMoreBrowse Chat)))');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ initialMessage: 'Dzień dobry' });

  await move(redirectToChat);
  expect(open()).toMatch(/TabMoreBrowse Chat\)/);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ initialMessage: '' });

  await move(goBack);
  await move(redirectToOrders);
  await move(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe('TabMoreBrowse');
});

test('pushes stack, but the post on screen is only shown afresh', async () => {
  await openMain();
  await move(() => redirectToWorkoutPreview(1));
  await move(() => redirectToWorkoutPreview(1));
  await move(() => showSocialPost('a'));
  const first = navigationRef.getCurrentRoute()?.key;
  await move(() => showSocialPost('a'));
  // Another key means another route, so the post was built afresh although its id is the same.
  expect(navigationRef.getCurrentRoute()?.key).not.toBe(first);
  await move(() => showSocialPost('b'));
  const preview = 'TrainingLog23WorkoutPreview';
  // Three calls leave two posts, as the second "a" took the place of the first. Of the four
  // screens over App, pop(3) then leaves one preview.
  expect(open()).toBe(`App(Main(*Dashboard TabMore)) ${preview} ${preview} SocialPost SocialPost`);
  await move(() => pop(3));
  expect(open()).toBe(`App(Main(*Dashboard TabMore)) ${preview}`);
});

test('ten expired answers open one sign-in screen, and leave nothing else open', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  // Five calls arrive before anything settles, and five more once the form is there. The unchanged
  // key shows that the late ones didn't replace the form.
  await move(...Array.from({ length: 5 }, () => redirectToReLogin));
  const form = navigationRef.getCurrentRoute()?.key;
  for (let late = 0; late < 5; late += 1) await move(redirectToReLogin);
  expect(open()).toBe('App(Auth(Intro SignIn))');
  expect(navigationRef.getCurrentRoute()?.key).toBe(form);
});

test('a screen that asks before it is left asks before another one takes its place, too', async () => {
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
  await openMain();
  await move(() => navigate('OrderQuestionnaire'));
  await move(() => redirectToChat());
  expect(open()).toBe('App(Main(*Dashboard TabMore)) OrderQuestionnaire');
  // The third argument holds the buttons, and the one at index 1 confirms: its onPress runs the
  // move that was held back, without asking a second time.
  await move(() => showAlert.mock.lastCall![2]![1]!.onPress!());
  expect(open()).toBe('App(Main(Dashboard *TabMore(TabMoreBrowse Chat)))');
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('signing out closes what was opened while it was on its way', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  await move(redirectToLogin);
  // DietPlan stood in the root stack, over App; a reset of the stack inside App alone would have
  // left it open.
  expect(open()).toBe('App(Auth(Intro SignIn))');
});
