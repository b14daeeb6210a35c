/*
 * Runs `screenLayout` inside real navigators with screens that throw on demand. The first test
 * covers a plain stack, where the fallback offers a retry on the first screen and a way back on
 * the second; the other covers a stack inside a tab, which stays mounted while another tab is in
 * front. The tests steer the faults through the shared `broken` list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { crashReports } from '@/platform/crashReports';
import { renderInApp } from '@/testing/renderInApp';
import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Read at every render, so a screen can be mended or broken while it is mounted; the change shows
 * only when the screen renders again. Each test sets it before rendering.
 */
let broken: string[] = [];
const screenNamed = (name: string) =>
  function Screen() {
    if (broken.includes(name)) throw new Error(`${name} is broken`);
    return <Text>{name}</Text>;
  };
const Start = screenNamed('Start');
const Plan = screenNamed('Plan');

test('a broken screen says so, is reported and offers a way back, or another try', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of each fault too
  const report = jest.spyOn(crashReports, 'report').mockImplementation();
  broken = ['Start', 'Plan'];
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="Start" component={Start} />
        <Stack.Screen name="Plan" component={Plan} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Checks the last call only, so it doesn't matter how often React tries the render before giving
  // up.
  expect(report).toHaveBeenLastCalledWith(new Error('Start is broken'));
  expect(screen.getByText('Przepraszamy, Wystąpił błąd.')).toBeOnTheScreen();
  // `Start` is mended while its fallback is still showing, and `Plan` stays broken for the next
  // step. With nothing to go back to, the button here is the retry.
  broken = ['Plan'];
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  // The name may be found twice, since a stack's header takes the route's name as its title by
  // default.
  expect(screen.getAllByText('Start').length).toBeGreaterThan(0);

  // Now there is a screen below, so the fallback offers the way back instead of a retry.
  await act(async () => navigationRef.navigate('Plan'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Wróć' })));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Start');
  expect(screen.queryByText('Przepraszamy, Wystąpił błąd.')).toBeNull();
});

test("a tab's first screen, which is never closed, works again when somebody comes back to it", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(crashReports, 'report').mockImplementation();
  broken = ['Plan'];
  // The route is called `PlanHome` so that a header title can't be mistaken for the screen's own
  // text, `Plan`.
  const PlanTab = () => (
    <Stack.Navigator screenLayout={screenLayout}>
      <Stack.Screen name="PlanHome" component={Plan} />
    </Stack.Navigator>
  );
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Tabs.Navigator screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="Home" component={Start} />
        <Tabs.Screen name="PlanTab" component={PlanTab} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('PlanTab'));
  // This is the stack's only screen, yet it can go back, because the question passes up to the
  // tabs, which can return to `Home`.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Wróć' })));
  expect(screen.getByText('Start')).toBeOnTheScreen();
  broken = [];
  // Nobody pressed a retry: coming back to the tab must be enough to clear the fallback that was
  // left there.
  await act(async () => navigationRef.navigate('PlanTab'));
  expect(screen.getByText('Plan')).toBeOnTheScreen();
});
