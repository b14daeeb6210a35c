import type { NumberAsSent, PlanMealIngredient } from '../records';

/** An ingredient of a dish that the user and the partner both cook. */
export type CommonIngredient = PlanMealIngredient & {
  partnerAmount: number;
  /** The partner's household measure, both where the product comes twice. */
  partnerVariant?: string;
  /** What goes into the pot for both. */
  commonAmount: number;
};

/** The service may write 12.5 as "12,5". Words such as "szczypta" weigh nothing. */
const toNumber = (amount: NumberAsSent = 0) => parseFloat(String(amount).replace(',', '.')) || 0;

/**
 * Puts the partner's amounts beside the user's own. What only the partner gets stands at the end,
 * and can't be exchanged here.
 */
export function getCommonIngredients(
  own: readonly PlanMealIngredient[] = [],
  partner: readonly PlanMealIngredient[] = [],
): CommonIngredient[] {
  const rows: CommonIngredient[] = own.map((ingredient) => ({
    ...ingredient,
    partnerAmount: 0,
    commonAmount: toNumber(ingredient.amount),
  }));

  for (const ingredient of partner) {
    let row = rows.find(({ id }) => id === ingredient.id);
    if (!row) {
      row = {
        ...ingredient,
        amount: 0,
        variant: null,
        replaced: false,
        can_be_replaced: false,
        partnerAmount: 0,
        commonAmount: 0,
      };
      rows.push(row);
    }
    const measures = [row.partnerVariant, ingredient.variant].filter(Boolean);
    row.partnerVariant = measures.join(' + ');
    row.partnerAmount += toNumber(ingredient.amount);
    row.commonAmount = toNumber(row.amount) + row.partnerAmount;
  }
  return rows;
}
