/*
 * Shows the user's visits in two swipeable tabs, each with a paged list of its own.
 * useReservationsListData loads the pages of one category and listens to the news from
 * comingVisits, so the upcoming list drops a cancelled visit at once and is read anew when it is
 * outdated.
 */
import { useRef, useState } from 'react';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isSameId } from '@/core/lists/isSameId';
import { usePages } from '@/core/loading/usePages';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { PagedList } from '../parts/PagedList';
import { fetchReservationsListAPI } from '../requests';
import { visitsSeen } from '../store';
import { outdatedVisits, cancelledVisits } from './comingVisits';
import { EventItem } from './EventItem';

/**
 * `as const` keeps the keys as literal types, so a tab's key can index emptyTexts.
 */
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
  return (
    <PagedList
      list={useReservationsListData(category)}
      emptyText={emptyTexts[category]}
      renderItem={(visit) => <EventItem data={visit} />}
    />
  );
}

function useReservationsListData(category: keyof typeof emptyTexts) {
  const dispatch = useAppDispatch();
  const hasCancelled = useRef(false);
  const list = usePages(
    async (wanted) => {
      // Each cancelled visit has moved the next page's first one to the page before.
      const isBehind = wanted > 1 && hasCancelled.current;
      // With pages of 10, one cancellation moves the old visit 11 to place 10, on page 1. Asking
      // for page 2 alone would skip it, so page 1 is read again and put in front.
      const before = isBehind ? await fetchReservationsListAPI(category, wanted - 1) : undefined;
      // Reset before the request, so that a cancellation during it sets the flag again.
      if (wanted === 1) hasCancelled.current = false;
      const { items, hasMore } = await fetchReservationsListAPI(category, wanted);
      if (category === 'active') dispatch(visitsSeen(items));
      return { items: [...(before?.items ?? []), ...items], hasMore };
    },
    { onFailure: checkAuthError, eachVisit: true },
  );
  outdatedVisits.useNews(() => {
    if (category === 'active') void list.reload();
  });
  cancelledVisits.useNews((id) => {
    if (category !== 'active') return; // a cancelled visit stays in the list of those that are over
    hasCancelled.current = true;
    list.changeItems((visits) => visits.filter((visit) => !isSameId(visit.id, id)));
  });
  return list;
}
