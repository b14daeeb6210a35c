import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { getUserMacro } from './actions/getUserMacro';

/** For every screen that shows how much to eat a day. */
export const useLoadedTargets = () =>
  useLoadedPart(({ dietLog }) => dietLog.userMacro, getUserMacro, checkAuthError);
