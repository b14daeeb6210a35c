/*
 * Picks the one view that stands in for the meals of an empty day, from the account's package, the
 * state of the loaded plan and the date. The first match returns, so the order of the checks
 * matters: account status, then whether a plan is known, then the day itself. Partner mode skips
 * the account checks.
 */
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanService } from '@/features/account/selectors';
import { PlanStatus } from '../../planStatus/PlanStatus';
import type { PlanMode } from '../../records';
import { tomorrowStartDate } from '../../selectors';
import { ComingSoon } from './ComingSoon';
import { EmptyDay } from './EmptyDay';
import { ExtendPlaceholder } from './ExtendPlaceholder';
import { MissingPlan } from './MissingPlan';
import { NoMealsTodayActions } from './NoMealsTodayActions';
import { PurchasePlaceholder } from './PurchasePlaceholder';
import { RenewPlaceholder } from './RenewPlaceholder';
import { TomorrowPlaceholder } from './TomorrowPlaceholder';

type Props = {
  /** "YYYY-MM-DD" */
  date: string;
  today: string;
  mode: PlanMode;
  showNextDay: () => void;
};

/** Says why a day has no meals and offers the way on that fits. */
export function NoMeals({ date, today, mode, showNextDay }: Props) {
  const plan = useAppSelector(getPlanService);
  const gender = useAppSelector(({ auth }) => auth.userGender || 'male');
  const tomorrowStart = useAppSelector(tomorrowStartDate);
  // Meals of either person count as a known plan even while loaded is false.
  const isPlanKnown = useAppSelector(
    ({ diet: { dietPlan } }) =>
      dietPlan.loaded || dietPlan.meals.length > 0 || dietPlan.partnerMeals.length > 0,
  );

  if (mode === 'partner') {
    if (!isPlanKnown) return <MissingPlan />;
    return <EmptyDay text={'Brak posiłków partnera \nw tym dniu!'} />;
  }

  const { active, running } = plan.packages?.diet ?? {};
  const hasPlanService = Object.keys(plan).length > 0;
  // A plan object without keys is treated like an account that should buy.
  if (plan.shouldBuy || !hasPlanService) return <PurchasePlaceholder />;
  // A running diet package skips all of these. Renewal wins over the active cases, and the
  // questionnaire over the pending plan. If none fits, the day checks below decide.
  if (!running) {
    if (plan.shouldRenew) return <RenewPlaceholder />;
    if (active && plan.shouldQuestionnaire) return <PlanStatus.Questionnaire />;
    if (active) return <PlanStatus.PendingPlan gender={gender} />;
    if (plan.possibleExtendPackage) return <ExtendPlaceholder />;
  }

  if (!isPlanKnown) return <MissingPlan />;
  if (tomorrowStart && tomorrowStart === date) {
    return <TomorrowPlaceholder showTomorrow={showNextDay} />;
  }
  const planEnd = plan.order?.Plan?.plan_end;
  // The dates are compared as text, which orders "YYYY-MM-DD" by day. Today fails the second
  // comparison, so an empty today gets the reload button instead.
  if (planEnd && date <= planEnd && date > today) return <ComingSoon />;
  return (
    <EmptyDay text="Brak posiłków w tym dniu!">
      {date === today && <NoMealsTodayActions />}
    </EmptyDay>
  );
}
