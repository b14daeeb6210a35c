import type * as phone from './pagerStyles';

/** Otherwise a browser's keyboard reaches the pages aside and scrolls them into view. */
export const pagerStyles = {
  frame: { overflow: 'clip' },
  pageAside: { visibility: 'hidden' },
} as unknown as typeof phone.pagerStyles;
