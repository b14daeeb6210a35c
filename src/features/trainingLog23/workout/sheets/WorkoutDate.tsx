/** The sheet that sets the workout's `date`: `<BottomSheet ref={useWorkoutForm().sheets.date} …>`. */
export function WorkoutDate() {
  return null;
}
