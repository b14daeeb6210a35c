/*
 * A bottom sheet that edits one day, passed in and out as a "YYYY-MM-DD" string. Three shortcuts
 * in the header and the wheel below report through the same onChange, and the choice is kept by
 * the caller, which has to pass the new day back for it to show. Only the wheel works with Date
 * objects, so its value is converted on the way in and out.
 */
import type { RefObject } from 'react';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addDays, parseDate, toDay } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { makeStyles } from '@/core/theme/makeStyles';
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
  return (
    <BottomSheet ref={ref} label="Data" scrolls>
      <Days sheet={ref} day={day} onChange={onChange} />
    </BottomSheet>
  );
}

/**
 * Reads the current day inside the sheet's content, not in DateSheet, so the shortcuts count from
 * the day on which that content is rendered.
 */
function Days({ sheet, day, onChange }: Omit<Props, 'ref'> & { sheet: Props['ref'] }) {
  const styles = useStyles();
  const now = useCurrentDay();
  // Only for display: today is not reported through onChange until something is pressed or turned.
  const chosen = day ?? now;
  return (
    <>
      <SheetHeader sheet={sheet}>
        {shortcuts.map(({ label, days }) => {
          const target = addDays(now, days);
          // Both are compared as text, so a day that carried a time as well would light up no
          // shortcut.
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
      </SheetHeader>
      <DateWheel
        value={parseDate(chosen) ?? new Date()}
        onChange={(date) => onChange(toDay(date))}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  button: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  label: { fontSize: 16, color: theme.mode === 'light' ? '#63698e' : theme.colorThird },
  chosen: { color: theme.accent },
}));
