/** The stopwatch's sheet: `<BottomSheet ref={useWorkoutForm().sheets.stopwatch} …>`. */
export function WorkoutStopwatch() {
  return null;
}
