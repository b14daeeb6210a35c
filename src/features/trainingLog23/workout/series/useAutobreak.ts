import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store/rootReducer';
import { getBreakDurationByReps } from '../../seriesTables';
import { startCountdown } from '../clock/startCountdown';
import { useWorkoutForm } from '../workoutForm';

const SHEET_DELAY_MS = 300;

/** Lets the rest begin after a set, if the user wants it to begin by itself. */
export function useAutobreak() {
  const form = useWorkoutForm();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const openSheet = () => {
    // Not over a screen that was opened meanwhile.
    if (navigation.isFocused()) form.sheets.stopwatch.current?.open();
  };
  return {
    startBreak(reps: number | string | null | undefined, opensSheet = false): void {
      const count = parseInt(String(reps), 10);
      if (!store.getState().trainingLog23.settings.autoBreak || !(count > 0)) return;
      startCountdown(form, getBreakDurationByReps(count).seconds);
      if (opensSheet) setTimeout(openSheet, SHEET_DELAY_MS);
    },
  };
}
