/** The fields of a reminder that a time of day goes into: those of its beginning or of its end. */
export const timeFieldsByType = (hours: number, minutes: number, type: string) => {
  if (type === 'from') return { hours_from: hours, minutes_from: minutes };
  if (type === 'to') return { hours_to: hours, minutes_to: minutes };
  return { hours, minutes };
};
