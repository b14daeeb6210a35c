/*
 * Serves an account's shopping lists over HTTP and keeps their state, which starts from
 * `firstLists`. A handler reads and checks the body first, then finds the list and product,
 * changes the stored objects in place and answers through `changed`, which stamps the time of the
 * change. Reading goes through `answer` alone and leaves that stamp as it was. The same helpers
 * are handed to `addFromDiet`, so that lists made from meals share the state, the ids and the
 * stamp.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { DietPlan } from '../diet/DietPlan';
import type { DietState } from '../diet/DietState';
import { typedNumber } from '../products/fields';
import { addFromDiet } from './addFromDiet';
import { firstLists } from './demoLists';
import type { ShoppingList, ShoppingProduct, ShoppingState } from './ShoppingState';

/**
 * Trimming comes before the checks, so a title of spaces counts as empty and spaces around it
 * don't count towards the 24.
 */
const Creation = v.object({
  title: v.pipe(
    v.string(),
    v.trim(),
    v.nonEmpty('Podaj nazwę listy.'),
    v.maxLength(24, 'Nazwa może mieć najwyżej 24 znaki.'),
  ),
  color: v.optional(v.pipe(v.string(), v.hexColor()), '#000000'),
});

/**
 * null, a missing value and an empty field pass as they are; anything else must be a number from 0
 * up.
 */
const amount = v.nullish(
  v.union([v.literal(''), v.pipe(typedNumber, v.minValue(0, 'Błędnie wypełnione pole.'))]),
);

/**
 * Serves both for adding and for editing, so each field may be missing. `addProduct` asks for the
 * title itself.
 */
const Change = v.object({
  title: v.optional(v.pipe(v.string(), v.trim(), v.nonEmpty('Podaj nazwę produktu.'))),
  img: v.nullish(v.string()),
  checked: v.optional(v.boolean()),
  amount,
  bought_amout: amount,
  units: v.optional(v.picklist(['szt.', 'kg', 'g', 'l', 'ml'])),
});

const LAST_ADDED = 20;
const OWN_AISLE = 'Własne produkty';

/**
 * Keeps null, false and '' but drops undefined, which would otherwise overwrite a stored value or
 * a default when the fields are copied.
 */
const defined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/** Shopping lists, made by hand or from the meals of the diet plan. */
export function registerShoppingList(service: DemoService): void {
  const { api, clock } = service;
  const dietStateOf = (account: Account) => service.keptBy<DietState>('diet', account);
  const dietOf = (account: Account) => new DietPlan(account, dietStateOf(account), clock);
  const stateOf = service.keep('shopping', (account) => firstLists(account, dietOf, clock));

  const answer = (state: ShoppingState, items: unknown[]) => ({
    items,
    lastAdded: state.lastAdded,
    syncId: state.lastChange,
    syncLastUpdate: state.lastChange,
  });

  // The stamp is set before the answer is built, so the answer carries the new one. After a list
  // is deleted there is none to pass, and `items` is empty.
  const changed = (state: ShoppingState, ...lists: ShoppingList[]) => {
    state.lastChange = clock.now().toISOString();
    return answer(state, lists);
  };

  const findList = (call: SignedInCall): ShoppingList => {
    // The id in the path is text and the stored one a number, hence String().
    const list =
      stateOf(call.account).lists.find(({ id }) => String(id) === call.param('id')) ??
      fail(errorCodes.notFound, 'Nie ma już takiej listy.');
    // Once its first day has left the plan, there is nothing left to compare the list with.
    if (list.from_date) list.show_in_diet = dietOf(call.account).hasDay(list.from_date);
    return list;
  };

  // Looks in the given list alone, so the id of a product on another list isn't found.
  const findProduct = (call: SignedInCall, list: ShoppingList): ShoppingProduct =>
    list.products.find(({ id }) => String(id) === call.param('product')) ??
    fail(errorCodes.notFound, 'Nie ma już tego produktu na liście.');

  api.get('/shopping/lists', ({ account }) => answer(stateOf(account), stateOf(account).lists));

  api.get('/shopping/lists/simple', ({ account }) => {
    const state = stateOf(account);
    return answer(
      state,
      state.lists.map(({ products, id, title, color, from_date, to_date }) => ({
        id,
        title,
        color,
        from_date,
        to_date,
        total: products.length,
        checked: products.filter(({ checked }) => checked).length,
      })),
    );
  });

  // No await follows the reading of the body, here or in the handlers below, so no other request
  // can change the state between finding a thing and changing it.
  api.post('/shopping/list', async (call) => {
    const { title, color } = await call.read(Creation);
    const state = stateOf(call.account);
    const list: ShoppingList = {
      id: (state.lastId += 1),
      title,
      color,
      type: 'normal',
      partnership: false,
      show_in_diet: false,
      from_date: null,
      to_date: null,
      products: [],
    };
    // New lists go to the front, as `demoLists` has the latest first too.
    state.lists.unshift(list);
    return changed(state, list);
  });

  api.get('/shopping/list/:id', (call) => answer(stateOf(call.account), [findList(call)]));

  api.delete('/shopping/list/:id', (call) => {
    const state = stateOf(call.account);
    // An unknown id ends the request here, before anything is changed or stamped.
    const list = findList(call);
    state.lists = state.lists.filter((other) => other !== list);
    return changed(state);
  });

  const addProduct = async (call: SignedInCall) => {
    const { title, img = null, ...more } = await call.read(Change);
    // The schema lets a missing title through, because an edit may leave it out.
    if (!title) return fail(errorCodes.invalidFields, { title: 'Podaj nazwę produktu.' });
    const state = stateOf(call.account);
    const list = findList(call);
    // The values sent come last and win over these defaults: without an amount it is 1, with an
    // amount of null it is null.
    const product: ShoppingProduct = {
      id: (state.lastId += 1),
      title,
      img,
      checked: false,
      amount: 1,
      bought_amout: null,
      units: 'szt.',
      weight_label: null,
      category: OWN_AISLE,
      source: 'user',
      ...defined(more),
    };
    list.products.unshift(product);
    // A title added again moves to the front with its new id instead of standing there twice. The
    // oldest falls off once there are more than 20.
    const others = state.lastAdded.filter((other) => other.title !== title);
    state.lastAdded = [{ id: product.id, title, img }, ...others].slice(0, LAST_ADDED);
    return changed(state, list);
  };
  // The app closes the path with a "/" where the new product's id will be.
  api.post('/shopping/list/:id/product/', addProduct);
  api.post('/shopping/list/:id/product', addProduct);

  api.post('/shopping/list/:id/product/:product', async (call) => {
    const change = await call.read(Change);
    const list = findList(call);
    // Writes into the stored product itself, so fields that weren't sent keep their values.
    Object.assign(findProduct(call, list), defined(change));
    return changed(stateOf(call.account), list);
  });

  api.delete('/shopping/list/:id/product/:product', (call) => {
    const list = findList(call);
    const product = findProduct(call, list);
    // `lastAdded` isn't touched, so a removed product can still be suggested there.
    list.products = list.products.filter((other) => other !== product);
    return changed(stateOf(call.account), list);
  });

  addFromDiet({ service, stateOf, dietStateOf, dietOf, changed });
}
