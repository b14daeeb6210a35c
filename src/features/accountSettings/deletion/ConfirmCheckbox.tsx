/*
 * Draws two kinds of checkbox row: the final consent with its legal note and error, and a plain
 * row for one reason. Neither holds state, so a press only reports to the parent, which passes the
 * new `selected` back. The two report differently: the consent sends its next value, the reason
 * sends nothing.
 */
import { Pressable, View } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * The blank line inside the template literal is part of the text and sets the footnote apart from
 * the paragraph above it.
 */
const NOTE = `Informujemy, że dane dotyczące zamówienia, zawierające Państwa dane osobowe, zostaną zarchiwizowane i usunięte zgodnie z obowiązującym prawem po upływie okresu przedawnienia roszczeń. Przez ten okres dostęp do danych posiadać będzie wyłącznie Inspektor Ochrony Danych wyznaczony przez Administratora.

* W celu anulowania aktywnej subskrypcji prosimy o kontakt z jej administratorem.`;

type Props = {
  selected?: boolean;
  /**
   * Receives the value after the press, not the current one: an unticked box calls it with true.
   */
  onChange: (selected: boolean) => void;
  /**
   * Undefined means no error. The row tests for exactly that, so any string counts as one once
   * `touched` is set.
   */
  error?: string;
  /** The error may be shown. */
  touched: boolean;
  /**
   * Blocks the press and also dims the row to half opacity.
   */
  disabled: boolean;
};

/** The user's explicit yes, with what happens to the data. */
export function ConfirmCheckbox({ selected = false, onChange, error, touched, disabled }: Props) {
  // With `selected` left out the box counts as unticked, so the first press reports true.
  const styles = useStyles();
  return (
    <View style={styles.container}>
      <Pressable
        role="checkbox"
        aria-checked={selected}
        disabled={disabled}
        onPress={() => onChange(!selected)}
        style={[styles.row, disabled && styles.resting]}
      >
        <Icon
          name={selected ? 'checkbox-outline' : 'square-outline'}
          size={24}
          color={styles.label.color}
        />
        <View style={styles.texts}>
          <Text style={styles.label}>Tak, chcę trwale usunąć konto</Text>
          <Text style={styles.note}>{NOTE}</Text>
        </View>
      </Pressable>
      {touched && error !== undefined && <ErrorText text={error} style={styles.error} />}
    </View>
  );
}

type CheckboxProps = {
  label: string;
  selected: boolean;
  disabled: boolean;
  /**
   * Carries no value, so the parent has to know which reason the row stands for and whether to add
   * or remove it.
   */
  onSelect: () => void;
};

/** One of several reasons to tick. */
export function Checkbox({ label, selected, disabled, onSelect }: CheckboxProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={onSelect}
      style={[styles.reason, disabled && styles.resting]}
    >
      <Icon
        name={selected ? 'checkbox-outline' : 'square-outline'}
        size={30}
        color={selected ? styles.selectedLabel.color : styles.reasonLabel.color}
      />
      <Text style={[styles.reasonLabel, selected && styles.selectedLabel]}>{label}</Text>
    </Pressable>
  );
}

/**
 * Shared by both components: `row` and `label` belong to the consent, `reason` and `reasonLabel`
 * to the plain row, and `resting` dims either.
 */
const useStyles = makeStyles((theme) => ({
  container: { marginTop: 15, paddingHorizontal: 25 },
  resting: { opacity: 0.5 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  label: { fontSize: 16, lineHeight: 24, color: theme.colorPrimary },
  note: { marginTop: 5, fontSize: 12, lineHeight: 16, color: theme.inputPlaceholder },
  error: { marginTop: 8, fontSize: 12, lineHeight: 16, color: theme.danger },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginHorizontal: 25,
  },
  reasonLabel: { flex: 1, fontSize: 16, color: theme.inputPlaceholder },
  selectedLabel: { color: theme.colorPrimary },
}));
