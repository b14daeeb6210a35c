/*
 * Renders the finished-workout card twice with different props, to check that the praise survives
 * a redraw, that missing figures fall back to zeros and that the tracking value is encoded in the
 * QR link.
 */
import { screen } from '@testing-library/react-native';
import { QrCode } from '@/components/QrCode';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { renderInApp } from '@/testing/renderInApp';
import { WorkoutDone } from './WorkoutDone';

test('a card keeps its praise when it is drawn again, and its link names who shares it', () => {
  store.dispatch(setAuthState({ partnerTrackingCookie: 'ania & marek' }));
  let number = 0;
  // Successive calls give 0, 1/7, 2/7 and so on. A praise drawn anew on the second render would
  // therefore move on from index 0, "Wspaniale!".
  jest.spyOn(Math, 'random').mockImplementation(() => (number++ % 7) / 7);
  const card = (duration?: string) => <WorkoutDone close={() => undefined} duration={duration} />;
  const { rerender } = renderInApp(card());
  expect(screen.getByText('0/0')).toBeTruthy();
  expect(screen.getByText('00:00:00')).toBeTruthy();
  expect(screen.UNSAFE_getByType(QrCode).props.text).toMatch(/[^/]\?poleca=ania%20%26%20marek$/);

  rerender(card('00:45:00'));
  expect(screen.getByText('00:45:00')).toBeTruthy();
  expect(screen.getByText('Wspaniale!')).toBeTruthy();
});
