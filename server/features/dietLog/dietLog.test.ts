/** @jest-environment node */
import { addDays, format } from 'date-fns';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';
import { demoPeople } from '../account/demoPeople';

let service: RunningDemoService;
let api: ReturnType<typeof apiOf>;

beforeAll(async () => {
  service = await startDemoService({ control: true });
});
beforeEach(async () => {
  // Entries, targets and weight hang on the account, so each test signs in afresh while the
  // service is started once for them all.
  api = apiOf(service.url, (await service.control.account()).token);
});
afterAll(() => service.close());

const apple = { date: '2027-01-05', meal_lp: 2, id: 945, type: 'ingredient' };
/**
 * Both give back the body alone, as a refusal is read from its errno. They differ in method: PUT
 * takes amounts above zero, POST takes negative ones or 0.
 */
const put = async (entry: object) => (await api('PUT /diet/diary', entry)).body;
const remove = async (entry: object) => (await api('POST /diet/diary', entry)).body;

test('keeps one entry per thing and unit: adding raises it, setting replaces, removing takes off', async () => {
  await put({ ...apple, value: 100, mode: 'add' });
  // No mode means adding, and a decimal comma is accepted: 100 + 50.5 = 150.5.
  await put({ ...apple, value: '50,5' });
  // At 0.5 kcal for each unit, 150.5 makes 75.25, cut to 75. Another variant_id makes a second
  // entry in the same slot.
  expect((await put({ ...apple, value: 1, variant_id: 1 })).items).toMatchObject([
    { value: 150.5, variant_id: 0, calories: 75, meal_order: 1 },
    { value: 1, variant_id: 1, variant_label: 'sztuka', calories: 90, weight: 180 },
  ]);
  // The same apple in another slot. Answers hold only the slot that was changed, so this 10 is
  // missing from the next items; lastAdded still names the apple once for each unit.
  await put({ ...apple, meal_lp: 3, value: 10 });
  const { items, lastAdded } = await put({ ...apple, value: 200, mode: 'set' });
  expect(items.map(({ value }: any) => value)).toEqual([200, 1]);
  expect(lastAdded).toMatchObject([
    { value: 'Jabłko', selected_variant_id: 0, selected_variant_value: 200 },
    { value: 'Jabłko', selected_variant_id: 1, selected_variant_value: 1 },
  ]);

  // 200 - 50 leaves 150, which is 75 kcal. A positive amount is refused, and 0 takes the whole
  // entry of unit 0 away but leaves the one counted in pieces.
  expect((await remove({ ...apple, value: -50 })).items[0].calories).toBe(75);
  expect((await remove({ ...apple, value: 50 })).errno).toBeTruthy();
  expect((await remove({ ...apple, value: 0 })).items).toMatchObject([{ variant_id: 1 }]);
  // What remains is the piece in slot 2 and the 10 in slot 3.
  expect((await api('GET /diet/diary')).body.items).toHaveLength(2);
  for (const wrong of [
    { value: 0 },
    { value: 'dużo' },
    { value: 1, id: 1 },
    { value: 1, meal_lp: 7 },
  ])
    expect((await put({ ...apple, ...wrong })).errno).toBeTruthy();
});

test('a meal brings its nutrients once and keeps them when its portions change', async () => {
  const soup = { date: '2027-01-05', meal_lp: 3, id: 305, type: 'user_diet_meal' };
  const incomplete = { title: 'Krem z dyni', weight: 400, macro_energy: 500, macro_proteins: 20 };
  // A title without all the nutrients fits neither form of a meal, so nothing is logged.
  expect((await put({ ...soup, ...incomplete, value: 1, mode: 'add' })).errno).toBeTruthy();
  const portion = { ...incomplete, macro_fats: 0, macro_carbohydrates: 0 };
  await put({ ...soup, ...portion, value: 1, mode: 'add' });
  // One portion of 500 kcal and one of 400 average 450, so the three portions set below hold 1350.
  await put({ ...soup, ...portion, macro_energy: 400, value: 1, mode: 'add' });
  // The id comes as text here and still finds the entry logged under a number. Without a title,
  // the nutrients are taken from that entry.
  const change = { ...soup, id: '305', variant_id: 0, mode: 'set' };
  expect((await put({ ...change, value: 3 })).items).toMatchObject([
    { title: 'Krem z dyni', value: 3, calories: 1350, proteins: 60, weight: 1200 },
  ]);
  expect((await remove({ ...change, value: 0 })).errno).toBeTruthy();
  expect((await remove({ ...change, value: -3 })).items).toEqual([]);
});

test('targets follow the profile, one a day', async () => {
  expect((await api('GET /user/macro/list')).body).toEqual({ items: [] });
  const [first] = (await api('GET /user/macro/calc')).body.items;
  await api('POST /user/profile/questionnaire', { weight: '80' });
  const [second] = (await api('GET /user/macro/calc')).body.items;
  expect(second.energy).toBeGreaterThan(first.energy);
  // With no older target, both calculations are dated yesterday, so the second replaces the first.
  expect((await api('GET /user/macro/list')).body.items).toEqual([second]);
});

test('a phone may be a day ahead or behind: its weight is the profile’s, its first target there', async () => {
  const day = (from: number) => format(addDays(new Date(), from), 'yyyy-MM-dd');
  await api('PUT /measurement', { items: [{ date: day(1), type: 'weight', value: 61 }] });
  // Sent later but dated earlier, so it must not displace the 61 measured for tomorrow.
  await api('PUT /measurement', { items: [{ date: day(-3), type: 'weight', value: 70 }] });
  expect((await api('GET /user/profile')).body.User.weight).toBe(61);
  const [target] = (await api('GET /user/macro/calc')).body.items;
  expect(target.date).toBe(day(-1));
});

test('the demo people have eaten something: their figures are those of the catalogue', async () => {
  for (const person of demoPeople.filter(({ state }) => state?.diary)) {
    const { token } = await service.control.account(person);
    const { items } = (await apiOf(service.url, token)('GET /diet/diary')).body;
    // Takes the date of the last entry as the latest day, which relies on the diary being in order
    // of date.
    const today = items.filter(({ date }: any) => date === items.at(-1).date);
    expect(today.map(({ meal_lp }: any) => meal_lp)).toContain(2);
    if (person.login !== 'aniak') continue;
    expect(items).toContainEqual(
      expect.objectContaining({ title: 'Chlebek bananowy', value: 1, calories: 142 }),
    );
  }
});
