/*
 * Asks for the partner's address and sends the invitation, with the field and the button side by
 * side in the card of a StatusView. The return key and the button both call form.submit, so
 * validation and sending take one path.
 */
import { View, StyleSheet } from 'react-native';
import { object } from 'valibot';
import { FormButton } from '@/components/FormButton';
import { EmailInput } from '@/components/forms/EmailInput';
import { emailRules } from '@/core/forms/rules';
import { useAppForm } from '@/core/forms/useAppForm';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { invitePartner } from '../actions/changePartnership';
import { StatusView } from './StatusView';

const rules = object({ email: emailRules });

/** Nobody is linked or invited: the user may invite somebody. */
export function InvitationForm() {
  const dispatch = useAppDispatch();
  const form = useAppForm({
    defaultValues: { email: '' },
    rules,
    // Returning the promise lets the form know how long the sending lasts; form.submitting then
    // drives the button's pending look.
    onSubmit: ({ email }) => dispatch(invitePartner(email)),
  });
  // The field takes the width that the button leaves. The button locks only once a try has been
  // made and the input is invalid, so an untouched form can be submitted.
  return (
    <StatusView
      icon="link"
      title="Wyślij zaproszenie"
      subtitle="Powiąż konta podając adres e-mail przypisany do konta partnera z aktywnym planem dietetycznym!"
    >
      <View style={styles.row}>
        <View style={styles.field}>
          <EmailInput
            form={form}
            name="email"
            label="Adres e-mail partnera"
            onReturn={form.submit}
          />
        </View>
        <View style={styles.button}>
          <FormButton
            label="Wyślij"
            btnAction={form.submit}
            disabled={form.tried && !form.valid}
            pending={form.submitting}
          />
        </View>
      </View>
    </StatusView>
  );
}

// The shared controls keep the distances of a form in which each fills a line of its own.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 12 },
  field: { flex: 1, marginHorizontal: -25 },
  button: { marginVertical: -10, marginHorizontal: -25 },
});
