import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import type { UserMacroAnswer } from '../records';
import { getUserMacroAPI } from '../requests';
import { loadUserMacro, setStateUserMacro } from '../store';
import { calculateUserMacro } from './calculateUserMacro';

const store =
  (answer: UserMacroAnswer): AppThunk =>
  (dispatch) => {
    dispatch(loadUserMacro(answer));
    if (answer.items.length === 0) dispatch(calculateUserMacro()).catch(() => undefined);
  };

/** Loads the daily intake targets; the service works them out when it has none yet. */
export const getUserMacro = loadPart({
  part: ({ dietLog }) => dietLog.userMacro,
  mark: setStateUserMacro,
  request: getUserMacroAPI,
  store,
});
