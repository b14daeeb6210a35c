/*
 * Builds the shopping state that an account begins with, which registerShoppingList then keeps and
 * changes. `firstLists` turns rows into complete products, while a 'plan' entry becomes a list of
 * the coming days' meals, with its first half ticked. Both kinds draw their ids from one counter,
 * so no list or product of an account shares an id with another, and later additions count on from
 * there.
 */
import { tryGetContext } from 'hono/context-storage';
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import type { DietPlan } from '../diet/DietPlan';
import { listOfMeals } from './dietProducts';
import type { ShoppingList, ShoppingProduct, ShoppingState } from './ShoppingState';

type Row = [title: string, amount: number, units: string, checked?: boolean];

/** A list made by hand, or the one for the next days of the diet plan. */
type DemoList = { title: string; color: string; rows: Row[] } | 'plan';

/** The latest first. */
export const demoLists: Record<'anna' | 'marek', DemoList[]> = {
  anna: [
    'plan',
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
  ],
  marek: [
    {
      title: 'Wypad w góry',
      color: '#3aab4d',
      rows: [
        ['Baton owsiany z żurawiną', 6, 'szt.'],
        ['Kabanosy', 300, 'g'],
        ['Woda niegazowana', 3, 'l'],
        ['Plastry na otarcia', 1, 'szt.', true],
      ],
    },
  ],
};

/**
 * Today is one of them, so the last day is three days ahead.
 */
const DAYS_OF_PLAN = 4;

/** An account's first lists: those that its description gives as `demoLists`. */
export function firstLists(
  account: Account,
  dietOf: (account: Account) => DietPlan,
  clock: Clock,
): ShoppingState {
  const given = account.startingState.shopping as { demoLists?: DemoList[] } | undefined;
  let lastId = 30_000;
  // Gives the number after the step: the first id is 30001.
  const nextId = () => (lastId += 1);

  const lists = (given?.demoLists ?? []).map((list): ShoppingList => {
    if (list === 'plan') return halfBought(planList(account, dietOf, clock, nextId));
    const products = list.rows.map(([name, amount, units, checked = false]): ShoppingProduct => ({
      id: nextId(),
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
    // The products have taken their ids by now, so a list of two gets 30003 when its products have
    // 30001 and 30002.
    return {
      id: nextId(),
      title: list.title,
      color: list.color,
      type: 'normal',
      partnership: false,
      show_in_diet: false,
      from_date: null,
      to_date: null,
      products,
    };
  });

  // Products of the diet plan don't count as added by hand, so lists of type 'diet' are left out.
  const lastAdded = lists
    .filter(({ type }) => type === 'normal')
    .flatMap(({ products }) => products)
    .map(({ id, title, img }) => ({ id, title, img }));
  return {
    lists,
    lastAdded,
    lastId,
    lastChange: lists.length > 0 ? clock.now().toISOString() : '',
  };
}

function planList(
  account: Account,
  dietOf: (account: Account) => DietPlan,
  clock: Clock,
  nextId: () => number,
): ShoppingList {
  // Outside a request there is no context, and the pictures' addresses still need a base.
  const address = tryGetContext()?.req.url ?? 'http://localhost';
  const [from, to] = [clock.day(), clock.day(DAYS_OF_PLAN - 1)];
  // Without a partner this side stays empty, which makes `listOfMeals` mark the list as not
  // shared. Dates are compared as text, both ends included.
  const mealsOf = (owner: Account | null) =>
    owner
      ? dietOf(owner)
          .meals(address)
          .filter(({ date }) => date >= from && date <= to)
      : [];
  const meals = { my: mealsOf(account), partner: mealsOf(account.partner) };
  return listOfMeals(meals, [from, to], address, nextId);
}

/** Somebody is on the way through the shop. */
function halfBought(list: ShoppingList): ShoppingList {
  // Of five products 2.5 is the half, so indexes 0, 1 and 2 are ticked. They stand aisle by aisle,
  // so the ticked ones come from the first aisles.
  const half = list.products.length / 2;
  const products = list.products.map((product, index) => ({ ...product, checked: index < half }));
  return { ...list, products };
}
