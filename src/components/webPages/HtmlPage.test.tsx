import { act, fireEvent, render, screen } from '@testing-library/react-native';
import WebView from 'react-native-webview';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { HtmlPage } from './HtmlPage';

test('the page stays, and only its own words are heard', () => {
  const onLink = jest.fn();
  const onMessage = jest.fn();
  render(
    <HtmlPage html="<p>Rada</p>" onLink={onLink} onMessage={onMessage} onRetry={jest.fn()} />,
    {
      wrapper: DisplayModeProvider,
    },
  );
  const view = screen.UNSAFE_getAllByType(WebView).find(({ props }) => props.source)!;
  const say = (data: string, url: string) =>
    fireEvent(view, 'message', { nativeEvent: { data, url } });
  const mayLoad = (url: string, isTopFrame?: boolean) =>
    // Android doesn't name the top frame
    view.props.onShouldStartLoadWithRequest({ url, isTopFrame });

  // Pictures and films may still be on their way.
  expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
  say('page is drawn', 'about:blank');
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();

  say('pressed link: /kontakt\nhttps://sklep.example/kontakt', 'about:blank');
  say('gotowe', 'null'); // Android's name for a page without an address
  say('pressed link: https://zly.example', 'https://reklama.example');
  expect(onMessage.mock.calls).toEqual([['gotowe']]);

  expect(mayLoad('about:blank#dol')).toBe(true);
  expect(mayLoad('https://film.example', false)).toBe(true);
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
    act(() => first.props.onLoadEnd());
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    const tellOfEnd = first.props[event];
    act(() => tellOfEnd());
    expect(screen.getByLabelText('Ładowanie')).toBeOnTheScreen();
    const second = view();
    act(() => tellOfEnd()); // the old one may say so again as it goes
    expect(view().instance).toBe(second.instance);

    // Too much for the phone: it isn't tried without end.
    act(() => view().props[event]());
    act(() => view().props[event]());
    expect(view()).toBeUndefined();
    fireEvent.press(screen.getByRole('button'));
    expect(page.onRetry).toHaveBeenCalledTimes(1);
    expect(view()).toBeTruthy();
  },
);
