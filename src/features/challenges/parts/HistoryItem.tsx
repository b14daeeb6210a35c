/*
 * Draws one finished challenge with its title, length, picture and the time since it ended. For
 * one that was given up, daysHeldOut works out the full days between start and surrender, and a
 * footer shows them in words and as a bar. The footer is left out when not even one day was
 * completed.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { View } from 'react-native';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TimeAgo } from '@/components/TimeAgo';
import { parseDate } from '@/core/dates/day';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { describeChallenge } from '../describeChallenge';
import type { ChallengeRecord } from '../records';
import { daysToLabel } from '../tables';

type Props = {
  item?: ChallengeRecord | null;
  /** Whose challenge it was; the feminine words unless "male". */
  gender?: string;
};

/** A challenge that is over. */
export function HistoryItem({ item, gender }: Props) {
  // The hook runs before the early return, since React needs the same hooks in the same order on
  // every render.
  const styles = useStyles();
  if (!item) return null;
  const { days, state, fail_date, end_date } = item;
  const { title, color = '#000', img } = describeChallenge(item);
  const heldOut = state === 'failed' ? daysHeldOut(item) : 0;
  // Picks the date by state: the planned end for a success, the day of giving up for a failure.
  // Any other state finds nothing, and the time is then left out.
  const ended = { success: end_date, failed: fail_date }[state ?? ''];
  // The bar's share is days held out over days planned, so 3 of 7 fills about 43%. The cap of 100
  // keeps it inside its track.
  return (
    <View style={styles.box}>
      <View style={styles.main}>
        <View style={styles.texts}>
          <TextSemiBold style={styles.title}>{title}</TextSemiBold>
          <Text style={styles.text}>{`przez ${days} dni`}</Text>
          {Boolean(ended) && <TimeAgo time={ended} style={styles.text} />}
        </View>
        {img && <Picture placeholder={img} isWhole style={styles.picture} />}
      </View>
      {heldOut > 0 && (
        <View style={styles.footer}>
          <Text style={styles.heldOut}>
            {`${gender === 'male' ? 'Wytrwałeś' : 'Wytrwałaś'} ${daysToLabel(heldOut)}!`}
          </Text>
          <View style={styles.bar}>
            <View
              style={[
                styles.filled,
                { width: `${Math.min(100, (heldOut / days) * 100)}%`, backgroundColor: color },
              ]}
            />
          </View>
        </View>
      )}
    </View>
  );
}

/** Whole days only. */
function daysHeldOut({ create_date, fail_date }: ChallengeRecord): number {
  // A missing or unreadable date gives 0, which hides the footer just as a first day cut short
  // does.
  const begun = parseDate(create_date);
  const given = parseDate(fail_date);
  return begun && given ? differenceInDays(given, begun) : 0;
}

const useStyles = makeStyles((theme) => ({
  box: { ...flatCard(theme), padding: 16 },
  main: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 17, color: theme.colorPrimary },
  text: { fontSize: 14, color: theme.colorSecondary },
  picture: { width: 50, height: 50 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  heldOut: { flexShrink: 1, fontSize: 14, color: theme.colorPrimary },
  bar: {
    width: '50%',
    height: 8,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: theme.borderColorLight,
  },
  filled: { height: '100%' },
}));
