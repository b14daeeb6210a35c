import { act, fireEvent, screen } from '@testing-library/react-native';
import { push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import ActivityScreen from './ActivityScreen';
import { getActivityById } from './selectors';

const YESTERDAY = '2020-02-29';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['of the catalogue', { activity: getActivityById(24) }, 'Dodaj aktywność', ''],
  ['of one’s own', { title: 'Odkurzanie', calories: 95 }, 'Dodaj aktywność', ''],
  ['logged before', { activity: getActivityById(24), id: 7 }, 'Zapisz zmiany', '7'],
])('an activity %s stays on the day it was opened for', async (_, params, button, id) => {
  store.dispatch(setAuthState({ userWeight: '60' }));
  answer('activity', { items: [] });
  answer(`activity/${id}`, { items: [] });
  openScreens({ Main: null, Activity: ActivityScreen });
  act(() => push('Activity', { ...params, date: YESTERDAY }));
  await settle();
  press(button);
  await settle(50);
  const own = 'title' in params;
  expect(requestsTo(`activity/${id}`).at(-1)?.data).toEqual({
    date: YESTERDAY,
    activity_id: own ? '0' : '24',
    activity_title: own ? 'Odkurzanie' : '',
    duration: 45,
    burned_calories: own ? 95 : 113,
  });
});
