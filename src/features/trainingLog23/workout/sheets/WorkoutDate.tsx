import { DateSheet } from '@/components/dateWheel/DateSheet';
import { useWorkout, useWorkoutForm } from '../workoutForm';

/** Sets the day that the workout is logged on; its clock runs on. */
export function WorkoutDate() {
  const {
    set,
    sheets: { date: sheet },
  } = useWorkoutForm();
  const date = useWorkout((workout) => workout.date);
  return <DateSheet ref={sheet} day={date} onChange={(day) => set({ date: day })} />;
}
