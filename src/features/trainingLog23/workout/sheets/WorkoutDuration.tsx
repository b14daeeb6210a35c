/**
 * The sheet that sets `duration`, or `dateTimeStart` through `form.start()`:
 * `<BottomSheet ref={useWorkoutForm().sheets.duration} …>`.
 */
export function WorkoutDuration() {
  return null;
}
