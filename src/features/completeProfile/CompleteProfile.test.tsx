/*
 * Drives the wizard through its screens by accessible names, against the app's store and prepared
 * answers to requests. openWizard stores a profile with some fields blanked, opens the screens and
 * lets checkProfile start the wizard. The tests then compare the bodies sent to the questionnaire
 * path, where failed tries count too.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Animated, BackHandler } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { checkProfile } from '@/features/account/actions/checkProfile';
import { authDefaults, setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import CompleteProfile from './CompleteProfile';

const PATH = '/user/profile/questionnaire';
const sent = () => requestsTo(PATH).map(({ data }) => data);

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * Leaves nothing to ask; a test chooses the steps by blanking fields, so an empty userWeight
 * brings up the weight step.
 */
const complete = {
  ...authDefaults,
  token: 'token',
  userGender: 'female',
  userBirthday: '1991-04-17',
  userWeight: '67',
  userHeight: '170',
  userGoal: 'lose_weight',
  userActivity: '2',
};

// A page takes no touches while it slides: here each is in its place at once.
jest.spyOn(Animated, 'timing').mockReturnValue({
  // Reporting the end at once makes the new page the resting one. Without that it would stay
  // untouchable and presses on it would have no effect.
  start: (callback) => callback?.({ finished: true }),
  stop: () => undefined,
  reset: () => undefined,
});

const acceptAnswers = () => answer(PATH, { User: { personal: {}, profile: {}, studio: {} } });
beforeEach(acceptAnswers);

async function openWizard(missing: Partial<typeof complete>) {
  store.dispatch(setAuthState({ ...complete, ...missing }));
  openScreens({ Auth: null, Main: null, CompleteProfile });
  await act(async () => void store.dispatch(checkProfile()));
}

/**
 * The other steps' pages stay mounted but are aria-hidden, and these queries skip hidden elements,
 * so "Dalej" finds just the button of the step shown.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const title = (name: string | RegExp) => screen.findByRole('header', { name });
const route = () => navigationRef.getCurrentRoute()?.name;

test('asks for what is missing, keeps answers on going back, and ends in the app', async () => {
  await openWizard({ userWeight: '', userHeight: '', userGoal: '' });
  await title('Aktualna waga');
  press('Dalej');
  expect(await screen.findByText('To Pole jest wymagane')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText(/^Aktualna waga/), '68');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Dalej' })).toBeEnabled());
  press('Dalej');

  await title('Twój wzrost');
  expect(screen.queryByText('Wyloguj się')).toBeNull();
  press('Poprzedni krok');
  await title('Aktualna waga');
  // The value survives because going back moves the pages instead of mounting them anew.
  expect(screen.getByLabelText(/^Aktualna waga/)).toHaveDisplayValue('68');
  expect(screen.getByText('Wyloguj się')).toBeOnTheScreen();
  press('Następny krok');

  await title('Twój wzrost');
  fireEvent.changeText(screen.getByLabelText(/^Twój wzrost/), '171');
  loseConnection(PATH);
  press('Dalej');
  // The failed try leaves the step and the typed 171 in place, so the next press sends the same
  // height again.
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  acceptAnswers();
  press('Dalej');

  await title(/^Poprawiając/);
  const release = holdAnswers(PATH);
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'schudnąć' })));
  fireEvent.press(screen.getByRole('radio', { name: 'zwiększyć siłę' }));
  // The fourth request is the goal: one went out for the weight and two for the height. While it
  // is held, neither the other option nor the back arrow may change anything.
  await waitFor(() => expect(sent()).toHaveLength(4));
  press('Poprzedni krok');
  expect(screen.getByRole('radio', { name: 'schudnąć' })).toBeChecked();
  await act(async () => release());
  await waitFor(() => expect(route()).toBe('Main'));
  expect(sent()).toEqual([
    { weight: '68' },
    { height: '171' },
    { height: '171' },
    { goal: 'lose_weight', complete: 1 },
  ]);
});

test('with nothing left to ask it only marks the profile complete, and can try again', async () => {
  loseConnection(PATH);
  await openWizard({});
  const retry = await screen.findByRole('button', { name: 'Spróbuj ponownie' });
  expect(screen.getByText('Wyloguj się')).toBeOnTheScreen();
  expect(showAlert).toHaveBeenCalledTimes(1);
  acceptAnswers();
  fireEvent.press(retry);
  await waitFor(() => expect(route()).toBe('Main'));
  // The first mark is the try that lost its connection, the second the one made by the retry
  // button.
  expect(sent()).toEqual([{ complete: 1 }, { complete: 1 }]);
});

test("the phone's back key goes back a step and then out of the app, never to the intro", async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => undefined);
  const key = { type: 'hardwareBackPress', timeStamp: 0 };
  // Calls the handler registered last, looked up anew on each press because a render may have
  // registered another. Its argument stands in for the native event.
  const goBack = () => act(() => void listen.mock.lastCall?.[1](key));

  await openWizard({ userGoal: '', userActivity: '' });
  fireEvent.press(screen.getByRole('radio', { name: 'schudnąć' }));
  await title('Aktywność fizyczna');
  goBack();
  await title(/^Poprawiając/);
  expect(exitApp).not.toHaveBeenCalled();
  goBack();
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(route()).toBe('CompleteProfile');
});

test('whoever signs in next finds none of the answers', async () => {
  await openWizard({ userWeight: '' });
  fireEvent.changeText(screen.getByLabelText(/^Aktualna waga/), '68');
  await act(async () => {
    // The form is keyed by the token, so a new one mounts it afresh; otherwise the typed 68 would
    // still be in the field.
    store.dispatch(setAuthState({ token: 'of somebody else' }));
    await store.dispatch(checkProfile());
  });
  expect(screen.getByLabelText(/^Aktualna waga/)).toHaveDisplayValue('');
});
