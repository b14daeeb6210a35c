/*
 * Shows a setting as a row and lets the user change it from a radio list in a bottom sheet. The
 * selected value stays with the caller: a tap hands the new value to `handleChange`, and the mark
 * moves only when a new `selected` comes back. One ref links the parts, as the row opens the sheet
 * through it and a variant closes it after its save.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { Text } from '@/components/Text';
import { isSameId } from '@/core/lists/isSameId';
import { sleep } from '@/core/sleep';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useIfThere } from '@/core/useIfThere';
import type { Choice } from '../categories';
import { SheetTitle, SheetRow } from './SheetRow';

type Props = {
  label: string;
  variants: Choice[];
  selected: number;
  /**
   * May return a promise. The tapped variant awaits it, so the sheet stays open while the save
   * runs.
   */
  handleChange: (field: string, value: number) => unknown;
  last?: boolean;
  /**
   * Handed back as the first argument of `handleChange`, so one handler can serve several inputs.
   */
  field?: string;
  height?: number;
};

/** Long enough to see the mark move. */
const CLOSING_PAUSE_MS = 300;

/** A row with one choice out of a list; a tap in its sheet saves. */
export function InputSelect(props: Props) {
  const { label, variants, selected, height = 250 } = props;
  const sheet = useRef<BottomSheetHandle>(null);
  // `isSameId` also decides which variant carries the mark, so row and list agree. A `selected`
  // that matches no variant doesn't throw: the fallback takes the label's place.
  const text = variants.find(({ value }) => isSameId(value, selected))?.label ?? '';

  return (
    <>
      <SheetRow label={label} value={text} last={props.last} sheet={sheet} />
      <BottomSheet ref={sheet} label={label} height={height} scrolls>
        <SheetTitle label={label} />
        <ScrollView role="radiogroup" aria-label={label}>
          <OnePressAtATime>
            {variants.map((variant) => (
              <Variant
                key={variant.value}
                label={variant.label}
                isSelected={isSameId(variant.value, selected)}
                choose={() => props.handleChange(props.field ?? '', variant.value)}
                close={() => void sheet.current?.close()}
              />
            ))}
          </OnePressAtATime>
        </ScrollView>
      </BottomSheet>
    </>
  );
}

type VariantProps = {
  label: string;
  isSelected: boolean;
  choose: () => unknown;
  close: () => void;
};

/**
 * Tapping the variant that is already selected still saves and closes, only without a spinner.
 */
function Variant({ label, isSelected, choose, close }: VariantProps) {
  const styles = useStyles();
  const theme = useTheme();
  const closeIfThere = useIfThere(close);
  const chooseAndClose = async () => {
    // A rejection here skips both the pause and the close, leaving the sheet open for another try.
    await choose();
    // If the save has changed `selected`, `spins` is false by now and the filled mark is in view
    // for 300 ms before the sheet goes.
    await sleep(CLOSING_PAUSE_MS);
    closeIfThere();
  };
  return (
    <BusyPressable
      accessibilityRole="radio"
      accessibilityLabel={label.trim()}
      accessibilityState={{ checked: isSelected }}
      action={chooseAndClose}
      spins={!isSelected}
      spinnerColor={theme.accent}
      style={styles.variant}
    >
      {(spinner) => (
        <>
          <Text numberOfLines={1} style={[styles.label, !isSelected && styles.otherLabel]}>
            {label}
          </Text>
          {spinner ?? (
            <Icon
              name={isSelected ? 'radio-button-on' : 'radio-button-off'}
              color={isSelected ? theme.accent : theme.colorThird}
            />
          )}
        </>
      )}
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  label: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  otherLabel: { color: theme.colorSecondary },
  variant: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 16,
  },
}));
