/*
 * Opens the form for a stored meal, types a new title, then changes the meal in the store and
 * checks what is sent on saving. It runs once for a meal with a picture and once for one without.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import type { OwnMeal } from '../records';
import { loadOwnItems } from '../store';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import AddOwnMealScreen from './AddOwnMealScreen';

const load = (meal: object) =>
  act(async () => void store.dispatch(loadOwnItems({ meals: [meal as OwnMeal] })));

// A missing picture is null in the store but goes out as an empty string.
test.each([
  ['https://x.pl/3.jpg', 'https://x.pl/3.jpg'],
  [null, ''],
])('what comes anew fills the fields left alone, and the picture %s stays', async (image, sent) => {
  const soup = { id: 3, title: 'Zupa', weight: 300, macro_energy: 150, image };
  openScreens({ Home: null, DietLogAddOwnMeal: AddOwnMealScreen });
  await act(async () => navigate('DietLogAddOwnMeal', { id: 3 }));
  await load(soup);
  fireEvent.changeText(screen.getByLabelText(/^Nazwa posiłku/), 'Zupa babci');
  // The title was typed over, so 'Rosół' must not replace it; the untouched weight has to follow
  // to 350.
  await load({ ...soup, title: 'Rosół', weight: 350 });

  answer('/user/meal/3', { items: [] });
  fireEvent.press(screen.getByRole('button', { name: 'Dodaj posiłek' }));
  await settle();
  expect(requestsTo('/user/meal/3').map(({ data }) => data)).toEqual([
    { title: 'Zupa babci', weight: 350, macro_energy: 150, image: sent },
  ]);
});
