import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { DayPagerHandle } from '@/components/pager/DayPager';
import { addDays, daysBetween } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';

/** The day on screen, for a pager whose page 0 is today. */
export function useShownDay() {
  const pager = useRef<DayPagerHandle>(null);
  const today = useCurrentDay();
  const [day, setDay] = useState(today);

  // After midnight page 0 shows the new day. Who looks at another day goes on seeing that one.
  const [lastToday, setLastToday] = useState(today);
  if (today !== lastToday) {
    setLastToday(today);
    if (day === lastToday) setDay(today);
  }
  const showDay = (wanted: string) => pager.current?.goTo(daysBetween(today, wanted));
  const followToday = useEffectEvent(() => showDay(day));
  useLayoutEffect(() => followToday(), [today]);

  return {
    today,
    day,
    showDay,
    pager,
    /** For the pager, which reports where it comes to rest. */
    onSettled: (index: number) => setDay(addDays(today, index)),
  };
}
