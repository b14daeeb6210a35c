export function WorkoutContent() {
  return null;
}
