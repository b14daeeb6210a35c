/*
 * Checks how products are sorted into sections, how the amount left is worked out and what the
 * text to share looks like. The records come from `product`, which fills in an unbought product of
 * the aisle Owoce, so a test names just what matters to it.
 */
import type { ShoppingProduct } from '../records';
import { amountsOf, getUserProductsTitleIds, prepareListProducts, shareText } from './sections';

/**
 * Counts on through all tests, so no two products share an id.
 */
let id = 0;
const product = (title: string, more: Partial<ShoppingProduct> = {}) =>
  ({
    id: (id += 1),
    title,
    img: null,
    checked: false,
    amount: null,
    units: 'szt.',
    weight_label: null,
    category: 'Owoce',
    source: 'diet',
    ...more,
  }) as ShoppingProduct;

const titlesOf = (products: ShoppingProduct[]) =>
  prepareListProducts(products).map(({ title, data }) => [title, ...data.map((one) => one.title)]);

test('own products come first, then the aisles in Polish order, then what is bought', () => {
  // "constructor" is a name that plain objects inherit, so it trips a grouping that looks titles
  // up on one. Ł sorts before M and Ż after A, and "banan" follows "Ananas" whatever the case. An
  // own product ignores its category Zoo, and a ticked one goes to the end whatever its source.
  expect(
    titlesOf([
      product('constructor', { category: 'constructor' }),
      product('Łosoś', { category: 'Łowisko' }),
      product('Żurawina'),
      product('Banany', { checked: true }),
      product('Ananas'),
      product('Mleko', { category: 'Mrożonki' }),
      product('banan', { source: 'user', category: 'Zoo' }),
      product('Ananas', { source: 'user' }),
      product('Karty', { source: 'user', checked: true }),
    ]),
  ).toEqual([
    ['Moje produkty', 'Ananas', 'banan'],
    ['constructor', 'constructor'],
    ['Łowisko', 'Łosoś'],
    ['Mrożonki', 'Mleko'],
    ['Owoce', 'Ananas', 'Żurawina'],
    ['kupione', 'Banany', 'Karty'],
  ]);
  expect(getUserProductsTitleIds([product('Mleko')]).has('constructor')).toBe(false);
});

// Buying 5 of 3 leaves 0, not -2. In floating point 0.3 - 0.1 is 0.19999999999999998, and has to
// come out as 0.2. Amounts may be strings, and one that is no number counts as nothing bought.
test.each([
  [3, 5, { total: 3, left: 0 }],
  [0.3, 0.1, { total: 0.3, left: 0.2 }],
  [0.1 + 0.2, '0.3', { total: 0.3, left: 0 }],
  ['1.50', '0.50', { total: 1.5, left: 1 }],
  [2, 'dwa', { total: 2, left: 2 }],
  [null, null, { total: 0, left: 0 }],
])('of %s with %s bought there is left', (amount, bought_amout, amounts) => {
  expect(amountsOf(product('Ser', { amount, bought_amout }))).toEqual(amounts);
});

test('the text to share holds what is left to buy, blanks included', () => {
  // Apples: 3 less 1 bought leaves 2. The ticked pears are missing, and so is their section. The
  // candles have no amount, which leaves blanks after the title.
  const sections = prepareListProducts([
    product('Jabłka', { amount: 3, bought_amout: 1, weight_label: 'ok. 180 g' }),
    product('Gruszki', { amount: 2, checked: true }),
    product('Mleko', { source: 'user', amount: 2, units: 'l' }),
    product('Świeczki', { source: 'user' }),
  ]);
  expect(shareText(sections)).toBe(
    '**Moje produkty**\n1. Mleko - 2 l \n2. Świeczki  \n\n**Owoce**\n1. Jabłka - 2 szt. (ok. 180 g)\n\n',
  );
});
