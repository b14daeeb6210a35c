/*
 * Tests the intro, the first screen of the account stack, through the whole app as openAuth starts
 * it. Each test prepares storage and answers first and then opens the app, because the stored
 * token and the profile answer decide whether the intro stays or gives way to Main or
 * CompleteProfile. The other tests cover a sign-in that can't be restored, the slider's dots and
 * the way back after a deletion.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, StyleSheet } from 'react-native';
import { redirectToDeleteInfo } from '@/core/navigation/redirects';
import { push } from '@/platform/push';
import * as addresses from '@/platform/openAddress';
import { secureStore } from '@/platform/secureStore';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openAuth, press, route } from '../testing/openAuth';

/**
 * One spy serves the whole module, so the counts of 1 below hold only if its calls are cleared
 * between tests.
 */
const askForPush = jest.spyOn(push, 'requestPermission');
const profile = (user_complete: 0 | 1) => ({
  User: { personal: {}, profile: { user_complete }, studio: {} },
});

test('a first start welcomes the user and asks for permissions', async () => {
  openAuth();
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  expect(await screen.findByText('Witaj w Tervanta!')).toBeOnTheScreen();
  expect(requestsTo()).toEqual([]);
  expect(askForPush).toHaveBeenCalledTimes(1);
});

// The last column is user_complete in the profile answer: 1 has to end on Main, 0 on
// CompleteProfile.
test.each([
  ['complete', 'Main', 1],
  ['incomplete', 'CompleteProfile', 0],
] as const)('a stored sign-in with a %s profile goes on to %s', async (_, target, complete) => {
  await secureStore.setToken('token');
  answer('/user/profile', profile(complete));
  answer('/user/profile/firebase', {});
  answer('/user/profile/questionnaire', profile(complete));
  openAuth();
  await waitFor(() => expect(route()?.name).toBe(target));
  expect(askForPush).toHaveBeenCalledTimes(1);
  expect(requestsTo('/user/profile')[0]?.headers['User-Agent']).toMatch(/A\//);
});

describe('a sign-in that can’t be restored', () => {
  // Plays a return from the background by calling each listener ever registered on the mocked
  // AppState. It ignores the event name, and listeners removed since are still in the recorded
  // calls.
  const returnToFront = () =>
    act(async () =>
      jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell('active')),
    );

  beforeEach(() => secureStore.setToken('token'));

  test('for want of a connection says so, and is tried again', async () => {
    loseConnection('/user/profile');
    openAuth();
    expect(await screen.findByRole('button', { name: 'Zaczynam teraz!' })).toBeOnTheScreen();
    expect(screen.getByText(/^Brak połączenia/)).toBeOnTheScreen();
    expect(askForPush).not.toHaveBeenCalled();
    expect(await secureStore.getToken()).toBe('token');

    await press('Spróbuj ponownie');
    await screen.findByText(/^Brak połączenia/);
    await press('Zaczynam teraz!');
    await returnToFront();
    // One request came from opening and one from the retry button; coming to the front on the
    // sign-up form must add none.
    expect(requestsTo('/user/profile')).toHaveLength(2); // not while somebody fills in a form

    // Back on the intro, the same return to the front does try again, and this time the profile
    // answer is there.
    await press('Wróć, Rejestracja');
    answer('/user/profile', profile(1));
    await returnToFront();
    await waitFor(() => expect(route()?.name).toBe('Main'));
  });

  test('since the login expired leaves the two buttons', async () => {
    answer('/user/profile', { errno: 6401, error: '' });
    openAuth();
    expect(await screen.findByRole('button', { name: 'Zaczynam teraz!' })).toBeOnTheScreen();
    expect(screen.queryByText('Spróbuj ponownie')).toBeNull();
  });
});

test('the dots follow the slider', async () => {
  openAuth();
  const slide = await screen.findByText('Witaj w Tervanta!');
  const widths = () =>
    screen
      .getAllByTestId('slider-dot', { includeHiddenElements: true })
      .map((dot) => StyleSheet.flatten(dot.props.style).width);
  expect(widths()).toEqual([60, 6, 6, 6, 6, 6, 6, 6]);

  const pageWidth = 750; // the window of the test phone
  // Halfway between the second and third page: 1.5 * 750 = 1125. Both dots then get half of the
  // growth from 6 to 60, which is 6 + 54 / 2 = 33.
  fireEvent.scroll(slide, { nativeEvent: { contentOffset: { x: 1.5 * pageWidth, y: 0 } } });
  expect(widths()).toEqual([6, 33, 33, 6, 6, 6, 6, 6]);
});

test('the notice after a deletion leads to the contact page and to the intro', async () => {
  // The browser fails on purpose: the notice has to survive the rejection, so that its other
  // button still works.
  const openAddress = jest
    .spyOn(addresses, 'openAddress')
    .mockRejectedValue(new Error('No browser'));
  openAuth();
  await screen.findByText('Witaj w Tervanta!');
  await act(async () => redirectToDeleteInfo());
  await press('Przejdź do kontaktu');
  expect(openAddress).toHaveBeenCalledWith(expect.stringMatching(/^http.*[^/]\/kontakt$/));
  await press('Gotowe');
  expect(route()?.name).toBe('Intro');
  expect(screen.getByText('Witaj w Tervanta!')).toBeOnTheScreen();
});
