import { useState } from 'react';
import { ignoreSecondTap } from '@/platform/secondTap';
import { useWorkoutForm } from './workoutForm';
import { WorkoutLog } from './WorkoutLog';
import { WorkoutPlan } from './WorkoutPlan';

/** A new workout begins with its plan; one that is resumed or corrected opens in the log. */
export function WorkoutContent() {
  const form = useWorkoutForm();
  const [isPlan, setIsPlan] = useState(() => {
    const { id, dateTimeStart } = form.get();
    return (id === undefined || id === null) && dateTimeStart === null;
  });
  const showLog = () => {
    ignoreSecondTap();
    setIsPlan(false);
  };
  return isPlan ? <WorkoutPlan showLog={showLog} /> : <WorkoutLog />;
}
