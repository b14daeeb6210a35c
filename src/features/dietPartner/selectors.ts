/*
 * Picks the `dietPartner` slice; calling `getDietPartnerState()` returns that selector, not the
 * state itself.
 */
import type { RootState } from '@/core/store/rootReducer';

export const dietPartnerState = ({ dietPartner }: RootState) => dietPartner;
export const getDietPartnerState = () => dietPartnerState;
