import type * as phone from './chosenState';

const names: Record<string, string> = { button: 'aria-pressed', menuitem: 'aria-current' };

/** A browser knows only tabs and options as "selected". */
export const chosenState: typeof phone.chosenState = (isChosen, role) => ({
  [names[role] ?? 'aria-selected']: isChosen,
});
