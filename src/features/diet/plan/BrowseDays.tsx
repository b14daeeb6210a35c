/*
 * Maps the pages of a pager to dates by counting days from `today`. With today at 2026-05-04,
 * index 0 is that day, -1 gives 2026-05-03 and 10 gives 2026-05-14. When `today` moves on, the
 * same index therefore stands for another date.
 */
import type { Ref } from 'react';
import { DayPager, type DayPagerHandle } from '@/components/DayPager';
import { addDays } from '@/core/dates/day';
import type { PlanMode } from '../records';
import { BrowseDay } from './BrowseDay';
import type { PlanBrowseDispatch } from './tabReducer';

type Props = {
  mode: PlanMode;
  today: string;
  swiperRef: Ref<DayPagerHandle>;
  browseDispatch: PlanBrowseDispatch;
  onSettled: (index: number) => void;
};

/** The days side by side, today first and without end both ways. */
export function BrowseDays({ mode, today, swiperRef, browseDispatch, onSettled }: Props) {
  return (
    <DayPager
      ref={swiperRef}
      onSettled={onSettled}
      renderPage={(index) => (
        <BrowseDay
          date={addDays(today, index)}
          today={today}
          mode={mode}
          browseDispatch={browseDispatch}
        />
      )}
    />
  );
}
