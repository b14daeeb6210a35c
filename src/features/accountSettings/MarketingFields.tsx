/*
 * Lets the user switch the consents for e-mail and phone and saves them together. Stored values
 * are turned into booleans to start the form, the switches change the form alone, and the save
 * button dispatches the update. The screen closes through `onSaved`.
 */
import { ScrollView } from 'react-native';
import * as v from 'valibot';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { updateProfileMarketing } from '@/features/account/actions/updateProfile';
import { isConsentGranted } from '@/features/account/isConsentGranted';
import { marketingDescription } from '@/features/account/marketingDescription';
import { getSettingsData } from '@/features/account/selectors';
import { Header } from './inputs/Header';
import { StepBtn } from './inputs/StepBtn';

/** Whether the maker may write or call with offers. */
export function MarketingFields() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { marketingEmail, marketingPhone } = useAppSelector(getSettingsData);
  // The conversion is needed because the rules accept booleans only; a stored 'true' or 1 would
  // fail `v.boolean()`.
  const form = useAppForm({
    defaultValues: {
      marketingEmail: isConsentGranted(marketingEmail),
      marketingPhone: isConsentGranted(marketingPhone),
    },
    rules: v.object({ marketingEmail: v.boolean(), marketingPhone: v.boolean() }),
    // Both consents are sent, even if just one was switched. The new names avoid shadowing the
    // stored values read above.
    onSubmit: ({ marketingEmail: byEmail, marketingPhone: byPhone }) =>
      dispatch(updateProfileMarketing({ email: byEmail, phone: byPhone })),
    onSaved: close,
  });
  // Each field brings its value, its setter and its disabled flag, which go straight to a switch.
  const email = useField(form, 'marketingEmail');
  const phone = useField(form, 'marketingPhone');

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Header title="Zgody marketingowe" description={marketingDescription} />
      <FormSwitch
        label="Lista mailingowa"
        value={email.value}
        onSelect={email.onChange}
        disabled={email.disabled}
      />
      <FormSwitch
        label="Numer telefonu"
        value={phone.value}
        onSelect={phone.onChange}
        disabled={phone.disabled}
      />
      <StepBtn label="Zapisz zmiany" btnAction={form.submit} pending={form.submitting} />
    </ScrollView>
  );
}
