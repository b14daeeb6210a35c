/*
 * Opens the screen through the navigation helper and plays the part of the web view itself,
 * calling the props it was given and checking what they return. One test follows a page from its
 * first redirect to the links that must leave the app, the other covers a failed load, the retry
 * and an empty address.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import WebView from 'react-native-webview';
import * as addresses from '@/platform/openAddress';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import StaticWebviewScreen from './StaticWebviewScreen';

// A plain string becomes the element type, so page() can find it and read its props without native
// code.
jest.mock('react-native-webview', () => 'WebView');
const openAddress = jest.spyOn(addresses, 'openAddress').mockResolvedValue();

const TERMS = 'https://tervanta.example/regulamin';

const open = (params: object) => openScreens({ StaticWebviewModal: StaticWebviewScreen }, params);

const page = () => screen.UNSAFE_queryByType(WebView);
/**
 * Asks as the web view does before it follows an address in the main frame; true lets it load
 * there.
 */
const mayGo = (url: string) =>
  page()?.props.onShouldStartLoadWithRequest({ url, isTopFrame: true }) as boolean;

test('redirects load the page, its links open outside the app', async () => {
  answer('/user/event');
  open({ title: 'Regulamin', url: TERMS, eventName: 'terms' });
  await act(async () => undefined);
  expect(screen.getByLabelText('Zamknij, Regulamin')).toBeOnTheScreen();
  expect(requestsTo('/user/event')).toHaveLength(1);

  expect(mayGo(`${TERMS}/pl`)).toBe(true);
  page()?.props.onNavigationStateChange({ url: `${TERMS}/pl` });
  page()?.props.onLoad();
  // With `/pl` loaded, a jump to `#konto` within it stays inside, while `/kontakt` on the same
  // host goes out.
  expect(mayGo(`${TERMS}/pl#konto`)).toBe(true);
  expect(openAddress).not.toHaveBeenCalled();
  expect(mayGo('mailto:kontakt@tervanta.example')).toBe(false);
  expect(mayGo('https://tervanta.example/kontakt')).toBe(false);
  expect(openAddress.mock.calls.flat()).toEqual([
    'mailto:kontakt@tervanta.example',
    'https://tervanta.example/kontakt',
  ]);
});

test('a page that does not load can be loaded again; without an address there is none', () => {
  open({ url: TERMS });
  act(() => void page()?.props.onError());
  expect(page()).toBeNull();
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  expect(page()?.props.source).toEqual({ uri: TERMS });
  screen.unmount();

  open({ url: '' });
  expect(screen.getByLabelText('Zamknij, Strona')).toBeOnTheScreen();
  expect(page()).toBeNull();
});
