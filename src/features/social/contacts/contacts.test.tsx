/*
 * Drives the contacts screen through one long story: consent, a second visit, a follow during a
 * refresh, a permission taken back and the sign-out. The device's contacts and permissions are
 * mocks and the service's answers are set by hand, while the screen, its hook and the key-value
 * store work together. The steps depend on their order, since each visit starts from the consent
 * that the one before has stored.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Contact } from 'expo-contacts';
import { RefreshControl } from 'react-native';
import { check, request } from 'react-native-permissions';
import { store } from '@/core/store/store';
import { clearAllData } from '@/features/account/actions/clearAllData';
import { keyValueStore } from '@/platform/keyValueStore';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import ContactsScreen from './ContactsScreen';

/**
 * Replaced so that no alert opens and the title can be read from its last call.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const open = () => openScreens({ SocialContacts: ContactsScreen });

test('the contacts are read once the user agrees, and by themselves until the sign-out', async () => {
  // Only "denied" makes the hook go on to request; other states are taken as the answer.
  jest.mocked(check).mockResolvedValue('denied');
  jest.mocked(request).mockResolvedValue('limited'); // an iPhone's user has chosen some
  const ola = { id: '7', fullName: 'Ola', phones: [{ number: '500 100 200' }] };
  jest.mocked(Contact.getAllDetails).mockResolvedValue([ola] as never);
  const profile = { public_key: 'ola', login: 'ola-biega', name: 'Ola Maj' };
  // The reference is the number 7 while the contact's id is the text "7"; the two meet because the
  // list turns references into text.
  answer('social/search/phones', { result: [{ reference: 7, my_buddy: false, profile }] });

  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Zezwól na dostęp' }));
  expect(await screen.findByText('Ola Maj')).toBeOnTheScreen();
  expect(requestsTo('social/search/phones')[0]?.data).toEqual({
    phones: [{ id: '7', number: '500 100 200' }],
  });
  // No button is pressed on this second visit: the stored consent alone starts the load.
  screen.unmount();
  open();
  expect(await screen.findByText('Ola Maj')).toBeOnTheScreen();

  // Followed while the list is read again, which may not know it yet
  const release = holdAnswers('social/search/phones');
  act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await settle();
  // This raises the hook's count of changes, so the held answer counts as out of date and the
  // search is made again.
  answer('social/profile/buddy/ola/toggle', { my_buddy: true });
  fireEvent.press(screen.getByRole('button', { name: 'Obserwuj' }));
  await screen.findByRole('button', { name: 'Obserwujesz' });
  answer('social/search/phones', { result: [{ reference: 7, my_buddy: true, profile }] });
  release();
  await settle();
  expect(screen.getByRole('button', { name: 'Obserwujesz' })).toBeOnTheScreen();

  // Taken back in the system's settings: it says so, and the panel is there to try again.
  screen.unmount();
  jest.mocked(check).mockResolvedValue('blocked');
  open();
  expect(await screen.findByRole('button', { name: 'Zezwól na dostęp' })).toBeOnTheScreen();
  expect(showAlert.mock.lastCall?.[0]).toBe('Brak uprawnień');

  // The refused visit ended before it could rewrite the consent, so the key is still stored here
  // and the null below is due to the sign-out.
  await act(() => store.dispatch(clearAllData()));
  await waitFor(async () => expect(await keyValueStore.getText('@socialContacts')).toBeNull());
});
