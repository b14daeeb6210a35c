/*
 * Checks the atlas's look-ups against a small made-up atlas, then the real data for completeness.
 * The mocked snapshot has to be in place before `./atlas` is imported, since that module builds
 * its tables as it loads. The mock is laid out so that each rule shows: exercises shared between
 * categories, a hidden category, places that differ from the order of the records, and titles with
 * Polish letters. The last group goes round the mock to the shipped data.
 */
import { inflateText } from '@/core/inflateText';
import { makeSnapshot, SITE } from '../../../drawing/atlas/makeSnapshot';
import {
  categories,
  categoriesObj,
  exercisesIds,
  exercisesObj,
  findExerciseByID,
  findExerciseByUrl,
  getAllCategories,
  getAllExercises,
  getCategories,
  getCategoryByID,
  getExercisesByCategory,
  getExercisesFromIDs,
  getExercisesList,
  getExercisesListByCategory,
} from './atlas';
import type { AtlasCategory, ExercisesAtlasData } from './records';
import { snapshot } from './snapshot';

/**
 * The `mock` prefix matters: Jest lifts `jest.mock` above the imports and lets its factory use
 * outer names only if they begin so. As a function declaration it is ready by then.
 */
function mockCategory(
  id: number,
  sort: number,
  exercises: [id: number, title: string][],
  hidden = false,
): AtlasCategory {
  // Places count from 1 in the order given, so the first exercise has `sort` 1.
  const articles = exercises.map(([exercise, title], place) => ({
    id: exercise,
    url: `https://site.example/${id}/${exercise}/`,
    title,
    image: `https://site.example/${exercise}.jpg`,
    sort: place + 1,
    bgzhtml: 'eJwDAAAAAAE=',
  }));
  return { id, name: `Kategoria ${id}`, hidden, image: '', sort, articles };
}

jest.mock('./snapshot', () => {
  // Shared records: 8 stands in categories 37 and 40, 9 in 40 and in the women's 70.
  const lunges: [number, string] = [8, 'Zakroki'];
  const plank: [number, string] = [9, 'Ćwiczenie'];
  // Category 37 comes first but has place 2, and 40 has place 1, so a missing sort would show.
  const male = [
    mockCategory(37, 2, [[5592, 'Żuraw'], lunges]),
    mockCategory(40, 1, [lunges, plank, [10, '„Łódka”'], [11, 'brzuszki']]),
    mockCategory(41, 3, [[12, 'Archiwalne']], true),
  ];
  const female = [mockCategory(70, 1, [plank, [20, 'Deska']])];
  return { snapshot: () => ({ male: { categories: male }, female: { categories: female } }) };
});

it('finds an exercise by its id, a number or a text, and by nothing but its exact address', () => {
  const found = { id: 5592, title: 'Żuraw', categoryID: 37, bgzhtml: 'eJwDAAAAAAE=' };
  expect(findExerciseByID(5592)).toMatchObject(found);
  expect(findExerciseByID('5592')).toMatchObject(found);
  expect(findExerciseByUrl('https://site.example/37/5592/')).toMatchObject(found);
  for (const nobody of [999999, '', 'abc', null, undefined]) {
    expect(findExerciseByID(nobody)).toEqual({});
  }
  // Near misses: no closing slash, a query added, and no address.
  for (const near of ['https://site.example/37/5592', 'https://site.example/37/5592/?a', '']) {
    expect(findExerciseByUrl(near)).toEqual({});
  }
  expect(exercisesObj['5592']).toMatchObject({ categoryId: 37, categoryTitle: 'Kategoria 37' });
  expect(exercisesObj[5592]).not.toHaveProperty('categoryID');
  // The table's keys are plain texts, so '05592' isn't turned into a number as in the functions.
  // 'constructor' is missing because the table has no prototype.
  expect([exercisesObj['05592'], exercisesObj['constructor']]).toEqual([undefined, undefined]);
});

