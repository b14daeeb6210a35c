/*
 * Translates between the one status of the own things and the separate pending flag that loadPart
 * works with.
 */
import { loadPart } from '@/core/loading/loadPart';
import { getOwnAllAPI } from '../requests';
import { ActionLoadOwnAll, ActionSetStateOwn } from '../store';

/** Loads the user's own meals and products. */
export const getOwnAll = loadPart({
  // Only 'pendingLoading' counts as pending; with another status a load may start.
  part: ({ dietLog: { own } }) => ({ ...own, pending: own.status === 'pendingLoading' }),
  mark: ({ pending, ...flags }) =>
    ActionSetStateOwn({ ...flags, status: pending ? 'pendingLoading' : '' }),
  request: getOwnAllAPI,
  store: ActionLoadOwnAll,
});
