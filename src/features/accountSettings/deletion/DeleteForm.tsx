/*
 * Collects the reasons for leaving, the password and a consent in one form, then dispatches
 * `deleteAccount`. All three values live in the form object; the rows and inputs only show them
 * and report changes. The password and the consent are bound by field name, whereas the reasons
 * share one array field that `toggle` rewrites. The rules decide whether the values are valid, and
 * the submit button follows the form's state.
 */
import { Pressable, View } from 'react-native';
import * as v from 'valibot';
import { FormCheckbox } from '@/components/forms/FormCheckbox';
import { FormInput } from '@/components/forms/FormInput';
import { resting } from '@/components/forms/resting';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Text } from '@/components/Text';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { deleteAccount } from '@/features/account/actions/deleteAccount';
import { Header } from '../inputs/Header';
import { StepBtn } from '../inputs/StepBtn';
import { passwordRules } from '../passwordRules';

/**
 * `reasons` holds the `value` codes from the list below, not the labels that the user reads.
 */
type Values = { reasons: string[]; password: string; confirmed: boolean };

/**
 * An empty list of reasons passes, so ticking one is not required. The consent must be true, not
 * merely a boolean: its default of false fails the check and gives the message.
 */
const rules = v.object({
  reasons: v.array(v.string()),
  password: passwordRules('Proszę podać obecne hasło.'),
  confirmed: v.pipe(
    v.boolean(),
    v.check((confirmed) => confirmed, 'Proszę zaakceptować warunki usunięcia konta.'),
  ),
});

/** Asks for the reasons, the password and a last yes, and closes the account. */
export function DeleteForm() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const form = useAppForm<Values>({
    defaultValues: { reasons: [], password: '', confirmed: false },
    rules,
    // `confirmed` is checked by the rules but not sent. The form has no input for `description`,
    // so it goes out empty. The dispatch result is returned, which hands the outcome to the form
    // instead of dropping it.
    onSubmit: ({ reasons, password }) =>
      dispatch(deleteAccount({ reasons, description: '', password })),
  });
  // One field for all the rows, so they share its value and its disabled state. Changes go in as a
  // new array, never by altering the old one: from [a, b], pressing a gives [b], and pressing it
  // again gives [b, a]. The `includes` test also keeps a code from appearing twice.
  const ticked = useField(form, 'reasons');

  /** The order of ticking counts: a reason ticked anew comes last. */
  const toggle = (reason: string) =>
    ticked.onChange(
      ticked.value.includes(reason)
        ? ticked.value.filter((other) => other !== reason)
        : [...ticked.value, reason],
    );

  // The submit button stays enabled on the untouched form although that is invalid, because
  // `tried` is still false; this lets a first press happen. After a try it is disabled for as long
  // as the values break a rule.
  return (
    <FormScroll>
      <Header title="Usuwanie konta" />
      <View style={styles.warning}>
        <Text style={styles.danger}>
          Informujemy, że usunięcie konta jest nieodwracalne. Wszelkie dane zostaną utracone.
        </Text>
        <Text style={styles.text}>
          {
            'W przypadku wykupionych usług usunięcie konta jest równoznaczne z potwierdzeniem ich realizacji.\nUsunięcie konta nie anuluje aktywnej subskrypcji*.'
          }
        </Text>
        <Text style={styles.text}>
          Aby rozpocząć procedurę, prosimy o zaznaczenie powodu rezygnacji. Twoja opinia pomoże nam
          udoskonalić nasze usługi.
        </Text>
      </View>
      {reasons.map(({ value, label }) => (
        <Reason
          key={value}
          label={label}
          selected={ticked.value.includes(value)}
          disabled={ticked.disabled}
          onSelect={() => toggle(value)}
        />
      ))}
      <Text style={styles.passwordTitle}>Podaj aktualne hasło w celu potwierdzenia procedury:</Text>
      <FormInput
        form={form}
        name="password"
        label="Twoje hasło"
        secure
        textContentType="password"
      />
      <FormCheckbox form={form} name="confirmed" style={styles.consent}>
        <Text style={styles.consentText}>Tak, chcę trwale usunąć konto</Text>
        <Text style={styles.consentNote}>{NOTE}</Text>
      </FormCheckbox>
      <StepBtn
        label="Usuń konto"
        btnAction={form.submit}
        disabled={form.tried && !form.valid}
        pending={form.submitting}
      />
    </FormScroll>
  );
}

/**
 * The asterisk answers the one after "subskrypcji" in the warning at the top of the form, so the
 * two have to stay together. Being declared below the component is fine, as it is read at render,
 * after the module has loaded.
 */
const NOTE = `Informujemy, że dane dotyczące zamówienia, zawierające Państwa dane osobowe, zostaną zarchiwizowane i usunięte zgodnie z obowiązującym prawem po upływie okresu przedawnienia roszczeń. Przez ten okres dostęp do danych posiadać będzie wyłącznie Inspektor Ochrony Danych wyznaczony przez Administratora.

* W celu anulowania aktywnej subskrypcji prosimy o kontakt z jej administratorem.`;

type ReasonProps = {
  label: string;
  selected: boolean;
  disabled: boolean;
  /**
   * Called for ticking and unticking alike; `toggle` works out which of the two it is.
   */
  onSelect: () => void;
};

/**
 * One row of the reasons list. It stays a plain view of the shared array: `selected` is worked out
 * by the form for each code, so the row needs no state that could drift from the form's value.
 */
function Reason({ label, selected, disabled, onSelect }: ReasonProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={onSelect}
      style={[styles.reason, disabled && resting]}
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

/** Why people leave, as the service knows it and as they read it. */
const reasons = [
  { value: 'another-account', label: 'Mam już inne konto' },
  { value: 'unsatisfactory-app', label: 'Aplikacja nie spełniła moich oczekiwań' },
  { value: 'unsatisfactory-service', label: 'Usługa nie spełniła moich oczekiwań' },
  { value: 'too-many-mails', label: 'Dostaję zbyt wiele wiadomości e-mail' },
  { value: 'dont-want-to-say', label: 'Nie chcę podawać' },
];

/**
 * `selectedLabel` holds only a colour, laid over `reasonLabel` when ticked. The icon takes its
 * colour from these same entries, so box and text change together.
 */
const useStyles = makeStyles((theme) => ({
  warning: { gap: 15, paddingHorizontal: 25, paddingBottom: 15 },
  danger: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: theme.danger },
  text: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  passwordTitle: {
    marginTop: 20,
    paddingHorizontal: 25,
    fontSize: 15,
    fontWeight: 'bold',
    color: theme.colorPrimary,
  },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginHorizontal: 25,
  },
  reasonLabel: { flex: 1, fontSize: 16, color: theme.inputPlaceholder },
  selectedLabel: { color: theme.colorPrimary },
  consent: { marginTop: 15, paddingHorizontal: 25 },
  consentText: { fontSize: 16, lineHeight: 24, color: theme.colorPrimary },
  consentNote: { marginTop: 5, fontSize: 12, lineHeight: 16, color: theme.inputPlaceholder },
}));
