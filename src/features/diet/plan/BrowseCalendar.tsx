import { CalendarSheet } from '@/components/calendar/CalendarSheet';
import type { DayDot, DayMarks } from '@/components/calendar/DayMark';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getDietPlanMarkers, getDietPlanPartnerMarkers } from '../selectors';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** The shown one. */
  day: string;
  today: string;
  showDay: (day: string) => void;
};

/** The days with planned meals; a pressed one is shown by the pager. */
export function BrowseCalendar({ showDay, ...sheet }: Props) {
  const ownDays = useAppSelector(getDietPlanMarkers);
  const partnerDays = useAppSelector(getDietPlanPartnerMarkers);
  return <CalendarSheet {...sheet} marks={planMarks(ownDays, partnerDays)} onChange={showDay} />;
}

const ownMeal: DayDot = { key: 'ownMeal', color: '#67cc0d', label: 'Twoje posiłki' };
const partnerMeal: DayDot = { key: 'partnerMeal', color: '#5763af', label: 'Posiłki partnera' };

/** The calendar's marks for the days with own meals and those with the partner's. */
function planMarks(ownDays: readonly string[], partnerDays: readonly string[]): DayMarks {
  const marks: Record<string, { dots: DayDot[] }> = {};
  for (const day of ownDays) marks[day] = { dots: [ownMeal] };
  for (const day of partnerDays) marks[day] = { dots: [...(marks[day]?.dots ?? []), partnerMeal] };
  return marks;
}