it('gives an exercise of two categories its first one in look-ups, its last one in the table', () => {
  // The functions stop at the first match, so 8 gives 37. In the table a later entry replaces an
  // earlier one: 8 ends at 40, and 9 goes from 40 to 70.
  expect(findExerciseByID(8).categoryID).toBe(37);
  expect(exercisesObj[8]?.categoryId).toBe(40);
  expect(exercisesObj[9]?.categoryId).toBe(70);
  expect(getAllExercises().map(({ id }) => id)).toEqual([5592, 8, 8, 9, 10, 11, 12, 9, 20]);
  expect(getExercisesList()[2]).toMatchObject({ id: 8, categoryID: 40 });
  expect(getExercisesList()[2]).not.toHaveProperty('bgzhtml');
});

it('sorts titles by their letters’ codes and categories by their place', () => {
  // By code units "Z" comes before "b", then "Ć", "Ż" and "„". An exercise of two visible
  // categories is listed twice, as 8 is here.
  expect(exercisesIds).toEqual({ male: [8, 8, 11, 9, 5592, 10], female: [20, 9] });
  expect(getCategories().map(({ id }) => id)).toEqual([40, 37]);
  expect(categories.male.map(({ title }) => title)).toEqual(['Kategoria 40', 'Kategoria 37']);
  expect(getCategories('female').map(({ id }) => id)).toEqual([70]);
  expect(getAllCategories().map(({ id }) => id)).toEqual([37, 40, 41, 70]);
});

it('keeps hidden categories from browsing only', () => {
  expect(categoriesObj[41]).toBeUndefined();
  expect(exercisesIds.male).not.toContain(12);
  expect(findExerciseByID(12).title).toBe('Archiwalne');
  expect(exercisesObj[12]?.categoryId).toBe(41);
  // A hidden category still answers by its id, so a link to one of its exercises keeps working.
  expect(getCategoryByID('41')).toEqual({ id: 41, name: 'Kategoria 41' });
  expect(getExercisesListByCategory(41)).toEqual([
    { id: 12, title: 'Archiwalne', image: 'https://site.example/12.jpg' },
  ]);
});

it('answers lists of ids and of a category as they were asked for', () => {
  // Order and repeats are kept, an unknown id is dropped, and the ids come back as numbers even if
  // asked for as texts.
  expect(getExercisesFromIDs(['5592', 999999, 5592]).map(({ id }) => id)).toEqual([5592, 5592]);
  expect(getExercisesFromIDs()).toEqual([]);
  expect(getExercisesByCategory('37').map(({ categoryID }) => categoryID)).toEqual(['37', '37']);
  expect(getExercisesByCategory(0)).toEqual([]);
  expect(getCategoryByID(0)).toBeUndefined();
  // Each exercise is handed out as a copy, so a caller's change must not reach the records behind
  // the look-ups.
  getExercisesByCategory(37)[0]!.title = 'changed by its caller';
  expect(findExerciseByID(5592).title).toBe('Żuraw');
});

describe('the atlas that ships with the app', () => {
  const atlas = jest.requireActual<{ snapshot: typeof snapshot }>('./snapshot').snapshot();
  const all = [...atlas.male.categories, ...atlas.female.categories];

  it('has a readable page for each exercise', () => {
    // Men's and women's categories share one space of ids: a look-up takes the first match, so a
    // repeated id would hide the second category.
    expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
    const broken = all
      .flatMap(({ articles }) => articles)
      .filter(
        ({ id, url, title, bgzhtml }) =>
          !Number.isInteger(id) || !title || !URL.canParse(url) || !inflateText(bgzhtml),
      );
    // Compared as a list, so that a failure prints the broken exercises themselves.
    expect(broken).toEqual([]);
  });

  // Compares unpacked texts, since equal texts can be packed into different bytes.
  const withTexts = (data: ExercisesAtlasData) =>
    JSON.parse(JSON.stringify(data), (key, value) =>
      key === 'bgzhtml' ? inflateText(value) : value,
    );
  // The maker's own atlas has other pages.
  const isStandIn = all[0]?.articles[0]?.url.startsWith(SITE);

  (isStandIn ? it : it.skip)(
    'holds the texts of content/atlas (else run drawing/atlas/writeSnapshot.ts)',
    () => expect(withTexts(atlas)).toEqual(withTexts(makeSnapshot())),
  );
});
