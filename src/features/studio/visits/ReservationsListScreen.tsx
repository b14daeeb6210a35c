import { useState } from 'react';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { usePages } from '@/core/loading/usePages';
import { PagedList } from '../parts/PagedList';
import { fetchReservationsListAPI } from '../requests';
import { useCancelling } from './comingVisits';
import { EventItem } from './EventItem';

const tabs = [
  { key: 'active', label: 'Nadchodzące' },
  { key: 'history', label: 'Historia spotkań' },
] as const;

const emptyTexts = {
  active: 'Brak nadchodzących spotkań',
  history: 'Brak poprzednich spotkań',
};

/** The user's visits, those to come and those that are over. */
export default function ReservationsListScreen() {
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabs
      tabs={tabs}
      index={index}
      onChange={setIndex}
      renderPage={(category) => <ReservationsList category={category} />}
    />
  );
}

function ReservationsList({ category }: { category: keyof typeof emptyTexts }) {
  const { list, cancel } = useReservationsListData(category);
  return (
    <PagedList
      list={list}
      emptyText={emptyTexts[category]}
      renderItem={(visit) => <EventItem data={visit} rejectEvent={cancel} />}
    />
  );
}

function useReservationsListData(category: keyof typeof emptyTexts) {
  const { stands, hasCancelled, rejectEvent } = useCancelling();
  const list = usePages(
    async (wanted) => {
      // Each cancelled visit has moved the next page's first one to the page before.
      const isBehind = wanted > 1 && hasCancelled;
      const before = isBehind ? await fetchReservationsListAPI(category, wanted - 1) : undefined;
      const { items, page, totalPages } = await fetchReservationsListAPI(category, wanted);
      return {
        items: [...(before?.items ?? []), ...(items ?? [])],
        hasMore: page < totalPages,
      };
    },
    { onFailure: checkAuthError },
  );
  // Among those that are over, a cancelled visit has its place.
  const items = category === 'active' ? list.items.filter(stands) : list.items;
  return { list: { ...list, items }, cancel: rejectEvent };
}
