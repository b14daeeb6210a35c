/*
 * Shows the calendar sheet with its marks and, as the sheet's child, a legend that explains them.
 * The marks are selected from the store, while the legend is a list from the same module, narrowed
 * to what this account can use. Whether the sheet is open and which day is chosen belongs to the
 * parent.
 */
import { View } from 'react-native';
import { CalendarSheet } from '@/components/calendar/CalendarSheet';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPlayService } from '@/features/account/selectors';
import { getDayMarks, legend } from './dayMarks';

/**
 * A choice is only reported through `onChange`: the sheet stays open until the parent turns `show`
 * to false.
 */
type Props = { show: boolean; day: string; onClose: () => void; onChange: (day: string) => void };

/** All days, with what was achieved on each. */
export function CalendarNav({ show, day, onClose, onChange }: Props) {
  const marks = useAppSelector(getDayMarks);
  return (
    <CalendarSheet isOpen={show} onClose={onClose} day={day} onChange={onChange} marks={marks}>
      <Legend />
    </CalendarSheet>
  );
}

/** How much the phone's letters may grow here: the days need their room. */
const LARGEST = 1.2;

function Legend() {
  const styles = useStyles();
  const activePlayService = useAppSelector(hasPlayService);
  // Entries without `playOnly` are shown to everybody. With `playOnly` true and no play service,
  // both sides are false and the entry drops out.
  const shown = legend.filter(({ playOnly }) => activePlayService || !playOnly);
  return (
    <View style={styles.legend}>
      <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.title}>
        Oznaczenia:
      </TextSemiBold>
      {shown.map(({ key, color, label }) => (
        <View key={key} style={styles.row}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
          <Text maxFontSizeMultiplier={LARGEST} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  legend: {
    gap: 4,
    padding: 16,
    borderTopWidth: 1,
    borderColor: theme.borderColorLight,
  },
  title: { fontSize: 14, color: theme.colorPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swatch: { width: 12, height: 12, borderRadius: 6 },
  label: { fontSize: 13, color: theme.colorPrimary },
}));
