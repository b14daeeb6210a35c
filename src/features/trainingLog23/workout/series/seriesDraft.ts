import * as v from 'valibot';
import { readDecimal, toHundredths } from '@/core/numbers/decimals';
import type { Tl23LiveSeries, Tl23SeriesType, TrainingLog23Settings } from '../../records';
import { POUNDS_PER_KILOGRAM, weightText } from '../../series/WeightValue';

/** What stands in the fields of a set's form: the weight in the user's unit, as typed. */
export type SeriesDraft = { reps: string; value: string; type: Tl23SeriesType };

type Entered = Pick<Tl23LiveSeries, 'reps' | 'value' | 'type'>;
type Units = TrainingLog23Settings['weightUnits'];

const toText = (value: number | null | undefined) => String(value ?? '');

export const toDraft = ({ reps, value, type }: Entered, units: Units): SeriesDraft => ({
  reps: type === 'time' ? '1' : toText(reps),
  value:
    type === 'weight' && value !== null
      ? weightText(value, units)
      : toText(type === 'none' ? null : value),
  type,
});

const WHOLE_REPS = 'Liczba powótrzeń musi być całkowita';

const reps = v.pipe(
  v.string(),
  v.nonEmpty('Liczba powtórzeń wymagana'),
  v.transform((text) => readDecimal(text) ?? NaN),
  v.number(WHOLE_REPS),
  v.minValue(1, 'Wymagane minimum 1 powtórzenie'),
  v.integer(WHOLE_REPS),
);
const value = v.pipe(
  v.string(),
  v.nonEmpty('To Pole jest wymagane.'),
  v.transform((text) => readDecimal(text) ?? NaN),
  v.number('Błędnie wypełnione pole.'),
  v.minValue(0, 'Wartość musi być większa lub równa 0'),
);

/** Reads the fields of a set's form; only a weight may have decimals. */
export const addSeriesSchema = v.variant('type', [
  v.object({ reps, value, type: v.literal('weight') }),
  v.object({
    reps,
    value: v.pipe(value, v.integer('Liczba sekund musi być całkowita')),
    type: v.literal('time'),
  }),
  v.object({
    reps,
    value: v.pipe(
      v.any(),
      v.transform(() => null),
    ),
    type: v.literal('none'),
  }),
]);

export type SeriesErrors = { reps?: string; value?: string };

/** The set with its weight in kilograms, or what is wrong with each field. */
export function readDraft(
  draft: SeriesDraft,
  suggested: Entered,
  units: Units,
): { series: Entered; errors?: undefined } | { series?: undefined; errors: SeriesErrors } {
  const { success, output, issues } = v.safeParse(addSeriesSchema, draft);
  if (!success) {
    const { nested = {} } = v.flatten<typeof addSeriesSchema>(issues);
    return { errors: { reps: nested.reps?.[0], value: nested.value?.[0] } };
  }
  if (output.type !== 'weight') return { series: output };
  // Kilograms that were only shown in pounds stay exactly what they were.
  const isUntouched =
    suggested.type === 'weight' && draft.value === toDraft(suggested, units).value;
  if (isUntouched) return { series: { ...output, value: suggested.value } };
  return {
    series: {
      ...output,
      value: units === 'lb' ? output.value / POUNDS_PER_KILOGRAM : output.value,
    },
  };
}

/** What the button of a field makes of its text; undefined when the press is refused. */
export function stepText(
  text: string,
  direction: 'down' | 'up',
  step: number,
  maxLength: number,
): string | undefined {
  const number = readDecimal(text) ?? NaN;
  if (Number.isNaN(number)) return '1';
  if (direction === 'down') return String(number > 1 ? toHundredths(number - step) : 0);
  const stepped = String(toHundredths(number + step));
  return stepped.length > maxLength + 1 ? undefined : stepped;
}
