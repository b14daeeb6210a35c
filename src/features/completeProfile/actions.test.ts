/*
 * Checks the wizard's actions against the app's store, without any screen. Each test starts from
 * three open steps, dispatches actions and reads the outcome from the state, the requests sent and
 * the mocked redirect.
 */
import { manageErrors } from '@/core/errors/manageErrors';
import { redirectToMain } from '@/core/navigation/redirects';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { changeStepIndex, goBack, goForward, initMultiStepForm, setAnswear } from './actions';

// Automatic mocks do nothing but record calls, so failures and the way out into the app can be
// asserted.
jest.mock('@/core/errors/manageErrors');
jest.mock('@/core/navigation/redirects');

const PATH = '/user/profile/questionnaire';
const wizard = () => store.getState().completeProfile;
/** The step shown and the arrows beside it. */
const view = () => {
  // For example, "<1" is the second step with a way back but none forward, and "0>" the first step
  // after it was answered.
  const { index, canBack, canForward } = wizard();
  return `${canBack ? '<' : ''}${index}${canForward ? '>' : ''}`;
};

beforeEach(() => {
  jest.clearAllMocks();
  answer(PATH, { User: { personal: {}, profile: {}, studio: {} } });
  // The store is shared by the tests, so this resets the wizard. With steps given, the state is
  // set before the thunk first returns, so nothing needs awaiting.
  void store.dispatch(initMultiStepForm(['userWeight', 'userHeight', 'userGoal']));
});

test('answers lead on, arrows show on answered steps, the last answer completes the profile', async () => {
  expect(wizard().routes).toEqual([
    { key: 'userWeight' },
    { key: 'userHeight' },
    { key: 'userGoal' },
  ]);
  // An index equal to the current one is ignored; otherwise 0 <= lastIndex would show the forward
  // arrow on a step nobody has answered.
  store.dispatch(changeStepIndex(0)); // the pager reports its first page
  expect(view()).toBe('0');
  await store.dispatch(setAnswear('weight', 'userWeight', '60'));
  expect(view()).toBe('<1');
  store.dispatch(goBack());
  expect(view()).toBe('0>');
  store.dispatch(goBack());
  expect(view()).toBe('0>');
  store.dispatch(goForward());
  await store.dispatch(setAnswear('height', 'userHeight', '170'));
  expect(view()).toBe('<2');
  expect(redirectToMain).not.toHaveBeenCalled();
  await store.dispatch(setAnswear('goal', 'userGoal', 'lose_weight'));
  expect(redirectToMain).toHaveBeenCalledTimes(1);
  expect(requestsTo(PATH).map(({ data }) => data)).toEqual([
    { weight: '60' },
    { height: '170' },
    { goal: 'lose_weight', complete: 1 },
  ]);
});

test('quick taps while an answer is under way skip no step', async () => {
  const release = holdAnswers(PATH);
  const first = store.dispatch(setAnswear('weight', 'userWeight', '60'));
  // The status is already "sending", so this answer is dropped, as is the forward step below.
  const second = store.dispatch(setAnswear('weight', 'userWeight', '61'));
  store.dispatch(goForward());
  release();
  await Promise.all([first, second]);
  // By now the index is 1 while userWeight is at position 0, so nothing is sent and the count
  // stays at one.
  await store.dispatch(setAnswear('weight', 'userWeight', '62')); // as its page slides away
  expect(view()).toBe('<1');
  expect(requestsTo(PATH)).toHaveLength(1);
});

test('a failed answer keeps the step, and can be sent again', async () => {
  loseConnection(PATH);
  // The failure reaches the caller, but the status is cleared first, which is what lets the second
  // try through.
  await expect(store.dispatch(setAnswear('weight', 'userWeight', '60'))).rejects.toBeTruthy();
  expect(view()).toBe('0');
  answer(PATH, { User: { personal: {}, profile: {}, studio: {} } });
  await store.dispatch(setAnswear('weight', 'userWeight', '60'));
  expect(view()).toBe('<1');
});

test('without open steps the profile is marked complete; a failure shows and leaves another try', async () => {
  answer(PATH, { errno: 5 });
  // Not awaited yet, so that the "sending" state can be seen before the answer arrives.
  const start = store.dispatch(initMultiStepForm([]));
  expect(wizard()).toMatchObject({ fields: [], routes: [], status: 'sending' });
  await start;
  expect(manageErrors).toHaveBeenCalledWith({ errno: 5 });
  expect(wizard().status).toBe('failed');
  expect(redirectToMain).not.toHaveBeenCalled();

  answer(PATH, { User: { personal: {}, profile: { user_complete: 1 }, studio: {} } });
  await store.dispatch(initMultiStepForm([]));
  // Both the failed try and the repeated one send just the mark, and the redirect follows the
  // second alone.
  expect(requestsTo(PATH).map(({ data }) => data)).toEqual([{ complete: 1 }, { complete: 1 }]);
  expect(redirectToMain).toHaveBeenCalledTimes(1);
});
