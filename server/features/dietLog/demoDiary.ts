import { tryGetContext } from 'hono/context-storage';
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import { planOf } from '../../core/planOf';
import { dailyNeedOf } from '../diet/dailyNeed';
import { DietPlan } from '../diet/DietPlan';
import { newDietState } from '../diet/DietState';
import { mealSlots } from '../diet/recipes/mealSlots';
import { foodNamed } from '../food/catalogue';
import { inCatalogueForm } from '../products/ownItems';
import { productOf } from '../products/Product';
import type { ProductsState } from '../products/ProductsState';
import { Diary, unitOfProduct } from './Diary';
import { type DiaryState, newDiaryState } from './DiaryState';

/**
 * What somebody had at a meal: the dish of the plan, or food by its name in the catalogue or among
 * the own products and meals, with how many of its first unit, or of the one named.
 */
type Eaten = 'plan' | [name: string, amount: number, unit?: string];

/** By meal slot. */
type Day = Partial<Record<1 | 2 | 3 | 4 | 5 | 6, Eaten[]>>;

/** From today backwards. Whoever opens the demo finds today half eaten. */
export const demoDays: Record<'anna' | 'marek' | 'piotr' | 'zosia', Day[]> = {
  anna: [
    { 1: ['plan', ['Kawa z mlekiem', 1]], 2: ['plan'] },
    {
      1: ['plan', ['Kawa z mlekiem', 1]],
      2: ['plan'],
      3: ['plan'],
      4: [
        ['Jabłko', 1],
        ['Chlebek bananowy', 1],
      ],
      5: ['plan'],
    },
    {
      1: [
        ['Owsianka z jabłkiem i cynamonem', 1],
        ['Kawa z mlekiem', 1],
      ],
      2: ['plan'],
      3: ['plan'],
      4: ['plan'],
      5: [['Sałatka z kaszą bulgur i fetą', 1]],
      6: [['Czekolada gorzka 70%', 3]],
    },
    { 1: ['plan'], 2: [['Skyr truskawkowy Modra Łąka', 1]], 3: ['plan'], 4: ['plan'], 5: ['plan'] },
    {
      1: ['plan', ['Kawa z mlekiem', 1]],
      2: ['plan'],
      3: [['Pizza wegetariańska', 4]],
      5: [
        ['Kanapka z twarożkiem i rzodkiewką', 2],
        ['Herbata owocowa', 1],
      ],
    },
    {
      1: [
        ['Jogurt naturalny 2%', 1, 'opakowanie (180 g)'],
        ['Domowa granola z orzechami', 2, 'garść'],
        ['Truskawki', 1],
      ],
      2: ['plan'],
      3: ['plan'],
      4: [
        ['Cappuccino', 1],
        ['Szarlotka', 1],
      ],
      5: ['plan'],
    },
    { 1: ['plan', ['Kawa z mlekiem', 1]], 2: ['plan'], 3: ['plan'], 4: ['plan'], 5: ['plan'] },
    {
      1: ['plan'],
      2: [['Mandarynka', 2]],
      3: ['plan'],
      4: ['plan'],
      5: ['plan'],
      6: [['Orzechy włoskie', 1, 'garść']],
    },
  ],

  marek: [
    { 1: ['plan', ['Kawa czarna', 1, 'kubek']], 2: ['plan'] },
    {
      1: ['plan', ['Kawa czarna', 1, 'kubek']],
      2: ['plan'],
      3: ['plan'],
      4: [
        ['Banan', 2],
        ['Odżywka białkowa waniliowa', 1],
      ],
      5: ['plan'],
    },
    { 1: ['plan'], 2: ['plan'], 3: ['plan'], 4: ['plan'], 5: ['plan'] },
    {
      1: [
        ['Jajecznica na maśle', 2],
        ['Chleb żytni na zakwasie', 3],
        ['Pomidor', 1],
      ],
      2: ['plan'],
      3: ['plan'],
      4: [['Baton proteinowy czekoladowy Kettel', 1]],
      5: ['plan'],
    },
    {
      1: ['plan', ['Kawa czarna', 1, 'kubek']],
      2: ['plan'],
      3: [
        ['Burger wołowy z serem i bekonem', 1],
        ['Frytki', 1, 'porcja średnia'],
      ],
      4: ['plan'],
      5: ['plan'],
      6: [['Piwo bezalkoholowe', 1, 'butelka (500 ml)']],
    },
    { 1: ['plan'], 2: ['plan'], 3: ['plan'], 4: ['plan'], 5: ['plan'] },
    {
      1: ['plan', ['Kawa czarna', 1, 'kubek']],
      2: [['Skyr naturalny', 1, 'opakowanie (150 g)']],
      3: ['plan'],
      4: ['plan'],
      5: ['plan'],
    },
  ],

  piotr: [
    {
      1: [
        ['Kanapka z szynką i serem', 3],
        ['Kawa z mlekiem', 1],
      ],
      2: [['Banan', 1]],
    },
    {
      1: [
        ['Jajecznica na boczku', 1],
        ['Bułka kajzerka', 2],
        ['Herbata czarna z cukrem i cytryną', 1],
      ],
      2: [['Drożdżówka z serem', 1]],
      3: [
        ['Rosół z makaronem', 1],
        ['Kotlet schabowy panierowany', 1],
        ['Ziemniaki gotowane', 1, 'porcja'],
        ['Mizeria', 1],
      ],
      5: [['Kanapka z żółtym serem i pomidorem', 3]],
      6: [['Orzechy ziemne', 1]],
    },
    {
      1: [
        ['Płatki miodowe Kłosek', 2, 'miseczka'],
        ['Mleko 2%', 1],
      ],
      3: [
        ['Pierogi ruskie', 10],
        ['Kefir 2%', 1],
      ],
      4: [['Jabłko', 1]],
      5: [['Spaghetti po bolońsku', 2]],
    },
  ],

  // A child's app logs no meals of the plan.
  zosia: [
    {
      1: [
        ['Płatki miodowe Kłosek', 1, 'miseczka'],
        ['Mleko 2%', 1],
      ],
      2: [['Jabłko', 1]],
    },
    {
      1: [
        ['Kanapka z szynką i serem', 2],
        ['Herbata owocowa', 1],
      ],
      2: [['Jogurt truskawkowy Brzozówka', 1]],
      3: [
        ['Rosół z makaronem', 1],
        ['Naleśniki z serem', 2],
      ],
      4: [['Mandarynka', 2]],
      5: [
        ['Kanapka z twarożkiem i rzodkiewką', 2],
        ['Kawa zbożowa z mlekiem', 1],
      ],
    },
    {
      1: [['Naleśniki z dżemem', 2]],
      2: [['Banan', 1]],
      3: [
        ['Kotlet z piersi kurczaka panierowany', 1],
        ['Ziemniaki purée', 1],
        ['Surówka z marchwi i jabłka', 1],
      ],
      4: [['Jogurt pitny bananowy Modra Łąka', 1]],
      5: [
        ['Jajecznica na maśle', 1],
        ['Bułka kajzerka', 1],
      ],
    },
  ],
};

