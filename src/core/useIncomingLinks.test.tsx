/*
 * Follows one launch link through two screens and a remount, then sends later links. The steps
 * share a flag in the hook's module that isn't set back, so their order matters.
 */
import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settle } from '@/testing/settle';
import { settings } from './settings';
import { useIncomingLinks } from './useIncomingLinks';

test('the link that started the app counts once, later ones whenever somebody is there', async () => {
  const handled: string[] = [];
  const Reader = () => {
    useIncomingLinks(({ href }) => void handled.push(href));
    return null;
  };
  const survey = `${settings.siteOrigin}/us/1`;
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(survey);
  const listen = jest.spyOn(Linking, 'addEventListener');
  // Calls the listener that was registered last, as the system would.
  const follow = (url: string) => act(() => listen.mock.lastCall![1]({ url }));

  const first = render(
    <>
      <Reader />
      <Reader />
    </>,
  );
  await settle();
  expect(handled).toEqual([survey, survey]);
  first.unmount();

  render(<Reader />);
  await settle();
  // The first unmount has used the launch link up, so the new reader adds nothing to the two.
  expect(handled).toHaveLength(2);
  // Any site can make a link that opens the app by its own scheme.
  ['https://a.pl/us/1', 'exp+tervanta://tervanta.example/us/1'].forEach(follow);
  expect(handled).toHaveLength(2);
  follow(`${settings.siteOrigin}/kobieta`);
  expect(handled.at(-1)).toBe(`${settings.siteOrigin}/kobieta`);
});
