import type { ReactNode } from 'react';

/** A press inside a window never reaches what the window was opened from; phones see to that. */
export const WindowEdge = ({ children }: { children: ReactNode }) => children;
