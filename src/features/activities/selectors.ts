import { createSelector } from 'reselect';
import { findById } from '@/core/lists/findById';
import { searchWords } from '@/core/searchWords';
import type { RootState } from '@/core/store/rootReducer';
import type { ActivityEntry } from './records';
import {
  activitiesCatalogue,
  calculateBurnedKcal,
  type ActivityCatalogueItem,
  type ActivityGroup,
} from './catalogue';

/** What the screens offer of the catalogue, and show of the logged activities. */

const { items: allActivities, groups, version } = activitiesCatalogue;

const collator = new Intl.Collator('pl');
const byTitle = (one: { title: string }, other: { title: string }) =>
  collator.compare(one.title, other.title);

/** Those that are offered, in the catalogue's order. */
export const lastVersionActivities = allActivities.filter((item) => item.version === version);

const activitiesOf = (wanted: string | undefined) =>
  lastVersionActivities.filter(({ group }) => group === wanted).sort(byTitle);

export type NestedGroup = ActivityGroup & { items: ActivityCatalogueItem[] };

/** The groups with their activities, all in the order of their titles. */
export const nestedGroupActivities: NestedGroup[] = groups
  .map((group) => ({ ...group, items: activitiesOf(group.group) }))
  .sort(byTitle);

/** Of any version: older activities stay in people's logs. */
export const getActivityById = (id: unknown): ActivityCatalogueItem | undefined =>
  findById(allActivities, id);

export function getSimilarActivities(id: unknown): ActivityCatalogueItem[] {
  const group = getActivityById(id)?.group;
  return group === undefined ? [] : activitiesOf(group);
}

const POPULAR = [24, 17, 5, 9];

export const getPopularActivities = () => POPULAR.map((id) => getActivityById(id)!);

/** An empty query leaves the list as it is. */
export const filterByQuery = (list: readonly ActivityCatalogueItem[], query: string) => {
  if (query === '') return list;
  const isWanted = searchWords(query);
  return list.filter(({ title }) => isWanted(title)).sort(byTitle);
};

export const activityItems = ({ trainingLog }: RootState) => trainingLog.items;

/** Those created in the same second keep their order. */
const newestFirst = (entries: readonly ActivityEntry[]) =>
  [...entries].sort((one, other) =>
    one.created_at < other.created_at ? 1 : one.created_at > other.created_at ? -1 : 0,
  );

const MOST_LAST_ADDED = 6;

/** What the user does lately, each activity once. */
export const getLastAddedActivities = createSelector([activityItems], (entries) => {
  const ids = new Set(newestFirst(entries).map(({ activity_id }) => Number(activity_id)));
  ids.delete(0); // the user's own
  return [...ids]
    .slice(0, MOST_LAST_ADDED)
    .map(getActivityById)
    .filter((item) => item !== undefined);
});

/** The day's, the latest first. */
export const getActivitiesFromDate = createSelector(
  [activityItems, (_state: RootState, date: string) => date],
  (entries, date) => newestFirst(entries.filter((entry) => entry.date === date)),
);

/** What the user burns; nothing as long as the profile has no weight. */
export const getBurnedKcal = ({ auth }: RootState, hkcal: number, minutes: number): number =>
  calculateBurnedKcal(Number(auth.userWeight) || 0, hkcal, minutes);
