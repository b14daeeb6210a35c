import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import * as page from '@/platform/HtmlPage';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { getRecommendations } from './actions/getRecommendations';
import RecommendationsPageScreen from './RecommendationsPageScreen';
import { RecommendationsClear } from './store';

const PAGES = '/plan/user/recommendations';
const Stack = createNativeStackNavigator();

const HtmlPage = jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve))));

const openPage = () =>
  render(
    <DisplayModeProvider>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen
              name="RecommendationsPageModal"
              component={RecommendationsPageScreen}
              initialParams={{ id: '7', title: 'Woda' }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </DisplayModeProvider>,
  );

beforeEach(() => {
  store.dispatch(RecommendationsClear());
  answer(PAGES, { items: [{ id: 7, title: 'Woda', html: '<p>Pij</p>', order: 1 }] });
});

test('a page waits for a load that somebody else began, and needs none when it is there', async () => {
  const release = holdAnswers(PAGES);
  void store.dispatch(getRecommendations(true));
  const first = openPage();
  await settle();
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  release();
  await settle();
  expect(HtmlPage.mock.lastCall![0].html).toBe('<p>Pij</p>');

  first.unmount();
  openPage();
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  await settle();
  expect(requestsTo(PAGES)).toHaveLength(1);
});

test('a failed load is told, and the next opening tries again', async () => {
  loseConnection(PAGES);
  openPage();
  await settle();
  expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  screen.unmount();
  openPage();
  await settle();
  expect(requestsTo(PAGES)).toHaveLength(2);
});
