/*
 * Checks how answers of the service are turned into whole records. Each test sets the answer for
 * one address, calls the request function that asks there, and compares what it resolves to, so
 * the tidying between the two runs as it does in the app.
 */
import { answer } from '@/testing/answerRequests';
import { selectedAmount } from './product';
import { getOwnAllAPI, searchProductsAPI, searchProductsCodeAPI } from './requests';

// These stand for "no product" because none of them has an `id`, and all must come out as null.
test.each([null, undefined, {}, [], ''])(
  'a barcode answered with %j is unknown',
  async (Product) => {
    answer('/diet/diary/5901234123457', { Product });
    expect(await searchProductsCodeAPI('5901234123457')).toEqual({ Product: null });
  },
);

const GRAMS = { id: 0, value: 1, label: 'g' };
const SLICE = { id: 3, value: 30, label: 'kromka' };

// Each row gives the fields added to a bare product, the fields expected in the result, and the
// amount text. In the second, '2.50'-like texts become numbers, the unit without a weight is
// dropped, and unit '3' with '2.00' reads as "2 × kromka".
test.each([
  ['nothing but its name', {}, { per_gram: { calories: 0, fats: 0 }, variants: [GRAMS] }, ''],
  [
    'figures as texts',
    {
      per_gram: { calories: '2.5', fats: '' },
      variants: [GRAMS, { ...SLICE, value: '30' }, { id: 4, label: 'bez wagi' }],
      selected_variant_id: '3',
      selected_variant_value: '2.00',
    },
    { per_gram: { calories: 2.5, fats: 0 }, variants: [GRAMS, SLICE] },
    '2 × kromka',
  ],
])('a product with %s can be chosen', async (_, holes, whole, amount) => {
  const bread = { id: 7, type: 'product', value: 'Chleb' };
  answer('/diet/diary/autocomplete', { suggestions: [null, { id: 8 }, { ...bread, ...holes }] });
  const found = await searchProductsAPI('chleb');
  // `toMatchObject` compares the length of a list too, so this also proves that null and the
  // suggestion with nothing but an id were left out.
  expect(found).toMatchObject([{ ...bread, ...whole }]);
  expect(selectedAmount(found[0]!)).toBe(amount);
});

// A meal's missing energy becomes 0, yet its empty fats stay undefined. The meal without an id
// goes, as does the unit without a weight, and `formatted: []` counts as no product.
test('own items keep what is unknown unknown, or a save would make it 0', async () => {
  const product = { id: 2, title: 'Ser', macro_fats: '12.5', variants: [{ name: 'plaster' }] };
  answer('/user/meals-and-products', {
    meals: [{ title: 'bez numeru' }, { id: 1, title: 'Zupa', weight: '300', macro_fats: '' }],
    products: [product, { id: 3, variants: {}, formatted: [] }],
  });
  const unknown = { macro_proteins: undefined, formatted: undefined };
  expect(await getOwnAllAPI()).toMatchObject({
    meals: [{ id: 1, weight: 300, macro_energy: 0, macro_fats: undefined }],
    products: [
      { title: 'Ser', macro_fats: 12.5, variants: [], ...unknown },
      { title: '', variants: [], ...unknown },
    ],
  });
});
