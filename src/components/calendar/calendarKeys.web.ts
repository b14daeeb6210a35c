/** Arrows move by a day or a week, so that the Tab key needs to stop at one day only. */
export const calendarKeys = { onKeyDown: handleKey };

export const tabStop = (isStop: boolean) => ({ tabIndex: isStop ? 0 : -1 }) as const;

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

function handleKey(event: KeyboardEvent & { currentTarget: HTMLElement }) {
  const step = STEPS[event.key];
  if (!step) return;
  // The months in sight and around stand in the page day by day.
  const days = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=button]')];
  days[days.indexOf(event.target as HTMLElement) + step]?.focus();
  event.preventDefault(); // or the list would scroll by itself
}
