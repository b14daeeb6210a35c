/*
 * Runs the schemas of own products and meals on one changed field at a time. Every case starts
 * from values that pass, so an issue can come only from the field under test. The expected texts
 * are written out here, not imported, so a changed message fails a test.
 */
import * as v from 'valibot';
import { mealSchema, productSchema } from './rules';

const whole = {
  macro_energy: '100',
  macro_fats: '0',
  macro_carbohydrates: '0',
  macro_proteins: '0',
};
/**
 * Holds the least that passes: brand, barcode and category may be empty, and a product needs no
 * units.
 */
const schemas = {
  product: {
    schema: productSchema,
    right: { ...whole, name: 'Chleb', brand: '', gtin: '', category: '', variants: {} },
  },
  meal: { schema: mealSchema, right: { ...whole, title: 'Obiad', weight: '300' } },
};

const LONG = 'Nazwa produktu może mieć maksymalnie 64 znaki.';
const SIGNS = 'Nazwa produktu zawiera niedozwolone znaki';
const NEEDED = 'To Pole jest wymagane.';
const WRONG = 'Błędnie wypełnione pole.';
const GRAMS = 'Podaj wartość w zakresie 0-100 g';

test.each([
  ['product', 'name', '', 'Proszę podać nazwę produktu.'],
  ['product', 'name', '   ', 'Proszę podać nazwę produktu.'],
  ['product', 'name', 'Żur 100% (½ litra), z jajkiem', null],
  ['product', 'name', 'a'.repeat(64), null],
  ['product', 'name', 'a'.repeat(65), LONG],
  ['product', 'name', '𐐀'.repeat(33), LONG],
  ['product', 'name', 'Ser 1/2', SIGNS],
  ['product', 'name', 'Pycha 😀', SIGNS],
  ['product', 'name', 'Z\u0307ur', SIGNS],
  ['product', 'brand', 'a'.repeat(65), 'Nazwa marki może mieć maksymalnie 64 znaki.'],
  ['product', 'brand', 'A – B', 'Nazwa marki zawiera niedozwolone znaki'],
  ['product', 'gtin', '  ', null],
  ['product', 'gtin', '5901234123457', null],
  ['product', 'gtin', '96385074', null],
  ['product', 'gtin', '5901234123456', 'Błędny kod produktu'],
  ['product', 'gtin', '590123412345', 'Błędny kod produktu'],
  ['product', 'category', 'mięso', null],
  ['product', 'category', 'kosmetyki', 'Proszę wybrać kategorię produktu'],
  ['product', 'macro_energy', '', NEEDED],
  ['product', 'macro_energy', '0', 'Podaj wartość w zakresie 1-1000 kcal'],
  ['product', 'macro_energy', '1000', null],
  ['product', 'macro_fats', '', NEEDED],
  ['product', 'macro_fats', '12,5', null],
  ['product', 'macro_fats', '1,2,3', WRONG],
  ['product', 'macro_fats', '100,5', GRAMS],
  ['meal', 'title', 'a'.repeat(101), 'Nazwa posiłku może mieć maksymalnie 100 znaków.'],
  ['meal', 'title', 'Pół/pół', null],
  ['meal', 'weight', '', NEEDED],
  ['meal', 'weight', '1001', 'Podaj wartość w zakresie 1-1000 g'],
  ['meal', 'macro_energy', '1501', 'Podaj wartość w zakresie 1-1500 kcal'],
  ['meal', 'macro_fats', '', null],
  ['meal', 'macro_fats', '100,5', GRAMS],
] as const)('%s: %s "%s"', (kind, field, value, message) => {
  const { schema, right } = schemas[kind];
  const { issues } = v.safeParse<v.GenericSchema>(schema, { ...right, [field]: value });
  // A value may break several rules, and only the first issue is compared, so the order of the
  // checks in the schemas matters. `issues` is undefined after a success, which gives null.
  expect(issues?.[0].message ?? null).toBe(message);
});

// An empty weight passes, unlike 0, which lies below the least of 1 g.
test.each([
  ['', true],
  ['0', false],
  ['10000', true],
  ['10001', false],
])('a unit of "%s" g', (porcja, isRight) => {
  const values = { ...schemas.product.right, variants: { porcja } };
  expect(v.safeParse(productSchema, values).success).toBe(isRight);
});
