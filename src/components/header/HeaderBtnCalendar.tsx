/*
 * A header icon button with a calendar, whose action the screen supplies.
 */
import { HeaderIconBtn } from './HeaderIconBtn';

export function HeaderBtnCalendar({ handlePress }: { handlePress: () => unknown }) {
  return <HeaderIconBtn icon="calendar-outline" label="Kalendarz" handlePress={handlePress} />;
}
