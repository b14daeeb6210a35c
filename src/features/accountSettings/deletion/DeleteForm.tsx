import { View } from 'react-native';
import * as v from 'valibot';
import { FormInput } from '@/components/forms/FormInput';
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
import { Checkbox, ConfirmCheckbox } from './ConfirmCheckbox';

type Values = { reasons: string[]; password: string; confirmed: boolean };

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
    onSubmit: ({ reasons, password }) =>
      dispatch(deleteAccount({ reasons, description: '', password })),
  });
  const ticked = useField(form, 'reasons');
  const confirmed = useField(form, 'confirmed');

  /** The order of ticking counts: a reason ticked anew comes last. */
  const toggle = (reason: string) =>
    ticked.onChange(
      ticked.value.includes(reason)
        ? ticked.value.filter((other) => other !== reason)
        : [...ticked.value, reason],
    );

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
        <Checkbox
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
      <ConfirmCheckbox
        selected={confirmed.value}
        disabled={confirmed.disabled}
        onChange={confirmed.onChange}
        error={confirmed.error}
        touched={form.tried}
      />
      <StepBtn
        label="Usuń konto"
        btnAction={form.submit}
        disabled={form.tried && !form.valid}
        pending={form.submitting}
      />
    </FormScroll>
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
}));
