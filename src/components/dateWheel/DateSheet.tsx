import type { RefObject } from 'react';
import { View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addDays, parseDate, toDay, today } from '@/core/dates/day';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { DateWheel } from './DateWheel';

type Props = {
  /** Opens the sheet: `sheet.current?.open()`. */
  ref: RefObject<BottomSheetHandle | null>;
  /** "YYYY-MM-DD"; today unless there is one. */
  day: string | null | undefined;
  /** Gets each day as it is chosen; the sheet stays open. */
  onChange: (day: string) => void;
};

const shortcuts = [
  { label: 'Wczoraj', days: -1 },
  { label: 'Dzisiaj', days: 0 },
  { label: 'Jutro', days: 1 },
];

/** Chooses the day of an entry: mostly yesterday, today or tomorrow, by the wheel any other. */
export function DateSheet({ ref, day, onChange }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const now = today();
  const chosen = day ?? now;
  return (
    <BottomSheet ref={ref} label="Data" scrolls>
      <View style={styles.header}>
        {shortcuts.map(({ label, days }) => {
          const target = addDays(now, days);
          const isChosen = target === chosen;
          return (
            <PressableOpacity
              key={label}
              accessibilityLabel={label}
              accessibilityState={{ selected: isChosen }}
              onPress={() => onChange(target)}
              style={styles.button}
            >
              <TextSemiBold style={[styles.label, isChosen && styles.chosen]}>{label}</TextSemiBold>
            </PressableOpacity>
          );
        })}
        <View style={styles.gap} />
        <PressableOpacity
          accessibilityLabel="Zamknij"
          onPress={() => void ref.current?.close()}
          style={styles.button}
        >
          <Icon name="close-outline" size={26} color={theme.colorPrimary} />
        </PressableOpacity>
      </View>
      <DateWheel
        value={parseDate(chosen) ?? new Date()}
        onChange={(date) => onChange(toDay(date))}
      />
    </BottomSheet>
  );
}

const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  button: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  label: { fontSize: 16, color: theme.mode === 'light' ? '#63698e' : theme.colorThird },
  chosen: { color: theme.accent },
  gap: { flex: 1 },
}));
