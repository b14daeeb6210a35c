/*
 * Draws three rows of which the middle one throws, then mends that row's data and presses its
 * retry button. The rows around it have to stay on screen throughout.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashReports } from '@/platform/crashReports';
import { renderInApp } from '@/testing/renderInApp';
import { RefreshableList } from './RefreshableList';

test('a row that throws costs this row, and can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of each fault too
  const report = jest.spyOn(crashReports, 'report').mockImplementation();
  // The entry without a title makes `toUpperCase` throw; the `!` below quiets the type checker
  // alone.
  const posts: { title?: string }[] = [{ title: 'Bieg' }, {}, { title: 'Joga' }];
  renderInApp(
    <RefreshableList
      data={posts}
      renderItem={({ item }) => <Text>{item.title!.toUpperCase()}</Text>}
      keyExtractor={(_, index) => String(index)}
      refreshing={false}
      onRefresh={jest.fn()}
    />,
  );
  expect(screen.getByText('BIEG')).toBeTruthy();
  expect(screen.getByText('JOGA')).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(1);
  // Changed in place, so the list gets no new props and the retry is what draws the row again.
  posts[1]!.title = 'Spacer';
  fireEvent.press(screen.getByRole('button', { name: /Spróbuj ponownie/ }));
  expect(screen.getByText('SPACER')).toBeTruthy();
});
