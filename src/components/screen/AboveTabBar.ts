import { createContext } from 'react';

/** Whether a main tab's bar stands below the screen, in the lower safe area. */
export const AboveTabBar = createContext(false);
