import { act, fireEvent, render, screen } from '@testing-library/react-native';
import WebView from 'react-native-webview';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { HtmlPage } from './HtmlPage';

type Listener = (event: object) => void;

/** Runs the app's script as a page would, and gives what it listens to. */
function runInPage(script: string, say: (text: string) => void): Record<string, Listener> {
  const listeners: Record<string, Listener> = {};
  const page = {
    window: { ReactNativeWebView: { postMessage: say } },
    document: { baseURI: 'https://sklep.example/' },
    addEventListener: (name: string, listener: Listener) => void (listeners[name] ??= listener),
  };
  new Function(...Object.keys(page), script)(...Object.values(page));
  return listeners;
}

test('the page stays, and only its own links are heard', () => {
  const onLink = jest.fn();
  render(<HtmlPage html="<p>Rada</p>" onLink={onLink} onRetry={jest.fn()} />, {
    wrapper: DisplayModeProvider,
  });
  const view = screen.UNSAFE_getAllByType(WebView).find(({ props }) => props.source)!;
  // On both phones a frame without an address gives the same one as the page.
  const say = (data: string) =>
    fireEvent(view, 'message', { nativeEvent: { data, url: 'about:blank' } });
  const mayLoad = (url: string, isTopFrame?: boolean) =>
    // Android doesn't name the top frame
    view.props.onShouldStartLoadWithRequest({ url, isTopFrame });
  const page = runInPage(view.props.injectedJavaScript, say);

  // Pictures and films may still be on their way.
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  page.DOMContentLoaded!({});
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();

  say('pressed link: tel:700123123');
  const link = { getAttribute: () => '/kontakt', href: 'https://sklep.example/kontakt' };
  page.click!({ target: { closest: () => link }, preventDefault: jest.fn() });

  expect(mayLoad('about:blank#dol')).toBe(true);
  expect(mayLoad('https://film.example', false)).toBe(true);
  expect(mayLoad('sms:7001', false)).toBe(false);
  expect(mayLoad('sms:7001')).toBe(false);
  expect(mayLoad('https://sklep.example')).toBe(false);
  expect(onLink.mock.calls).toEqual([
    ['/kontakt', 'https://sklep.example/kontakt'],
    ['https://sklep.example'],
  ]);
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a page whose process the phone has ended is drawn anew: %s',
  (event) => {
    const page = { html: '<p>Rada</p>', onLink: jest.fn(), onRetry: jest.fn() };
    render(<HtmlPage {...page} />, { wrapper: DisplayModeProvider });
    const view = () => screen.UNSAFE_getAllByType(WebView).find(({ props }) => props.source)!;
    const first = view();
    act(() => void first.props.onLoadEnd());
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    const tellOfEnd = first.props[event];
    act(() => void tellOfEnd());
    expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
    const second = view();
    act(() => void tellOfEnd()); // the old one may say so again as it goes
    expect(view().instance).toBe(second.instance);

    // Too much for the phone: it isn't tried without end.
    act(() => void view().props[event]());
    act(() => void view().props[event]());
    expect(view()).toBeUndefined();
    fireEvent.press(screen.getByRole('button'));
    expect(page.onRetry).toHaveBeenCalledTimes(1);
    expect(view()).toBeTruthy();
  },
);
