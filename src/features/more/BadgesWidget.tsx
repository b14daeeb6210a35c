/*
 * Draws a card with a heading, a row of badge tiles and a button that opens BadgesBrowse. The list
 * comes from the store through getUserBadges; the number of entries with received_at set picks the
 * heading and decides whether the counter pill appears. Tiles and button share one row, split by
 * the two constants below.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getUserBadges } from '@/features/challenges/badges/badges';
import { BadgeTiles } from '@/features/challenges/badges/BadgeTiles';

const SHOWN = 4;
/**
 * Four tiles and the button make five equal columns: the tiles get 4 / 5 = 80% of the row, the
 * button the remaining fifth through flex: 1.
 */
const PER_ROW = 5;

/** The first badges, with the way to all of them. */
export function BadgesWidget() {
  const styles = useStyles();
  const theme = useTheme();
  const badges = useAppSelector((state) => getUserBadges(state));
  // Counted over the whole list, not over the tiles shown, so the pill can say 9 beside four
  // tiles. With 0 the heading speaks of badges still to be won and the pill is left out.
  const granted = badges.filter(({ received_at }) => received_at).length;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <TextSemiBold style={styles.title}>
          {granted > 0 ? 'Twoje osiągnięcia' : 'Twoje osiągnięcia do zdobycia'}
        </TextSemiBold>
        {granted > 0 && (
          <View style={styles.pill}>
            <TextSemiBold style={styles.count}>{granted}</TextSemiBold>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <View style={{ width: `${(SHOWN / PER_ROW) * 100}%` }}>
          <BadgeTiles badges={badges} perRow={SHOWN} shown={SHOWN} />
        </View>
        <PressableOpacity
          accessibilityLabel="Wszystkie osiągnięcia"
          onPress={() => navigate('BadgesBrowse')}
          style={styles.more}
        >
          <Icon name="ellipsis-horizontal" size={24} color={theme.colorPrimary} />
          <Text style={styles.moreLabel}>więcej</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * The count is white in both modes, so light mode needs a dark pill of its own.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), padding: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  title: { fontSize: 16, color: theme.colorPrimary },
  pill: {
    minWidth: 24,
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#17171b' : theme.bgLightSecond,
  },
  count: { fontSize: 14, lineHeight: 24, color: '#fff' },
  row: { flexDirection: 'row', alignItems: 'center' },
  more: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  moreLabel: { fontSize: 13, color: theme.colorPrimary },
}));
