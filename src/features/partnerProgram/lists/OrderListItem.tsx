/*
 * Draws one referral order as a card: how long ago it was, the client, the commission and the
 * state of the order. The type of the order picks icon and colour from a table, while the wording
 * of the state comes with the order itself. The age is worked out again as time passes, so the
 * card keeps no state of its own here.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { timeSince } from '@/core/dates/timeSince';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { formatCurrency } from '@/core/numbers/prices';
import type { ReferralOrder } from '../records';

/**
 * Keyed by the order's type. A look without a colour takes the theme's primary one, so it stays
 * readable in light and dark mode.
 */
const looks: Record<number, { icon: IconName; color?: string } | undefined> = {
  0: { icon: 'hourglass-outline' },
  1: { icon: 'checkmark-done-circle', color: '#00d523' },
  2: { icon: 'close-circle', color: 'red' },
};

/** An order by the partner's link, and what it earns. */
export function OrderListItem({ order }: { order: ReferralOrder }) {
  const styles = useStyles();
  const theme = useTheme();
  // These defaults stand in for undefined only, not for null. An order without a type counts as
  // type 0 and gets the hourglass.
  const { date, name = '', amount = 0, status_des = '-', type = 0 } = order;
  const look = looks[type];
  // Covers both a look without a colour and a type that isn't in the table: type 7, for example,
  // shows its text in the primary colour and no icon.
  const color = look?.color ?? theme.colorPrimary;
  // The age in the first text comes from a hook called within the markup, so it must not move
  // behind a condition or an early return.
  return (
    <View style={styles.card}>
      <Text style={styles.small}>{useEveryMinute(() => timeSince(date))}</Text>
      <View style={styles.row}>
        <View style={styles.left}>
          <Text style={styles.small}>Klient</Text>
          <TextSemiBold numberOfLines={1} style={styles.value}>
            {name}
          </TextSemiBold>
          <Text style={styles.small}>Twoja prowizja</Text>
          <TextSemiBold style={styles.value}>{formatCurrency(amount)} zł</TextSemiBold>
        </View>
        <View style={styles.status}>
          <Text style={[styles.statusText, { color }]}>{status_des}</Text>
          {look && <Icon name={look.icon} size={20} color={color} />}
        </View>
      </View>
    </View>
  );
}

/**
 * The state takes at most half of the row and wraps when it is longer, which leaves room for the
 * client's name, cut to one line.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), gap: 8, marginVertical: 6, padding: 14, borderRadius: 14 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  left: { flex: 1 },
  small: { fontSize: 14, lineHeight: 20, color: theme.colorSecondary },
  value: { marginBottom: 4, fontSize: 17, lineHeight: 23, color: theme.colorPrimary },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '50%' },
  statusText: { flexShrink: 1, fontSize: 15, textAlign: 'right' },
}));
