/*
 * Turns the fixed rows below into the shopping state of two ready lists, with one counter giving
 * ids to products and lists alike. The clock serves only to stamp lastChange.
 */
import type { Clock } from '../../core/Clock';
import type { ShoppingList, ShoppingProduct, ShoppingState } from './ShoppingState';

/**
 * A row without the fourth value is an unchecked product.
 */
type Row = [title: string, amount: number, units: string, checked?: boolean];

const own: { title: string; color: string; rows: Row[] }[] = [
  {
    title: 'Na urodziny Zosi',
    color: '#f45051',
    rows: [
      ['Świeczki', 1, 'szt.'],
      ['Sok jabłkowy', 3, 'l'],
      ['Truskawki', 1, 'kg'],
      ['Serwetki w kropki', 2, 'szt.', true],
      ['Balony', 20, 'szt.', true],
    ],
  },
  {
    title: 'Drogeria',
    color: '#557ef4',
    rows: [
      ['Pasta do zębów', 2, 'szt.', true],
      ['Mydło w płynie', 500, 'ml', true],
    ],
  },
];

/** Two lists that somebody has made by hand. */
export function demoLists(clock: Clock): ShoppingState {
  // Products are numbered before the list that holds them: 30001 to 30005, then list 30006; 30007
  // and 30008, then list 30009.
  let lastId = 30_000;
  const lists = own.map(({ title, color, rows }): ShoppingList => {
    const products = rows.map(([name, amount, units, checked = false]): ShoppingProduct => ({
      id: (lastId += 1),
      title: name,
      img: null,
      checked,
      amount,
      bought_amout: null,
      units,
      weight_label: null,
      category: 'Własne produkty',
      source: 'user',
    }));
    return {
      id: (lastId += 1),
      title,
      color,
      type: 'normal',
      partnership: false,
      show_in_diet: false,
      from_date: null,
      to_date: null,
      products,
    };
  });
  const lastAdded = lists
    .flatMap(({ products }) => products)
    .map(({ id, title, img }) => ({ id, title, img }));
  // Read after the lists are built, lastId is 30009 here, so the next id is free.
  return { lists, lastAdded, lastId, lastChange: clock.now().toISOString() };
}