/** An account's first diary: with the days that its description gives as `demoDays`, else empty. */
export function demoDiary(
  account: Account,
  { ownProducts, ownMeals }: ProductsState,
  clock: Clock,
): DiaryState {
  const given = account.startingState.diary as
    Partial<DiaryState & { demoDays: Day[] }> | undefined;
  const state = { ...newDiaryState(), ...structuredClone(given) };
  const { demoDays: days = [] } = state;
  if (days.length === 0) return state;

  const address = tryGetContext()?.req.url ?? 'http://localhost';
  const plan = new DietPlan(account, newDietState(account.user, clock.now()), clock);
  const diary = new Diary(state);

  const eat = (date: string, slot: number, eaten: Eaten) => {
    const place = { date, meal_lp: slot };
    if (eaten === 'plan') {
      const meal = plan.mealAt(
        date,
        mealSlots.find(({ num }) => num === slot)!,
        address,
      );
      const weight = meal.ingredients.reduce((sum, { amount }) => sum + amount, 0);
      const { title, img, nutritions } = meal;
      const { energy: calories, proteins, fats, carbohydrates } = nutritions;
      const unit = { title, img, weight, calories, proteins, fats, carbohydrates };
      const name = { type: 'user_diet_meal', id: meal.meal_id, variant_id: 0 } as const;
      return diary.add({ ...place, ...name }, { ...unit, variant_label: 'porcja' }, 1);
    }

    const [name, amount, label] = eaten;
    const ownMeal = ownMeals.find(({ title }) => title === name);
    if (ownMeal) {
      const unit = {
        title: name,
        img: '',
        variant_label: 'porcja',
        weight: ownMeal.weight,
        calories: ownMeal.macro_energy,
        proteins: ownMeal.macro_proteins,
        fats: ownMeal.macro_fats,
        carbohydrates: ownMeal.macro_carbohydrates,
      };
      return diary.add(
        { ...place, type: 'user_meal', id: ownMeal.id, variant_id: 0 },
        unit,
        amount,
      );
    }

    const own = ownProducts.find(({ title }) => title === name);
    const product = own ? inCatalogueForm(own) : productOf(foodNamed(name), address);
    const variant = product.variants.find((other, index) =>
      label ? other.label === label : index === 1,
    );
    if (!variant) throw new Error(`"${name}" has no unit "${label}"`);
    const { type, id } = product;
    diary.add(
      { ...place, type, id, variant_id: variant.id },
      unitOfProduct(product, variant),
      amount,
    );
  };

  // The oldest first, or what was added last would not be today's.
  for (const [daysAgo, day] of [...days.entries()].reverse()) {
    for (const [slot, meal] of Object.entries(day)) {
      for (const eaten of meal) eat(clock.day(-daysAgo), Number(slot), eaten);
    }
  }

  const need = dailyNeedOf(account.user, clock.now());
  const diet = planOf(account.user)?.packages.diet.running === true;
  if (need) state.targets = [{ date: clock.day(-30), ...need, diet }];
  return state;
}
