/*
 * Offers a button that dispatches a plan reload. Pressed while getSecondsLeft still reports a
 * lock, it greys out and shows a countdown instead. The countdown hands control back through
 * handleFinish, which enables the button again.
 */
import { useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { showAlert } from '@/platform/showAlert';
import { reloadDietPlan } from '../../actions/reloadDietPlan';
import { PillButton } from '../../planStatus/PillButton';
import { dietPlanReloadDate } from '../../selectors';
import { getSecondsLeft } from './getSecondsLeft';
import { PreventTimerFC } from './PreventTimerFC';

/** Has the plan put together anew, at most once in five minutes. */
export function BtnReloadFC() {
  const dispatch = useAppDispatch();
  const lastReload = useAppSelector(dietPlanReloadDate);
  const [reloading, setReloading] = useState(false);
  const [blocked, setBlocked] = useState(false);

  const reload = async () => {
    // The lock is checked on the press, so until then the button looks enabled. 100 seconds after
    // the last reload 200 are left: nothing is dispatched and the countdown starts there.
    if (getSecondsLeft(lastReload) > 0) return setBlocked(true);
    setReloading(true);
    try {
      await dispatch(reloadDietPlan(new Date()));
      showAlert('', 'Twoja dieta jest aktualna.');
    } catch (error) {
      manageErrors(error);
    }
    // Reached after a failed reload too, since the catch takes the error; otherwise the button
    // would stay pending.
    setReloading(false);
  };

  return (
    <>
      <PillButton
        label="Pobierz ponownie"
        icon="refresh-circle"
        color={blocked ? 'grey' : '#1266fb'}
        disabled={blocked}
        pending={reloading}
        onPress={reload}
      />
      {blocked && <PreventTimerFC date={lastReload} handleFinish={() => setBlocked(false)} />}
    </>
  );
}
