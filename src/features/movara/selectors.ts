import { createSelector } from 'reselect';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { LevelFilters, type LevelFilter, type OrderFilter } from './courseTexts';
import type { VideoCourse } from './records';

const allCourses = ({ movara }: RootState) => movara.courses;
const recommendedIds = ({ movara }: RootState) => movara.recommended;
const favoriteIds = ({ auth }: RootState) => auth.favoriteMovaras;

const find = (courses: VideoCourse[], id: RecordId) =>
  courses.find((course) => String(course.id) === String(id));

const findAll = (courses: VideoCourse[], ids: readonly RecordId[]) =>
  ids.flatMap((id) => find(courses, id) ?? []);

/** In the service's order, without those that the catalogue lacks. */
export const getRecommended = createSelector([allCourses, recommendedIds], findAll);

/** In the order in which they were marked. */
export const getFavorites = createSelector([allCourses, favoriteIds], findAll);

const byTitle = (a: VideoCourse, b: VideoCourse) =>
  a.title < b.title ? -1 : a.title > b.title ? 1 : 0;

/** The list of courses. One without a level is in none of the choices, not even in "all". */
export const getCourses = createSelector(
  [
    allCourses,
    (_state: RootState, level: LevelFilter = 'all') => level,
    (_state: RootState, _level?: LevelFilter, order?: OrderFilter) => order,
  ],
  (courses, level, order) => {
    const { min, max } = LevelFilters[level];
    const chosen = courses.filter((course) => course.level! >= min && course.level! <= max);
    return order === 'alphabetic' ? chosen.sort(byTitle) : chosen;
  },
);

const NO_COURSE: Partial<VideoCourse> = {};

/** An empty record where the catalogue has no such course. */
export const getCourse = (state: RootState, id: RecordId): Partial<VideoCourse> =>
  find(allCourses(state), id) ?? NO_COURSE;

export const checkFavorite = (state: RootState, id: RecordId) =>
  favoriteIds(state).includes(Number(id));
