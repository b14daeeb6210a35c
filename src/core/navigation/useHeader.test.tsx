/*
 * Presses a counter's header button three times to check that the header follows the screen's
 * state without redrawing it endlessly.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { useHeader } from './useHeader';

const drawn = jest.fn();

function CounterScreen() {
  const [count, setCount] = useState(0);
  useHeader({
    title: `Licznik ${count}`,
    // The closure holds this render's count: a header stuck with the first one would set 1 on each
    // press and never reach 3.
    headerRight: () => <HeaderBtn label="Dodaj" handlePress={() => setCount(count + 1)} />,
  });
  // Without a dependency list this runs after each committed render.
  useEffect(drawn);
  return <Text>{count}</Text>;
}

test('the header knows what the screen knows, and does not set it off again', async () => {
  openScreens({ DietPlan: CounterScreen });
  await settle();
  for (let press = 1; press <= 3; press += 1) {
    fireEvent.press(screen.getByRole('button', { name: 'Dodaj' }));
    await settle();
  }
  expect(screen.getByText('3')).toBeTruthy();
  expect(drawn.mock.calls.length).toBeLessThan(12);
});
