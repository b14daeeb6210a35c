import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { DayPagerHandle } from '@/components/pager/DayPager';
import { addDays, daysBetween } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';

/**
 * The day on screen, for a pager whose page 0 is today. Who looks at today sees the new day after
 * midnight. Another day stays, until it has become today itself.
 */
export function useShownDay() {
  const pager = useRef<DayPagerHandle>(null);
  const today = useCurrentDay();
  const [chosen, setChosen] = useState({ day: today, on: today });
  const hasCome = chosen.day > chosen.on && chosen.day <= today;
  const day = chosen.day === chosen.on || hasCome ? today : chosen.day;

  const showDay = (wanted: string) => pager.current?.goTo(daysBetween(today, wanted));
  const followToday = useEffectEvent(() => showDay(day));
  useLayoutEffect(() => followToday(), [today]);

  return {
    today,
    day,
    showDay,
    pager,
    /** For the pager, which reports where it comes to rest. */
    onSettled: (index: number) => setChosen({ day: addDays(today, index), on: today }),
  };
}
