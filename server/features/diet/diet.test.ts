/** @jest-environment node */
import { addDays, format } from 'date-fns';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';
import type { PlanMeal } from './PlanMeal';

/**
 * One service runs for all the tests. They stay apart because each creates accounts of its own and
 * changes only those.
 */
let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const day = (fromToday: number) => format(addDays(new Date(), fromToday), 'yyyy-MM-dd');

/**
 * Creates an account from the description and wraps the API with its token. Without a description
 * the person has no plan.
 */
async function person(description = {}) {
  const account = await service.control.account(description);
  const api = apiOf(service.url, account.token);
  const plan = async () => (await api('GET /plan/diet/extended')).body;
  // Loads the whole plan anew on each call, so a test sees what the service has kept and not just
  // what a save answered. Gives undefined when the place has no meal.
  const mealAt = async (date: string, num: number): Promise<PlanMeal> =>
    (await plan()).diet.find((meal: PlanMeal) => meal.date === date && meal.num === num);
  return { ...account, api, plan, mealAt };
}

test('plans two weeks ahead, no dish twice a day, with portions that feed the person', async () => {
  const small = await person({ plan: {}, user: { weight: 52, height: 158 } });
  const { diet } = await small.plan();
  const dates = new Set(diet.map((meal: PlanMeal) => meal.date));
  // Day 14 is the last one planned, so the reach counts from today and day 15 is already outside.
  expect([dates.has(day(0)), dates.has(day(14)), dates.has(day(15))]).toEqual([true, true, false]);

  for (const date of dates) {
    const meals: PlanMeal[] = diet.filter((meal: PlanMeal) => meal.date === date);
    expect(new Set(meals.map((meal) => meal.meal_id)).size).toBe(5);
    // Each meal's ratio is a rounded percentage of the daily energy. Rounding five of them can
    // shift the sum by 2.5 points by itself; the rest of the tolerance is for the portions.
    const share = meals.reduce((sum, meal) => sum + meal.nutritions.energyRatio, 0);
    expect(Math.abs(share - 100)).toBeLessThanOrEqual(12); // whatever the day
  }
  // Fetching the address as it stands also shows that it is absolute.
  const picture = await fetch(diet[0].img);
  expect(picture.headers.get('content-type')).toBe('image/webp');
});

// Columns: name, description of the person, expected number of meals, and whether the plan starts
// tomorrow. On the eve there are 14 days of five meals, 70; the ordered plan has today and nine
// more days of three meals, 30.
test.each([
  ['without a plan', {}, 0, false],
  ['while the experts prepare it', { plan: { packages: { diet: { running: false } } } }, 0, false],
  ['on the eve', { plan: { packages: { diet: { fromDate: day(1) } } } }, 70, true],
  [
    'as a test orders it',
    { plan: {}, state: { diet: { slots: [1, 3, 5], daysBack: 0, daysAhead: 9 } } },
    30,
    false,
  ],
])('the plan %s', async (_, description, count, tomorrow_start) => {
  const { plan } = await person(description);
  const answer = await plan();
  expect([answer.diet.length, answer.tomorrow_start]).toEqual([count, tomorrow_start]);
  expect(answer).toMatchObject({ diet_partner: [], ratings: {} });
});

test('meals that are late come with a reload', async () => {
  const { api, mealAt } = await person({
    plan: {},
    state: { diet: { unpublishedDays: [day(0)] } },
  });
  expect(await mealAt(day(0), 1)).toBeUndefined();
  // Holding back one date must not touch its neighbours.
  expect(await mealAt(day(1), 1)).toBeDefined();
  // The same address as the one that reads the plan: GET shows it as it is, POST asks for the
  // reload that publishes the late days.
  await api('POST /plan/diet/extended');
  expect(await mealAt(day(0), 1)).toBeDefined();
});

test('a meal can be swapped and swapped back, and keeps its place', async () => {
  const { api, mealAt } = await person({ plan: {} });
  const place = { date: day(2), num: 3 };
  const planned = await mealAt(place.date, 3);
  const options = async () =>
    (await api('POST /plan/diet/meal/replacement/options', place)).body.meals;
  const save = async (id: string) =>
    (await api('POST /plan/diet/meal/replacement/save', { ...place, id })).body;
  // The id of a place, its date and slot number. Among the options it stands for the plan's own
  // dish.
  const own = `${place.date}_3`;

  const [other, another] = await options();
  // The dish that already stands there isn't offered in exchange for itself.
  expect([other.id, another.id]).not.toContain(own);
  const { meal } = await save(other.id);
  // The id stays that of the place while the title becomes the new dish's, so the app can find the
  // meal again after a swap.
  expect(meal).toMatchObject({ id: planned.id, title: other.title, replaced: true });
  expect(await mealAt(place.date, 3)).toEqual(meal);
  // Once another dish is taken, the way back is the first option.
  expect((await options())[0]).toMatchObject({ id: own, title: planned.title });
  expect((await save('nic-takiego')).errno).toBeTruthy();
  // Compares the whole meal, so swapping back must also restore the portions and clear the
  // replaced mark.
  expect((await save(own)).meal).toEqual(planned);
});

