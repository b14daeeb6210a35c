/*
 * Shows the remaining days of the current plan, a progress track and, near the end, a button to
 * renew. The plan's two dates and the current day yield the total length and the days left; from
 * these come the text, the width of the fill and the renewal condition.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { daysBetween } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { redirectToRenew } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getPlanService } from '@/features/account/selectors';
import { renewalOffer } from './renewalOffer';

/** So many days before its end a plan can be prolonged here. */
const RENEWAL_DAYS = 7;

/** How long the plan still runs, in calendar days. */
export function PlanDurationBar() {
  const styles = useStyles();
  const now = useCurrentDay();
  const { order, shouldRenew } = useAppSelector(getPlanService);
  const { plan_start: start, plan_end: end } = order?.Plan ?? {};
  // A missing end falls back to today, which leaves 0 days and hides the bar. A missing start
  // makes total equal to left, so the track stays empty.
  const total = daysBetween(start || now, end || now);
  const left = daysBetween(now, end || now);
  // Written as a negation so that a NaN would hide the bar too, since NaN > 0 is false.
  if (!(total > 0 && left > 0)) return null;

  // A plan from 1 to 30 March has a total of 29; on 28 March left is 2, so elapsed is (1 - 2 / 29)
  // * 100, about 93. Before the start left exceeds total and elapsed is negative, which the width
  // below turns into 0.
  const elapsed = (1 - left / total) * 100;
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Text style={styles.text}>
          Obecny plan kończy się za
          <TextSemiBold>{` ${left} ${left === 1 ? 'dzień' : 'dni'}`}</TextSemiBold>
        </Text>
        <View style={styles.track}>
          <View style={[styles.fill, { width: elapsed >= 1 ? `${elapsed}%` : 0 }]} />
        </View>
      </View>
      {shouldRenew && left <= RENEWAL_DAYS && (
        <PressableOpacity onPress={redirectToRenew} style={styles.button}>
          <TextSemiBold style={styles.buttonText}>{renewalOffer}</TextSemiBold>
          <Icon name="chevron-forward" color="#fff" />
        </PressableOpacity>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: { gap: 10, marginTop: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  text: { fontSize: 15, color: theme.colorPrimary },
  track: {
    flexGrow: 1,
    flexBasis: 60, // with large letters on a line of its own
    height: 6,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: theme.borderColorLight,
  },
  fill: { height: 6, backgroundColor: '#2d8dfd' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: theme.actionPrimary,
  },
  buttonText: { flex: 1, fontSize: 15, color: '#fff' },
}));
