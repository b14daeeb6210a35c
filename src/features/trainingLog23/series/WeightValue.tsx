import { toHundredths } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { TrainingLog23Settings } from '../records';
import { tl23Settings } from '../selectors';

export const POUNDS_PER_KILOGRAM = 2.2;

/** Kilograms as the user reads them: "22.5", and in pounds "49.5". */
export const weightText = (
  kilograms: number,
  weightUnits: TrainingLog23Settings['weightUnits'],
): string =>
  String(toHundredths(weightUnits === 'lb' ? kilograms * POUNDS_PER_KILOGRAM : kilograms));

/** Kilograms in the unit of the log's settings; stands inside a text. */
export function WeightValue({ value, withUnits = false }: { value: number; withUnits?: boolean }) {
  const { weightUnits } = useAppSelector(tl23Settings);
  return `${weightText(value, weightUnits)}${withUnits ? ` ${weightUnits}` : ''}`;
}

/** The unit alone, "kg" or "lb"; stands inside a text. */
export function WeightUnits({ withBrackets = false }: { withBrackets?: boolean }) {
  const { weightUnits } = useAppSelector(tl23Settings);
  return withBrackets ? `(${weightUnits})` : weightUnits;
}
