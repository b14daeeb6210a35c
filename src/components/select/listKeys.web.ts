/** The keys that browsers offer in an open select: arrows, Home and End move, space chooses. */
export const listKeys = { role: 'listbox', onKeyDown: handleKey };

function handleKey(event: KeyboardEvent) {
  const row = event.target as HTMLElement;
  const rows = [...row.parentElement!.children] as HTMLElement[];
  const goals: Record<string, HTMLElement | undefined> = {
    ArrowDown: rows[rows.indexOf(row) + 1],
    ArrowUp: rows[rows.indexOf(row) - 1],
    Home: rows[0],
    End: rows[rows.length - 1],
  };
  if (event.key === ' ') row.click();
  else if (event.key in goals) goals[event.key]?.focus();
  else return;
  event.preventDefault(); // or the list would scroll
}

/** For the row from which the keys start. */
export function focusWhenShown(row: HTMLElement | null) {
  // A moment later, or the window would take the row for the place to return the focus to.
  if (row) requestAnimationFrame(() => row.focus());
}
