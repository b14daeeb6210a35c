import { inBrackets, toNumber } from '../list/sections';
import type { ShoppingProduct } from '../records';

/** What is still to buy of a list, as a text to send. */
export const shareText = (products: readonly ShoppingProduct[]): string =>
  products
    .filter(({ checked }) => !checked)
    .map(({ title, amount, units, weight_label }, index) => {
      const amountPart = amount ? `- ${toNumber(amount)} ${units}` : '';
      return `${index + 1} - ${title} ${amountPart} ${inBrackets(weight_label)}\n`;
    })
    .reduce((text, line) => text + line, 'Do kupienia \n');
