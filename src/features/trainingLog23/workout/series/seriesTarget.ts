import type { Tl23LiveSeries } from '../../records';

/** What an exercise's form works on. */
export type SeriesTarget = {
  /** A new set, the next one that is only planned, or one that the user has picked. */
  mode: 'add' | 'fill' | 'edit';
  /** Where the set stands, or will stand. */
  index: number;
  /** What the form suggests; in kilograms. */
  suggested: Pick<Tl23LiveSeries, 'reps' | 'value' | 'type'>;
};

const isEmpty = ({ reps }: Tl23LiveSeries) =>
  reps === null || reps === undefined || Number.isNaN(Number(reps));

export function findSeriesTarget(series: Tl23LiveSeries[], editedId: string | null): SeriesTarget {
  const edited = editedId === null ? -1 : series.findIndex(({ id }) => id === editedId);
  if (edited >= 0) return { mode: 'edit', index: edited, suggested: series[edited]! };

  const empty = series.findIndex(isEmpty);
  if (empty >= 0) {
    const suggested = fillWithLastAdded(series[empty]!, series[empty - 1]);
    return { mode: 'fill', index: empty, suggested };
  }
  const { reps = null, value = null, type = 'weight' } = series.at(-1) ?? {};
  return { mode: 'add', index: series.length, suggested: { reps, value, type } };
}

/** The weight goes on from the set just done, the repetitions from the last workout. */
const fillWithLastAdded = (planned: Tl23LiveSeries, before?: Tl23LiveSeries) => ({
  value: before?.value ?? planned.historyValue ?? null,
  reps: planned.historyReps ?? before?.reps ?? null,
  type: before?.type ?? planned.historyType ?? 'weight',
});
