/*
 * Checks which day and which values an activity is logged with, also when midnight passes while a
 * screen is open. The clock is set by hand, and the day is read from the request or from the
 * parameters of the next route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { push } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import ActivityScreen from './ActivityScreen';
import AddActivityScreen from './AddActivityScreen';
import { getActivityById } from './selectors';

const YESTERDAY = '2020-02-29';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The empty id of a new activity leaves the path ending in its slash; a logged one adds its
// number.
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
  // An activity of one's own sends the 95 kcal it was opened with. One of the catalogue sends 113,
  // worked out for 45 minutes at the weight set above, with an empty title.
  expect(requestsTo(`activity/${id}`).at(-1)?.data).toEqual({
    date: YESTERDAY,
    activity_id: own ? '0' : '24',
    activity_title: own ? 'Odkurzanie' : '',
    duration: 45,
    burned_calories: own ? 95 : 113,
  });
});

// A choice opened for today moves on with the calendar, from the 4th to the 5th; one opened for an
// earlier day keeps its date.
test.each([
  ['today', '2027-01-04', '2027-01-05'],
  ['an earlier day', '2027-01-02', '2027-01-02'],
])('the choice for %s, left open overnight, logs on the right day', async (_, date, expected) => {
  stayOn('2027-01-04');
  openScreens({ Main: null, AddActivity: AddActivityScreen, Activity: null });
  act(() => push('AddActivity', { date }));
  await lookAgainOn('2027-01-05');
  press('Dodaj własną aktywność');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Activity',
    params: { date: expected },
  });
});

test('whoever begins before midnight logs on the day that ends', async () => {
  stayOn('2027-01-04');
  // Fifty milliseconds before midnight, so the day changes right after the screen opens. Unlike
  // the night above, the chosen day must stay the 4th.
  jest.setSystemTime(new Date('2027-01-04T23:59:59.950'));
  openScreens({ Main: null, AddActivity: AddActivityScreen, Activity: null });
  act(() => push('AddActivity', { date: '2027-01-04' }));
  jest.setSystemTime(new Date('2027-01-05T00:01:00'));
  await settle(100);
  press('Dodaj własną aktywność');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ date: '2027-01-04' });
});
