import { asList, asNumber } from '@/core/api/asSent';
import { get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ActivitiesAnswer, SentActivity } from './records';

type Sent = Partial<ActivitiesAnswer>;

/** Each figure is a number, whatever the service left out. */
const wholeList = ({ items, ...sync }: Sent): ActivitiesAnswer => ({
  ...sync,
  items: asList(items, ({ id }) => id).map((entry) => ({
    ...entry,
    activity_id: entry.activity_id ?? 0,
    activity_title: entry.activity_title ?? '',
    duration: asNumber(entry.duration, 0),
    burned_calories: asNumber(entry.burned_calories, 0),
    created_at: entry.created_at ?? '',
  })),
});

export const getAllAPI = async () => wholeList(await get<Sent>('/activity'));

/** If a change is answered without the list, the list is asked for. */
const afterChange = (answer: Sent) => (answer.items ? wholeList(answer) : getAllAPI());

/** Without an id it makes a new entry. */
export const addActivityAPI = async (activity: SentActivity, id: RecordId = '') =>
  afterChange(await post<Sent>(`/activity/${segment(id)}`, { ...activity }));

export const removeActivityAPI = async (id: RecordId) =>
  afterChange(await remove<Sent>(`/activity/${segment(id)}`));
