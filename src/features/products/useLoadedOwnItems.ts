import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { getOwnAll } from './actions/getOwnAll';

/** For every screen that lists the user's own meals and products. */
export const useLoadedOwnItems = () => useLoadedPart(({ products }) => products, getOwnAll);
