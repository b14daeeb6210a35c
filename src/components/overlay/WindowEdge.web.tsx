import type { ReactNode } from 'react';

/** To React a window lies inside its opener, and a click in it would press the opener as well. */
export const WindowEdge = ({ children }: { children: ReactNode }) => (
  <div onClick={(event) => event.stopPropagation()} style={{ display: 'contents' }}>
    {children}
  </div>
);
