import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Image as PlainImage } from 'react-native';
import { images } from '@/core/images';
import { Picture } from './Picture';

test('a picture that fails leaves the placeholder, and the next one is tried', () => {
  const picture = (uri: string) => (
    <Picture uri={uri} placeholder="meal_placeholder" label="Owsianka" style={{}} />
  );
  render(picture('https://a.example/1.jpg'));
  const shown = () => screen.UNSAFE_getByType(Image).props.source;
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toBe(images.meal_placeholder);
  screen.rerender(picture('https://a.example/2.jpg'));
  expect(shown()).toEqual({ uri: 'https://a.example/2.jpg' });
});

test('React Native itself blurs the small picture that stands in: the other image would crash', () => {
  render(<Picture uri="https://a.example/1.jpg" preview="https://a.example/s.jpg" style={{}} />);
  const blurred = screen.UNSAFE_getAllByProps({ blurRadius: 10 }).map(({ type }) => type);
  expect(blurred).toContain(PlainImage);
  expect(blurred).not.toContain(Image);
});
