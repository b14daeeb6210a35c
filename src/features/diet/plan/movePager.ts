import type { DayPagerHandle } from '@/components/DayPager';
import { daysBetween } from '@/core/dates/day';
import type { PlanBrowseAction } from './tabReducer';

/** What the screen's actions do to the pager. It reports the page where it comes to rest. */
export function movePager(pager: DayPagerHandle | null, action: PlanBrowseAction, today: string) {
  switch (action.type) {
    case 'UPDATE_BY_INDEX':
      pager?.goTo(action.index);
      break;
    case 'UPDATE_BY_DATE':
      pager?.goTo(daysBetween(today, action.date));
      break;
    case 'PREV_DATE':
      pager?.previous();
      break;
    case 'NEXT_DATE':
      pager?.next();
      break;
  }
}
