import { useRef, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import type { AppThunk } from '@/core/store/AppThunk';
import { useAppDispatch } from '@/core/store/useAppDispatch';

/**
 * Runs one of a view's actions at a time and names the one under way. Success shows nothing here:
 * the screen changes to the view of the new state.
 */
export function usePendingAction() {
  const dispatch = useAppDispatch();
  const isRunning = useRef(false); // two presses can come before the view is drawn as pending
  const [pending, setPending] = useState('');

  const run = async (name: string, action: () => AppThunk<Promise<void>>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setPending(name);
    const failure = await dispatch(action()).catch((reason: unknown) => reason);
    isRunning.current = false;
    setPending('');
    manageErrors(failure);
  };

  return { pending, run };
}
