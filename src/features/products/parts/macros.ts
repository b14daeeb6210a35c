import { readDecimal } from '@/core/numbers/decimals';

/** Numbers of own products and meals, as their forms hold them and as they are sent. */

type Macros<Value> = Record<
  'macro_energy' | 'macro_fats' | 'macro_carbohydrates' | 'macro_proteins',
  Value
>;
export type MacroTexts = Macros<string>;

/** A stored number as the form writes it. */
export const asText = (value?: number): string => String(value ?? '');

export const macroTexts = (item?: Partial<Macros<number>>): MacroTexts => ({
  macro_energy: asText(item?.macro_energy),
  macro_fats: asText(item?.macro_fats),
  macro_carbohydrates: asText(item?.macro_carbohydrates),
  macro_proteins: asText(item?.macro_proteins),
});

/** Empty fields have no number. */
export const macroNumbers = (values: MacroTexts): Partial<Macros<number>> => ({
  macro_energy: readDecimal(values.macro_energy),
  macro_fats: readDecimal(values.macro_fats),
  macro_carbohydrates: readDecimal(values.macro_carbohydrates),
  macro_proteins: readDecimal(values.macro_proteins),
});
