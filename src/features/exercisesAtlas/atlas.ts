import type { RecordId } from '@/core/RecordId';
import type {
  AtlasCategory,
  AtlasExercise,
  CategoryName,
  CategoryRow,
  CategorySummary,
  ExerciseTile,
  KeyedExercise,
  ListedExercise,
  ShortListedExercise,
} from './records';
import { snapshot } from './snapshot';

/**
 * Every look-up in the exercise atlas. The tables are made when this module is first used; `atlasScreen` sees
 * to it that the atlas is loaded by then. An exercise may be in several categories: `exercisesObj` gives the
 * last of them, the functions give the first.
 */

type Gender = 'male' | 'female';

const categoriesOf = (gender: Gender): AtlasCategory[] => snapshot()[gender].categories;
const allCategories = [...categoriesOf('male'), ...categoriesOf('female')];
const everyExercise = allCategories.flatMap((category) =>
  category.articles.map((exercise) => ({ exercise, category })),
);

const isVisible = ({ hidden }: AtlasCategory) => hidden !== true;
const bySort = (a: { sort: number }, b: { sort: number }) => a.sort - b.sort;
/** By code units, as the service sorts: "Ć" and "„" come after "Z". */
const byTitle = (a: AtlasExercise, b: AtlasExercise) =>
  a.title < b.title ? -1 : a.title > b.title ? 1 : 0;

/** Ids are compared as numbers; a missing id is nobody's. */
const sameId = (id: RecordId | null | undefined) => {
  const wanted = Number(id ?? NaN);
  return (record: { id: number }) => record.id === wanted;
};

/** A record without inherited keys, so that only ids are found in it. */
const table = <Value>(entries: [id: number, value: Value][]): Readonly<Record<string, Value>> =>
  Object.assign(Object.create(null), Object.fromEntries(entries));

const summary = ({ id, name, image, sort }: AtlasCategory): CategorySummary => ({
  id,
  title: name,
  image,
  sort,
});

const listed = (exercise: AtlasExercise, categoryID: RecordId): ListedExercise => ({
  ...exercise,
  categoryID,
});

const short = ({ id, url, title, image, sort }: AtlasExercise, categoryID: RecordId) => ({
  id,
  url,
  title,
  image,
  sort,
  categoryID,
});

const idsByTitle = (gender: Gender): readonly number[] =>
  categoriesOf(gender)
    .filter(isVisible)
    .flatMap(({ articles }) => articles)
    .sort(byTitle)
    .map(({ id }) => id);

const summaries = (gender: Gender): readonly CategorySummary[] =>
  categoriesOf(gender).filter(isVisible).sort(bySort).map(summary);

export const exercisesObj = table<KeyedExercise>(
  everyExercise.map(({ exercise, category }) => [
    exercise.id,
    { ...exercise, categoryId: category.id, categoryTitle: category.name },
  ]),
);

export const exercisesIds = { male: idsByTitle('male'), female: idsByTitle('female') };

export const categories = { male: summaries('male'), female: summaries('female') };

export const categoriesObj = table<CategorySummary>(
  allCategories.filter(isVisible).map((category) => [category.id, summary(category)]),
);

export const getCategories = (gender: Gender = 'male'): CategoryRow[] =>
  categoriesOf(gender)
    .filter(isVisible)
    .sort(bySort)
    .map(({ id, name, image, sort, hidden }) => ({ id, name, image, sort, hidden }));

/** The atlas's own records: read them only. */
export const getAllCategories = (): readonly AtlasCategory[] => allCategories;

export const getAllExercises = (): ListedExercise[] =>
  everyExercise.map(({ exercise, category }) => listed(exercise, category.id));

export const getExercisesList = (): ShortListedExercise[] =>
  everyExercise.map(({ exercise, category }) => short(exercise, category.id));

/** Each exercise carries the id as it was asked for, a number or a text. */
export const getExercisesByCategory = (categoryID: RecordId): ListedExercise[] =>
  (allCategories.find(sameId(categoryID))?.articles ?? [])
    .map((exercise) => listed(exercise, categoryID))
    .sort(bySort);

export const getExercisesListByCategory = (categoryID: RecordId): ExerciseTile[] =>
  getExercisesByCategory(categoryID).map(({ id, title, image }) => ({ id, title, image }));

export function getCategoryByID(categoryID: RecordId): CategoryName | undefined {
  const found = allCategories.find(sameId(categoryID));
  return found && { id: found.id, name: found.name };
}

export const getExercisesFromIDs = (ids: readonly RecordId[] = []): ShortListedExercise[] =>
  ids.flatMap((id) => {
    const isWanted = sameId(id);
    const found = everyExercise.find(({ exercise }) => isWanted(exercise));
    return found ? [short(found.exercise, found.category.id)] : [];
  });

const findExercise = (isWanted: (exercise: AtlasExercise) => boolean): Partial<ListedExercise> => {
  const found = everyExercise.find(({ exercise }) => isWanted(exercise));
  return found ? listed(found.exercise, found.category.id) : {};
};

/** An empty record where the atlas has no such exercise. */
export const findExerciseByID = (id?: RecordId | null): Partial<ListedExercise> =>
  findExercise(sameId(id));

/** The address has to be the exercise's own, to the last character. */
export const findExerciseByUrl = (url: string): Partial<ListedExercise> =>
  findExercise((exercise) => exercise.url === url);
