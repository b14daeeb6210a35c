import { withoutCrumbs } from '@/core/numbers/decimals';
import type { RecordId } from '@/core/RecordId';
import type { Amount, ShoppingProduct } from '../records';

export type ShoppingListSection = { title: string; data: ShoppingProduct[] };

export const OWN_PRODUCTS = 'Moje produkty';
export const BOUGHT = 'kupione';
const WITHOUT_CATEGORY = 'Pozostałe';

const { compare } = new Intl.Collator('pl');

/** Own products first, what is bought last, the aisles between them by name. */
function compareSections([one]: [string, unknown], [other]: [string, unknown]): number {
  const place = (title: string) => (title === OWN_PRODUCTS ? 0 : title === BOUGHT ? 2 : 1);
  return place(one) - place(other) || compare(one, other);
}

const isTicked = ({ checked }: ShoppingProduct) => checked === true;

const aisleOf = ({ source, category }: ShoppingProduct) =>
  source === 'user' ? OWN_PRODUCTS : category || WITHOUT_CATEGORY;

/** The products as one walks through the shop; `isBought` tells which stand at the end. */
export function prepareListProducts(
  products: readonly ShoppingProduct[],
  isBought: (product: ShoppingProduct) => boolean = isTicked,
): ShoppingListSection[] {
  const sections = new Map<string, ShoppingProduct[]>();
  for (const product of products) {
    const title = isBought(product) ? BOUGHT : aisleOf(product);
    sections.set(title, [...(sections.get(title) ?? []), product]);
  }
  return [...sections].sort(compareSections).map(([title, data]) => ({
    title,
    data: data.sort((one, other) => compare(one.title.toLowerCase(), other.title.toLowerCase())),
  }));
}

/** The user's own products by title: a found one may be on the list already. */
export const getUserProductsTitleIds = (
  products: readonly ShoppingProduct[],
): ReadonlyMap<string, RecordId> =>
  new Map(products.filter(({ source }) => source === 'user').map(({ title, id }) => [title, id]));

export const toNumber = (amount?: Amount | null): number => {
  const value = Number(amount ?? 0);
  return Number.isFinite(value) ? withoutCrumbs(value) : 0;
};

/** All there is to buy of a product, and what is left of it. */
export function amountsOf({ amount, bought_amout }: ShoppingProduct) {
  const total = toNumber(amount);
  return { total, left: Math.max(0, withoutCrumbs(total - toNumber(bought_amout))) };
}

export const inBrackets = (text?: string | null) =>
  text === null || text === undefined ? '' : `(${text})`;

/** What is still to buy, as a text to send to whoever goes shopping. */
export const shareText = (sections: readonly ShoppingListSection[]): string =>
  sections
    .filter(({ title }) => title !== BOUGHT)
    .map(({ title, data }) => {
      const lines = data.map((product, index) => {
        const hasAmount = product.amount !== 0 && Boolean(product.amount);
        const amount = hasAmount ? `- ${amountsOf(product).left} ${product.units}` : '';
        return `${index + 1}. ${product.title} ${amount} ${inBrackets(product.weight_label)}\n`;
      });
      return `**${title}**\n${lines.join('')}\n`;
    })
    .join('');