test('an ingredient can be exchanged again and back, always by the recipe’s product', async () => {
  const { api, mealAt } = await person({ plan: {} });
  const meal = await mealAt(day(1), 3);
  const source = meal.ingredients.find((ingredient) => ingredient.can_be_replaced)!;
  // Names the recipe's product, not the one currently in the dish. The same position therefore
  // serves for the first exchange, the second and the return.
  const position = { id: meal.id, meal_id: meal.meal_id, product_src_id: source.orginal_id };
  const options = async () =>
    (await api('POST /plan/diet/meal/exchangers', position)).body.ingredients;
  const exchange = async (product_dst_id: number) =>
    (await api('PUT /plan/diet/meal/exchangers', { ...position, product_dst_id })).body;

  const [first, second] = await options();
  expect(first.default).toBe(false);
  await exchange(first.id);
  // Follows directly on the first exchange, to show that the second takes its place and doesn't
  // build on it.
  const { meal: changed } = await exchange(second.id);
  expect(changed.id).toBe(meal.id);
  expect(changed.ingredients).toContainEqual(
    expect.objectContaining({ id: second.id, orginal_id: source.orginal_id, replaced: true }),
  );
  expect(await mealAt(day(1), 3)).toEqual(changed);
  // After an exchange the recipe's own product leads the options, marked as the default; before
  // it, the first option wasn't marked so.
  expect((await options())[0]).toMatchObject({ id: source.id, default: true });

  expect((await exchange(1011)).errno).toBeTruthy();
  expect((await exchange(source.id)).meal).toEqual(meal);
  // The dish id no longer fits the place, as when the meal was swapped in the meantime. The
  // exchange is refused, since it was chosen for other ingredients.
  const stale = { ...position, meal_id: 999, product_dst_id: first.id };
  expect((await api('PUT /plan/diet/meal/exchangers', stale)).body.errno).toBeTruthy();
});

test('ratings belong to the recipe', async () => {
  const { api, plan } = await person({ plan: {} });
  await api('POST /plan/diet/meal/rate', { meal_id: 301, rate: 4 });
  expect((await api('POST /plan/diet/meal/rate', { meal_id: 302, rate: 6 })).body.errno).toBe(422);
  // The refused rating has left no trace, and the accepted one is kept under the recipe's id, not
  // under a date.
  expect((await plan()).ratings).toEqual({ 301: 4 });
});

test('a partner sees the other’s meals and hears of their changes; one’s own are known', async () => {
  const her = await person({ plan: {} });
  // Her account has to exist first, because his is linked to it by her login.
  const him = await person({ plan: {}, partner: her.login, user: { gender: 'male' } });
  const [hers, his] = [await her.plan(), await him.plan()];
  expect(hers.diet_partner).toEqual(his.diet);
  // Slot 3 of today, where both are expected to have the same dish in portions of different size.
  const shared = (meals: PlanMeal[]) => meals.find(({ id }) => id === `${day(0)}_3`)!;
  expect(shared(his.diet).meal_id).toBe(shared(hers.diet).meal_id);
  // In the energy formula a man gets +5 where a woman gets −161, so with equal weight, height and
  // age his need at rest is 166 kcal higher.
  expect(shared(his.diet).nutritions.energy).toBeGreaterThan(shared(hers.diet).nutritions.energy);

  // Reads the header that changes when the diet has news for this person. It comes with an
  // unrelated request, here the profile.
  const syncOf = async ({ api }: typeof her) =>
    (await api('GET /user/profile')).headers.get('x-sync-user-diet');
  const before = [await syncOf(her), await syncOf(him)];
  const place = { date: day(0), num: 1 };
  const { meals } = (await her.api('POST /plan/diet/meal/replacement/options', place)).body;
  await her.api('POST /plan/diet/meal/replacement/save', { ...place, id: meals[0].id });
  // She made the change and already has it in the answer, so only his header may move.
  expect(await syncOf(her)).toBe(before[0]);
  expect(await syncOf(him)).not.toBe(before[1]);
});

test('shows a recipe a day, the latest first, with a film that can be played from anywhere', async () => {
  // A person without a plan is enough: these recipes don't depend on one.
  const { api } = await person();
  const { items } = (await api('GET /diet/day/meals')).body;
  expect(items.slice(0, 2).map(({ date }: { date: string }) => date)).toEqual([day(0), day(-1)]);
  // Plain requests without the person's token, as a video player would make them.
  for (const { video } of items) expect((await fetch(video.source)).status).toBe(200);
  // Both ends of a range count, so 100-199 is 100 bytes. Status 206 shows that a part was sent and
  // not the whole film, which players need for seeking.
  const part = await fetch(items[0].video.source, { headers: { Range: 'bytes=100-199' } });
  expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 100]);
});

test('advice on supplements comes with the plan and fits the person', async () => {
  // Each call makes a new person, so the descriptions can't influence one another.
  const adviceFor = async (description: object) => {
    const { api } = await person(description);
    return (await api('GET /plan/supplementation')).body.supplementation;
  };
  // A plan whose packages are both still being prepared counts like no plan at all.
  const packages = { diet: { running: false }, training: { running: false } };
  expect(await adviceFor({})).toBeNull();
  expect(await adviceFor({ plan: { packages } })).toBeNull();
  // Sex and goal are both set, as the advice is expected to include one supplement and leave out
  // another for this person.
  const user = { gender: 'male', profile: { user_goal: 'build_muscle' } };
  const { html } = await adviceFor({ plan: {}, user });
  expect(html).toContain('Kreatyna');
  expect(html).not.toContain('Kwas foliowy');
});
