/*
 * Draws a report's figures: the sums as four tiles, and each day as a row for the list. The
 * components hold no state and work from their props alone. Amounts pass through `inZloty`, so
 * tiles and rows write money alike, and a sum that is not loaded is kept apart from a sum of zero.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { formatCurrency, type Price } from '@/core/numbers/prices';
import type { ReportDay, ReportTotals } from '../records';

/**
 * The default covers an amount left out, which is then written as zero.
 */
const inZloty = (amount: Price = 0) => `${formatCurrency(amount)} zł`;

type StatsProps = {
  /** Nothing until it has come. */
  total?: ReportTotals;
  /**
   * Matters only while `total` is absent: it decides between "..." for a report on its way and
   * "--" for one that didn't come.
   */
  loading: boolean;
};

/** The sums over the range. Those of another range are never shown for it. */
export function ReportsStats({ total, loading }: StatsProps) {
  const styles = useStyles();
  const missing = loading ? '...' : '--';
  // Whether `total` exists is what counts, not the single value: a loaded total without
  // `views_count` gives "0", and no total gives the placeholder.
  const count = (value = 0) => (total ? String(value) : missing);
  const amount = (value?: Price) => (total ? inZloty(value) : missing);
  return (
    <View style={styles.stats}>
      <View style={styles.tiles}>
        <Tile label="Polecone wejścia" value={count(total?.views_count)} />
        <Tile label="Zamówienia" value={count(total?.order_count)} />
      </View>
      <View style={styles.tiles}>
        <Tile
          label="Kwota zamówień"
          value={amount(total?.total_price)}
          info={`W tym opłacone ${amount(total?.total_paid)}`}
        />
        <Tile label="Prowizja" value={amount(total?.total_provision)} isMain />
      </View>
    </View>
  );
}

type TileProps = { label: string; value: string; info?: string; isMain?: boolean };

function Tile({ label, value, info, isMain = false }: TileProps) {
  const styles = useStyles();
  // Held under a capitalised name because JSX takes a lower-case tag for a built-in element. In
  // the style below, `mainValue` comes last, so its size 25 wins over 20.
  const Value = isMain ? TextBlack : TextSemiBold;
  return (
    <View style={styles.tile}>
      <Value style={[styles.value, isMain && styles.mainValue]}>{value}</Value>
      <Text style={styles.label}>{label}</Text>
      {info !== undefined && <Text style={styles.small}>{info}</Text>}
    </View>
  );
}

type ItemProps = { data: ReportDay; even: boolean };

/**
 * With `memo`, a row renders again only when its data, its `even` or the theme styles change. The
 * list passes `even` and not the index, so a row that moves by two places keeps the same props.
 */
export const ReportsListItem = memo(function ReportsListItem({ data, even }: ItemProps) {
  const styles = useStyles();
  const { date, views_count, order_count, total_price, total_provision } = data;
  return (
    <View style={[styles.day, even && styles.evenDay]}>
      <View style={styles.details}>
        <Text style={styles.small}>{formatDay(date, 'dd MMMM yyyy')}</Text>
        <Line label="Wejścia" value={String(views_count)} />
        <Line label="Zamówienia" value={String(order_count)} />
        <Line label="Kwota zamówień" value={inZloty(total_price)} />
      </View>
      <View style={styles.provision}>
        <Text style={styles.label}>Prowizja</Text>
        <TextSemiBold style={styles.provisionValue}>{inZloty(total_provision)}</TextSemiBold>
      </View>
    </View>
  );
});

/**
 * The value is nested in the label's text, so both wrap together as one paragraph.
 */
function Line({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.label}>
      {label} <TextSemiBold style={styles.lineValue}>{value}</TextSemiBold>
    </Text>
  );
}

/**
 * Rows that are not even get no background of their own, so the screen's colour shows between the
 * shaded ones.
 */
const useStyles = makeStyles((theme) => ({
  stats: { gap: 8 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    ...flatCard(theme),
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: 90,
    padding: 10,
    borderRadius: 14,
  },
  value: { fontSize: 20, color: theme.colorPrimary },
  mainValue: { fontSize: 25 },
  label: { fontSize: 15, lineHeight: 21, color: theme.colorSecondary },
  small: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: theme.inputPlaceholder },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 6,
    padding: 14,
    borderRadius: 14,
  },
  evenDay: { backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLight },
  details: { flex: 1, alignItems: 'flex-start' },
  lineValue: { color: theme.colorPrimary },
  provision: { alignItems: 'flex-end' },
  provisionValue: { fontSize: 20, color: theme.colorPrimary },
}));
