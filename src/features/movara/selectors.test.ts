/*
 * Checks the course selectors against the app's real store, filled once for the whole file, and
 * then the functions that turn figures into text. The tests only read the store, so their order
 * doesn't matter.
 */
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { getFormattedDuration, getFormattedSeconds, getLevelName } from './courseTexts';
import { getCourses, getFavorites, getRecommended } from './selectors';
import { loadData } from './store';

const state = () => store.getState();
const titles = (courses: { title: string }[]) => courses.map(({ title }) => title).join(' ');

// Ids are the places in `levels`, from Świt with 0 to Siła with 5. The ids 77 and 9 belong to no
// course, and 0 must be found like any other.
beforeAll(() => {
  const levels = { Świt: 1, Zryw: 5, rano: 3, Bieg: 2, Nowy: undefined, Siła: 4 };
  const courses = Object.entries(levels).map(([title, level], id) => ({ id, title, level }) as any);
  store.dispatch(loadData({ courses, recommended: [3, 77, 1] }));
  store.dispatch(setAuthState({ favoriteMovaras: [9, 5, 0] }));
});

// Nowy has no level and so appears in no row. Titles are compared by character code, which puts
// "rano" after the capitals and "Świt" last.
test.each([
  ['all', 'newest', 'Świt Zryw rano Bieg Siła'],
  ['all', 'alphabetic', 'Bieg Siła Zryw rano Świt'],
  ['basic', 'newest', 'Świt Bieg'],
  ['medium', 'alphabetic', 'Siła rano'],
  ['high', 'newest', 'Zryw'],
] as const)('the courses of level "%s", %s', (level, order, expected) => {
  expect(titles(getCourses(state(), level, order))).toBe(expected);
});

test('ids that the catalogue lacks leave no gap', () => {
  expect(titles(getRecommended(state()))).toBe('Bieg Zryw');
  expect(titles(getFavorites(state()))).toBe('Siła Świt');
});

// Seconds in a duration are dropped, and a lone "2" means two hours.
test('figures as they are shown', () => {
  const durations = ['1:05', '0:45', '2', '1:05:30', '', undefined].map(getFormattedDuration);
  expect(durations).toEqual(['65 min', '45 min', '120 min', '65 min', '', '']);
  const places = [0, undefined, 75, 330, 3725, 36000].map(getFormattedSeconds);
  expect(places).toEqual(['00:00:00', '00:00:00', '0:01:15', '0:05:30', '1:02:05', '10:00:00']);
  expect([undefined, 2, 3, 4, 5].map((level) => getLevelName(level).levelLabel)).toEqual([
    'Początkujący',
    'Początkujący',
    'Średnio zaawansowany',
    'Średnio zaawansowany',
    'Zaawansowany',
  ]);
});
