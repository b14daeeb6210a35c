/*
 * Shows the table of commissions as one block for each period, with three kinds of plan side by
 * side and the price, the commission and the buyer's bonus below one another. The data is a
 * constant of the app, so nothing is loaded and no state is kept. Two lists of pairs, columns and
 * lines, steer the drawing: a cell is found by taking the column's key and then the line's field
 * from the row.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { provisions } from '../provisions';

/**
 * The keys are those of a row in provisions. Headings and cells both run through this list, so a
 * change of order here moves them together.
 */
const columns = [
  ['dt', 'Dieta + plan treningowy'],
  ['d', 'Dieta'],
  ['t', 'Plan treningowy'],
] as const;

/**
 * "as const" keeps the field names as literal types, here and in columns, so the compiler checks
 * each lookup of a cell against the shape of provisions.
 */
const lines = [
  ['price', 'Cena (brutto)'],
  ['earn', 'Zarobisz'],
  ['extraDays', 'Kupujący otrzyma'],
] as const;

/** What each plan costs and what recommending it earns. */
export default function ProvisionsScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // The footnote stands outside the scrolled part and so stays in view at the bottom; that is why
  // the inset is on the outer view. The period serves as key and must differ from row to row. The
  // rule is drawn above each block but the first, which leaves none at the top of the screen.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <ScrollView>
        {provisions.map((row, index) => (
          <View key={row.period} style={[styles.block, index > 0 && styles.ruled]}>
            <Heading size={20} style={styles.period}>
              {row.period}
            </Heading>
            <View style={styles.row}>
              {columns.map(([key, label]) => (
                <TextSemiBold key={key} style={styles.column}>
                  {label}
                </TextSemiBold>
              ))}
            </View>
            {lines.map(([field, title]) => (
              <View key={field} style={styles.line}>
                <Text style={styles.lineTitle}>{title}</Text>
                <View style={styles.row}>
                  {columns.map(([key]) => (
                    <Text key={key} style={[styles.cell, field === 'earn' && styles.earn]}>
                      {row[key][field]}
                    </Text>
                  ))}
                </View>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <Text style={styles.footnote}>
        {'VAT jest doliczany dla przedsiębiorców \nbędących podatnikami podatku VAT.'}
      </Text>
    </View>
  );
}

/**
 * Headings and cells each have flex 1 in rows with the same gap, so they line up as three equal
 * columns without fixed widths. The style for earnings is laid over that of a cell, and must stay
 * the later one in the array for its size and colour to win.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  block: { gap: 10, paddingVertical: 20, paddingHorizontal: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  period: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, fontSize: 14, lineHeight: 18, textAlign: 'center', color: theme.colorPrimary },
  line: { gap: 4 },
  lineTitle: { fontSize: 13, textAlign: 'center', color: theme.colorSecondary },
  cell: { flex: 1, fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
  earn: {
    fontSize: 17,
    fontWeight: 'bold',
    color: theme.mode === 'light' ? '#e84714' : '#ff8a65',
  },
  footnote: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
