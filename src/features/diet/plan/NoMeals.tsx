/*
 * Chooses one notice for a day without meals by going through conditions in a fixed order, where
 * the first match wins. The partner's page is settled first, then what the account has bought,
 * then whether the plan was loaded, and only then the date. Account states come before dates
 * because without a running diet they explain each empty day alike. The small components below
 * share `CentredColumn` and `Notice` for their looks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { LoadingError } from '@/components/LoadingError';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { redirectToChat } from '@/core/navigation/redirects';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getGender, getPlanService } from '@/features/account/selectors';
import { getDietPlan } from '../actions/getDietPlan';
import { PlanStatus } from '../planStatus/PlanStatus';
import type { PlanMode } from '../records';
import { tomorrowStartDate } from '../selectors';
import { NoMealsTodayActions } from './NoMealsTodayActions';
import { ExtendPlaceholder, PurchasePlaceholder, RenewPlaceholder } from './NoPlanPlaceholders';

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
  const gender = useAppSelector(getGender);
  const tomorrowStart = useAppSelector(tomorrowStartDate);
  // Meals in the store count as well as a finished load, so a failed reload doesn't hide the more
  // exact notices when older meals are there. Either person's meals will do, as this asks about
  // the plan as a whole and not about the mode.
  const isPlanKnown = useAppSelector(
    ({ diet: { dietPlan } }) =>
      dietPlan.loaded || dietPlan.meals.length > 0 || dietPlan.partnerMeals.length > 0,
  );

  // Stands below all the hooks, which must run in the same order on each render, and above the
  // account checks, which concern the user's own plan.
  if (mode === 'partner') {
    if (!isPlanKnown) return <MissingPlan />;
    return <EmptyDay text={'Brak posiłków partnera \nw tym dniu!'} />;
  }

  // A missing package leaves both flags undefined, which is treated as not running.
  const { active, running } = plan.packages?.diet ?? {};
  const hasPlanService = Object.keys(plan).length > 0;
  if (plan.shouldBuy || !hasPlanService) return <PurchasePlaceholder />;
  // The order matters: an active package with `shouldRenew` gets the renewal page, though it would
  // also match the plan in the making. If none of the four fits, the checks below decide.
  if (!running) {
    if (plan.shouldRenew) return <RenewPlaceholder />;
    if (active && plan.shouldQuestionnaire) return <PlanStatus.Questionnaire />;
    if (active) return <PlanStatus.PendingPlan gender={gender} />;
    if (plan.possibleExtendPackage) return <ExtendPlaceholder />;
  }

  if (!isPlanKnown) return <MissingPlan />;
  // `tomorrowStart` is compared with the page's date, so only the page of that one day gets this
  // notice, and its button moves to the next page.
  if (tomorrowStart && tomorrowStart === date) {
    return <TomorrowPlaceholder showTomorrow={showNextDay} />;
  }
  const planEnd = plan.order?.Plan?.plan_end;
  // "YYYY-MM-DD" strings sort like the dates they name, so plain comparison works. With today
  // "2026-05-20" and an end of "2026-05-31", the 21st to the 31st are coming soon; the 20th and
  // June 1 fall through to the empty day. Without a known end, so do all later days.
  if (planEnd && date <= planEnd && date > today) return <ComingSoon />;
  return (
    <EmptyDay text="Brak posiłków w tym dniu!">
      {date === today && <NoMealsTodayActions />}
    </EmptyDay>
  );
}

/** The plan could not be loaded, so nobody knows what the day holds. */
function MissingPlan() {
  const dispatch = useAppDispatch();
  // A failed retry goes to `manageErrors`, so the promise is never left rejected without a
  // handler.
  return <LoadingError handleAction={() => dispatch(getDietPlan()).catch(manageErrors)} />;
}

/** The day before the plan's first one. */
function TomorrowPlaceholder({ showTomorrow }: { showTomorrow: () => void }) {
  return (
    <CentredColumn>
      <Notice title="Twoja dieta startuje od jutra" text="Możesz przeglądać już jej zawartość" />
      <PillButton
        label="Zobacz posiłki"
        icon="arrow-forward"
        color={PILL_GREEN}
        onPress={showTomorrow}
      />
    </CentredColumn>
  );
}

/** A day of the plan whose meals the experts haven't published yet. */
function ComingSoon() {
  const theme = useTheme();
  return (
    <CentredColumn>
      <Icon name="hourglass-outline" size={46} color={theme.colorPrimary} />
      <Notice title={'Posiłki z tego dnia będą \nwidoczne wkrótce.'} />
    </CentredColumn>
  );
}

type EmptyDayProps = {
  text: string;
  /** What else can be done. */
  children?: ReactNode;
};

/** A day without meals that should have some: the experts will know. */
function EmptyDay({ text, children }: EmptyDayProps) {
  return (
    <CentredColumn>
      <Notice title={text} text="Jeśli to błąd, prosimy o kontakt" />
      <PillButton
        label="Wyślij wiadomość"
        icon="chatbox"
        color={PILL_GREEN}
        onPress={() => redirectToChat('', true)}
      />
      {children}
    </CentredColumn>
  );
}

/** The place of a short notice in the middle of an empty day. */
function CentredColumn({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.column}>{children}</View>;
}

/** A large text with a smaller one under it. */
function Notice({ title, text }: { title: string; text?: string }) {
  const styles = useStyles();
  return (
    <>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      {text && <Text style={styles.text}>{text}</Text>}
    </>
  );
}

/**
 * `column` grows to fill the page, which centres the notice only because the screen's scroll
 * content grows too.
 */
const useStyles = makeStyles((theme) => ({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: 25,
  },
  title: { fontSize: 22, lineHeight: 28, textAlign: 'center', color: theme.colorPrimary },
  text: { marginBottom: 8, fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
}));
