/*
 * Changes the chosen day from outside the week strip, ten months back and then forward again, and
 * expects the selected day to be drawn after each jump.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { WeekCalendar } from './WeekCalendar';

test('the strip follows to a day far away, and back', async () => {
  // Taken out of the component, so that the test can change the day without a press.
  let choose: (day: string) => void;
  function Screen() {
    const [day, setDay] = useState('2027-01-01');
    choose = setDay;
    return (
      <WeekCalendar day={day} onChange={setDay} marks={{}} isOpen={false} setOpen={() => undefined}>
        {null}
      </WeekCalendar>
    );
  }
  openScreens({ Main: Screen });
  await settle(50);
  // The pattern leaves room for "dzisiaj", which the label puts between the date and "wybrany".
  for (const [day, name] of [
    ['2026-03-10', 'wtorek, 10 marca 2026, wybrany'],
    ['2027-01-01', /^piątek, 0?1 stycznia 2027.*wybrany/],
  ] as const) {
    act(() => choose(day));
    await settle(50);
    expect(screen.getByRole('button', { name })).toBeTruthy();
  }
});
