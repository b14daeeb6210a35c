import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { secureStore } from '@/platform/secureStore';
import { goBack, navigate, pop, push } from './navigate';
import { navigationRef } from './navigationRef';
import {
  redirectToChat,
  redirectToLogin,
  redirectToMain,
  redirectToOrders,
  redirectToPurchase,
  redirectToRegister,
  redirectToReLogin,
  redirectToWorkoutPreview,
  showSocialPost,
} from './redirects';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Screen = () => null;

const stackOf = (...names: string[]) =>
  function Stack() {
    return (
      <Inner.Navigator>
        {names.map((name) => (
          <Inner.Screen key={name} name={name} component={Screen} />
        ))}
      </Inner.Navigator>
    );
  };

const TabMore = stackOf('TabMoreBrowse', 'Chat', 'OrdersBrowse');
const Auth = stackOf('Intro', 'SignIn', 'SignUp');
const PurchasePlan = stackOf('LandingPlan', 'OrderForm');
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Dashboard" component={Screen} />
    <Tabs.Screen name="TabMore" component={TabMore} />
  </Tabs.Navigator>
);
const App = () => (
  <Inner.Navigator>
    <Inner.Screen name="Auth" component={Auth} />
    <Inner.Screen name="Main" component={Main} />
  </Inner.Navigator>
);

/** The open screens from the root stack inwards, a navigator's own ones in brackets. */
function open(state: any = navigationRef.getRootState()): string {
  return state.routes
    .slice(0, state.type === 'tab' ? undefined : state.index + 1)
    .map((route: any, index: number) => {
      const focusedTab = state.type === 'tab' && index === state.index ? '*' : '';
      return `${focusedTab}${route.name}${route.state ? `(${open(route.state)})` : ''}`;
    })
    .join(' ');
}

const move = (...steps: (() => void)[]) => act(async () => steps.forEach((step) => step()));

async function openMain() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="App" component={App} />
        <Root.Screen name="DietPlan" component={Screen} />
        <Root.Screen name="PurchasePlan" component={PurchasePlan} />
        <Root.Screen name="SocialPost" component={Screen} />
        <Root.Screen name="TrainingLog23WorkoutPreview" component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await move(redirectToMain);
  expect(open()).toBe('App(Main(*Dashboard TabMore))');
}

test('before the container is ready nothing happens', () => {
  for (const step of [() => navigate('Main'), () => push('SocialPost'), pop, goBack]) {
    expect(step).not.toThrow();
  }
  expect(() => showSocialPost('a')).not.toThrow();
});

test('an open route is returned to, wherever it lies, and takes the new params', async () => {
  await openMain();
  await move(() => navigate('DietPlan', { day: 1 }));
  await move(() => navigate('SocialPost', { id: 'a' }));
  await move(() => navigate('DietPlan', { day: 2 }));
  expect(open()).toBe('App(Main(*Dashboard TabMore)) DietPlan');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ day: 2 });

  await move(redirectToPurchase);
  await move(() => navigate('OrderForm'));
  expect(open()).toMatch(/PurchasePlan\(LandingPlan OrderForm\)$/);
  await move(redirectToPurchase);
  expect(open()).toMatch(/PurchasePlan\(LandingPlan\)$/);

  await move(() => navigate('Main'));
  expect(open()).toBe('App(Main(*Dashboard TabMore))');
});

test('a screen of a tab never shown has the tab’s first screen beneath it', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  await move(() => redirectToChat('Dzień dobry', true));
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
  expect(navigationRef.getCurrentRoute()?.key).not.toBe(first);
  await move(() => showSocialPost('b'));
  const preview = 'TrainingLog23WorkoutPreview';
  expect(open()).toBe(`App(Main(*Dashboard TabMore)) ${preview} ${preview} SocialPost SocialPost`);
  await move(() => pop(3));
  expect(open()).toBe(`App(Main(*Dashboard TabMore)) ${preview}`);
});

test('ten expired answers open one sign-in screen', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  await move(...Array.from({ length: 5 }, () => redirectToReLogin));
  for (let late = 0; late < 5; late += 1) await move(redirectToReLogin);
  expect(open()).toBe('App(Main(*Dashboard TabMore) Auth(Intro SignIn))');
});

test('a reset replaces the stack of the app alone, with the intro beneath', async () => {
  await openMain();
  await move(() => navigate('DietPlan'));
  await move(redirectToLogin);
  expect(open()).toBe('App(Auth(Intro SignIn)) DietPlan');
});

test('on the way to sign-up no token is left for the intro beneath to go on with', async () => {
  await openMain();
  await secureStore.setToken('old');
  store.dispatch(setAuthState({ token: 'old' }));
  await move(redirectToRegister);
  expect(open()).toBe('App(Auth(Intro SignUp))');
  expect(store.getState().auth.token).toBe('');
  expect(await secureStore.getToken()).toBeFalsy();
});
