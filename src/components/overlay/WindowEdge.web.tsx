import { UIManager } from 'react-native';
import type * as phone from './WindowEdge';

/**
 * To React a window lies inside its opener, and a click in it would press the opener as well. The kit's
 * window hears the Escape key by itself.
 */
export const WindowEdge: typeof phone.WindowEdge = ({ children }) => (
  <div onClick={(event) => event.stopPropagation()} style={{ display: 'contents' }}>
    {children}
  </div>
);

/**
 * A window that goes gives the focus back to its opener. The screen must not scroll there: it may be
 * on its way to what was chosen in the window.
 */
const manager = UIManager as unknown as { focus: (element: HTMLElement) => void };
const focusAnything = manager.focus;
manager.focus = (element) => {
  element.focus({ preventScroll: true });
  if (document.activeElement !== element) focusAnything(element);
};
