/** The present moment, rounded to 5 minutes as a whole: a late Sunday evening becomes Monday. */
export function nextTrainingTime(now: Date) {
  const rounded = new Date(now);
  rounded.setMinutes(Math.round(now.getMinutes() / 5) * 5);
  return {
    day_of_week: rounded.getDay() || 7,
    hours_from: rounded.getHours(),
    minutes_from: rounded.getMinutes(),
  };
}
