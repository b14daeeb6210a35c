/** The header's pill: what the stopwatch shows, and `form.sheets.stopwatch.current?.open()`. */
export function BtnStopwatch() {
  return null;
}
