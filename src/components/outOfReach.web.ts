/** For a view that is covered or out of sight: nothing on it can be reached, by the Tab key neither. */
export const outOfReach = { 'aria-hidden': true, inert: true };
