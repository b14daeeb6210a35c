import { createContext } from 'react';
import type { Overlay } from './overlayTurns';

/** The overlay that one stands inside of; every overlay gives itself to its content. */
export const OuterOverlay = createContext<Overlay | null>(null);
