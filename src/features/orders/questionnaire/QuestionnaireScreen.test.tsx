/*
 * Opens the questionnaire in a navigator with prepared answers, then plays the web view's part by
 * calling its handlers by hand. The current route tells whether the screen was left.
 */
import { act, screen } from '@testing-library/react-native';
import WebView from 'react-native-webview';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import * as addresses from '@/platform/openAddress';
import { answer } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import QuestionnaireScreen from './QuestionnaireScreen';

// A plain element name replaces the native view, so the test can find it and reach the props it
// was given.
jest.mock('react-native-webview', () => 'WebView');
const openAddress = jest.spyOn(addresses, 'openAddress').mockResolvedValue();

const currentRoute = () => navigationRef.getCurrentRoute()?.name;

// The end may be a mark on the questionnaire's own address or a page of its own.
test.each(['https://maker.example/ankieta#koniec', 'https://maker.example/koniec'])(
  'the answers stay until the page says that they are all there: %s',
  async (end) => {
    const url = 'https://maker.example/ankieta';
    // Both answers have to be ready before the screen opens: it asks for the address at once, and
    // for the profile when the end is reached.
    answer('plan/questionnaire/access', { webview_uri: url, status: 'ok' });
    answer('user/profile', { User: {} });
    openScreens({ Main: null, OrderQuestionnaire: QuestionnaireScreen });
    act(() => navigate('OrderQuestionnaire'));
    await settle(600);
    const page = screen.UNSAFE_getByType(WebView).props;

    // The terms beside a consent want a window of their own.
    const terms = 'https://maker.example/regulamin';
    page.onOpenWindow({ nativeEvent: { targetUrl: terms } });
    expect(openAddress).toHaveBeenLastCalledWith(terms);
    // An address without "koniec" is just a further step and must not close the screen.
    page.onNavigationStateChange({ url: `${url}#krok-2` });
    await settle(100);
    expect(currentRoute()).toBe('OrderQuestionnaire');

    // `void` keeps the callback from returning a promise, so `act` stays synchronous; the wait
    // after it leaves time for the profile and the move to "Main".
    act(() => void page.onNavigationStateChange({ url: end }));
    await settle(600);
    expect(currentRoute()).toBe('Main');
  },
);
