/*
 * Lets the user pick a time of day in a bottom sheet, either from a ready-made row or from a row
 * of the caller's own that opens the sheet by ref. The wheel changes only a draft inside the
 * sheet. Pressing the button sends that draft to `save`, and the sheet closes once the save has
 * succeeded.
 */
import { useRef, useState, type RefObject } from 'react';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { TimeWheel, type Time } from '@/components/dateWheel/TimeWheel';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { makeStyles } from '@/core/theme/makeStyles';
import { useIfThere } from '@/core/useIfThere';
import { getTimeFromNumbers } from '../categories';
import { SheetTitle, SheetRow } from './SheetRow';

type SheetProps = {
  ref: RefObject<BottomSheetHandle | null>;
  label: string;
  time: Time;
  /** After a failure the sheet stays, with the time that was picked. */
  save: (time: Time) => unknown;
  /**
   * Passed on to the wheel as it is; `InputTime` leaves it out, while the meals ask for 5.
   */
  step?: number;
};

/** Picks a time of day; nothing is saved before "Zapisz". */
export function TimeSheet({ ref, label, time, save, step }: SheetProps) {
  return (
    <BottomSheet ref={ref} label={label} height={280} scrolls>
      <Picker sheet={ref} label={label} time={time} save={save} step={step} />
    </BottomSheet>
  );
}

/**
 * The ref goes by the name `sheet` here, because the picker only closes the sheet with it and
 * attaches it to nothing.
 */
type PickerProps = Omit<SheetProps, 'ref'> & { sheet: SheetProps['ref'] };

/** Made anew at each opening, so it begins with the stored time. */
function Picker({ sheet, label, time, save, step }: PickerProps) {
  const styles = useStyles();
  // `time` is read at mount only: if the stored time changes while the sheet is open, the draft
  // stays as picked.
  const [picked, setPicked] = useState(time);
  const close = useIfThere(() => void sheet.current?.close());
  const { press, pending } = useOnePressAtATime(async () => {
    // The draft is read as the press starts, so turning the wheel during the save doesn't alter
    // what was sent. A rejection skips `close`.
    await save(picked);
    close();
  });
  return (
    <>
      <SheetTitle label={label}>
        <PressableOpacity
          accessibilityState={{ busy: pending, disabled: pending }}
          disabled={pending}
          onPress={press}
          style={styles.save}
        >
          <TextSemiBold style={[styles.saveLabel, pending && { opacity: 0.5 }]}>
            Zapisz
          </TextSemiBold>
        </PressableOpacity>
      </SheetTitle>
      <TimeWheel value={picked} onChange={setPicked} step={step} />
    </>
  );
}

type InputProps = {
  label: string;
  hour: number;
  minute: number;
  handleChange: (hours: number, minutes: number, field: string) => unknown;
  last?: boolean;
  /**
   * Tells the handler which time changed when two inputs share it, as with the "from" and "to" of
   * one time span.
   */
  field?: string;
};

/** A row with a time of day, which a sheet changes. */
export function InputTime({ label, hour, minute, handleChange, last, field = 'from' }: InputProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <SheetRow label={label} value={getTimeFromNumbers(hour, minute)} last={last} sheet={sheet} />
      <TimeSheet
        ref={sheet}
        label={label}
        time={{ hours: hour, minutes: minute }}
        save={({ hours, minutes }) => handleChange(hours, minutes, field)}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  save: { height: 44, justifyContent: 'center', paddingLeft: 16 },
  saveLabel: { fontSize: 16, color: theme.accent },
}));
