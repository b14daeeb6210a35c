import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settle } from '@/testing/settle';
import { useIncomingLinks } from './useIncomingLinks';

test('the link that started the app counts once, later ones whenever somebody is there', async () => {
  const handled: string[] = [];
  const Reader = () => {
    useIncomingLinks((address) => void handled.push(address));
    return null;
  };
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('https://a.pl/us/1');
  const listen = jest.spyOn(Linking, 'addEventListener');
  const follow = (url: string) => act(() => listen.mock.lastCall![1]({ url }));

  const first = render(
    <>
      <Reader />
      <Reader />
    </>,
  );
  await settle();
  expect(handled).toEqual(['https://a.pl/us/1', 'https://a.pl/us/1']);
  first.unmount();

  render(<Reader />);
  await settle();
  expect(handled).toHaveLength(2);
  follow('https://a.pl/kobieta');
  expect(handled.at(-1)).toBe('https://a.pl/kobieta');
});
