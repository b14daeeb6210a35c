/*
 * Checks that the screen of lists keeps up with changes made elsewhere, that a removal with an
 * unknown outcome gets settled, and that a lost answer doesn't lead to a second new list. The
 * tests open the screens against prepared answers, so what the service will say is set before the
 * step that asks for it. Several also count the requests, since a needless load would not be seen
 * on the screen. The removal test runs on fake timers, which `afterEach` takes back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate, goBack } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import AddScreen from '../create/AddScreen';
import { updateAllowRefreshList } from '../store';
import BrowseScreen from './BrowseScreen';

const LISTS = '/shopping/lists/simple';
/**
 * One list of three products with `checked` of them ticked, so `counted(2)` is drawn as '2/3'.
 */
const counted = (checked: number) => ({
  items: [
    { id: 1, title: 'Na grilla', from_date: null, to_date: null, color: '', total: 3, checked },
  ],
});
/**
 * Raises the mark that the screen watches, as a change on another screen would.
 */
const change = () => act(async () => void store.dispatch(updateAllowRefreshList(true)));

afterEach(() => jest.useRealTimers());

test('the lists load anew once for changes made elsewhere, also for one made while they load', async () => {
  await change(); // before the first visit: that one load is enough
  answer(LISTS, counted(0));
  openScreens({ ShoppingList24Browse: BrowseScreen, ShoppingList24Preview: null });
  await settle(20);
  expect(requestsTo(LISTS)).toHaveLength(1);

  await act(async () => navigate('ShoppingList24Preview', { id: 1 }));
  // The preview has the focus now, so the raised mark must not load anything before the return.
  await change();
  await settle(20);
  expect(requestsTo(LISTS)).toHaveLength(1);

  answer(LISTS, counted(1));
  // Held back, so that the next change falls into the second load. Were the mark lowered at the
  // end of a load instead of its start, that change would be lost and the third request would not
  // come.
  const release = holdAnswers(LISTS);
  await act(async () => goBack());
  await settle(20);
  await change(); // answered late, after the return
  answer(LISTS, counted(2));
  release();
  await settle(50);
  expect(screen.getByText('2/3')).toBeTruthy();
  expect(requestsTo(LISTS)).toHaveLength(3);
});

test('lists left open show the next day what somebody else has ticked', async () => {
  stayOn('2027-03-02');
  answer(LISTS, counted(0));
  openScreens({ ShoppingList24Browse: BrowseScreen });
  await settle(20);
  answer(LISTS, counted(3));
  await lookAgainOn('2027-03-03');
  expect(screen.getByText('3/3')).toBeTruthy();
});

test('a list of which nobody knows whether it is removed goes once the lists can be read again', async () => {
  const [grill] = counted(0).items;
  const feast = { ...grill, id: 2, title: 'Na święta' };
  answer(LISTS, { items: [grill, feast] });
  openScreens({ ShoppingList24Browse: BrowseScreen });
  await settle(20);
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const remove = async (title: string) => {
    fireEvent.press(screen.getByRole('button', { name: `Opcje listy ${title}` }));
    await wait(1000);
    fireEvent.press(screen.getByRole('menuitem', { name: 'Usuń listę' }));
    await wait(1000);
  };
  // Both the removal and the reading that could settle it fail, so nobody knows whether list 1 is
  // gone.
  loseConnection('/shopping/list/1');
  loseConnection(LISTS);
  await remove('Na grilla');
  // A refusal is an answer: list 2 stays, and its failure must not end the doubt about list 1.
  answer('/shopping/list/2', { errno: 1, error: 'Lista jest zamknięta.' });
  await remove('Na święta');
  expect(screen.getByText('Na grilla')).toBeTruthy();
  // The service now names only list 2, so one of the quiet tries in the next minute has to take
  // list 1 away.
  answer(LISTS, { items: [feast] });
  await wait(60_000);
  expect(screen.queryByText('Na grilla')).toBeNull();
  expect(screen.getByText('Na święta')).toBeTruthy();
});

test('a new list whose answer got lost opens all the same, and an older one of its name does not', async () => {
  const listOf = (id: number) => ({
    ...counted(0).items[0]!,
    id,
    title: 'Grill',
    total: 0,
  });
  answer(LISTS, { items: [listOf(1)] });
  openScreens({
    ShoppingList24Browse: BrowseScreen,
    ShoppingListAdd: AddScreen,
    ShoppingList24Preview: null,
    Chat: null,
  });
  await settle(20);
  await act(async () => navigate('ShoppingListAdd'));
  fireEvent.changeText(screen.getByLabelText(/^Nazwa listy/), 'Grill');
  // Presses twice in a row, as an impatient user would; the counts of requests below show that
  // only one goes out.
  const press = async () => {
    const button = screen.getByRole('button', { name: 'Dalej' });
    fireEvent.press(button);
    fireEvent.press(button);
    await settle(20);
  };
  loseConnection('/shopping/list');
  await press();
  expect(navigationRef.getCurrentRoute()?.name).toBe('ShoppingListAdd');
  // Both lists have the same title, but id 1 was shown before the form was sent, so only id 2 can
  // be the new one. It is found by reading the lists, and `/shopping/list` gets no second request.
  answer(LISTS, { items: [listOf(2), listOf(1)] });
  await press();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ShoppingList24Preview',
    params: { id: 2 },
  });
  expect(requestsTo('/shopping/list')).toHaveLength(1);

  // Whoever is somewhere else by the time the next one is made stays there.
  await act(async () => goBack());
  await act(async () => navigate('ShoppingListAdd'));
  answer('/shopping/list', { items: [listOf(3)] });
  // Held until the user has moved on to the chat, from where the late answer must not pull them
  // away.
  const release = holdAnswers('/shopping/list');
  await press();
  await act(async () => navigate('Chat'));
  release();
  await settle(20);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Chat');
  expect(requestsTo('/shopping/list')).toHaveLength(2);
});
