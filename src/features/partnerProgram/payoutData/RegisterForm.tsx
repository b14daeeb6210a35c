/*
 * Collects a partner's payout data and sends it, both for joining and for later changes. The
 * starting values come from the profile in the store through `readPpData`, and the rules are a
 * function of the data, so the company fields are checked only for a company. Sending dispatches
 * `becomePartner` or `updatePayoutData`; both resolve with a `profile` promise, which is awaited
 * before the screen is left.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import * as v from 'valibot';
import { Collapsible } from '@/components/Collapsible';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { resting } from '@/components/forms/resting';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { navigate } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { settings } from '@/core/settings';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PpData } from '../records';
import { companyValidators, PpValidators } from './ppValidators';
import { becomePartner, readPpData, updatePayoutData } from './savePayoutData';

/**
 * For a private person the two company fields may hold any string, also an empty one. They stay
 * listed because `v.object` leaves unlisted keys out of its output.
 */
const anyText = { company_name: v.string(), company_taxid: v.string() };

/**
 * Needs the data because the schema depends on `company`: a NIP of "12345" makes the form invalid
 * while it is true, and no longer counts once it is false.
 */
const rules = ({ company }: PpData) =>
  v.object({
    ...PpValidators,
    company: v.boolean(),
    ...(company ? companyValidators : anyText),
  });

/** Who gets the commission and where. It makes somebody a partner, or with `update` changes the data. */
export function RegisterForm({ update = false }: { update?: boolean }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const screen = useNavigation();
  // The defaults are selected from the store, so a profile loaded while the form is open can reach
  // it; the settings screen relies on this. `readPpData` is memoised and gives the same object as
  // long as the selected data is the same.
  const form = useAppForm({
    defaultValues: useAppSelector(readPpData),
    rules,
    // Only joining needs the key, by which `sendOnce` avoids a second registration. An update is
    // checked by comparing the stored data instead.
    onSubmit: (data, key) => dispatch(update ? updatePayoutData(data) : becomePartner(data, key)),
    onSaved: async ({ profile }) => {
      // After joining this promise may reject; the lines below are then skipped and the form stays
      // open. After an update it comes wrapped in `attempt`, so a failed read doesn't keep the
      // screen open.
      await profile;
      // The wait may outlast the user's stay here: whoever has left the form after joining is not
      // pulled to the success screen.
      if (update) close();
      else if (screen.isFocused()) navigate('PpRegisterSuccess');
    },
  });
  const company = useField(form, 'company');

  // The button is blocked only after an attempt with data that is still invalid. Until then it can
  // be pressed with empty fields, which brings out their messages.
  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <TextSemiBold style={styles.title}>Podstawowe informacje</TextSemiBold>
      <View style={styles.row}>
        <View style={styles.half}>
          <FormInput form={form} name="name" label="Imię" />
        </View>
        <View style={styles.half}>
          <FormInput form={form} name="surname" label="Nazwisko" />
        </View>
      </View>
      <FormInput form={form} name="phone" label="Numer telefonu" keyboardType="phone-pad" />

      <TextSemiBold style={styles.title}>Adres</TextSemiBold>
      <FormInput form={form} name="address_street" label="Ulica, numer domu / lokalu" />
      <FormInput form={form} name="address_region" label="Region" />
      <View style={styles.row}>
        <View style={styles.half}>
          <FormInput form={form} name="address_city" label="Miasto" />
        </View>
        <View style={styles.half}>
          <FormInput form={form} name="address_postalcode" label="Kod pocztowy" />
        </View>
      </View>

      <View style={styles.space} />
      <FormInput form={form} name="bank_number" label="Numer konta bankowego" />
      <Text style={styles.note}>(Na to konto przelejemy Twoją prowizję)</Text>
      <IsCompany
        value={company.value}
        handleChange={company.onChange}
        disabled={company.disabled}
      />
      <Collapsible isOpen={company.value}>
        <FormInput form={form} name="company_name" label="Nazwa firmy" />
        <FormInput form={form} name="company_taxid" label="NIP" />
      </Collapsible>

      <Terms />
      <SubmitButton form={form} label="Potwierdź i dołącz!" disabled={form.tried && !form.valid} />
    </FormScroll>
  );
}

type IsCompanyProps = {
  value: boolean;
  handleChange: (isCompany: boolean) => void;
  disabled: boolean;
};

/**
 * A choice of two where each option stands for a fixed boolean: with `value` false, "Osoba
 * Fizyczna" is checked because false === false. Pressing the chosen option hands over the same
 * value again, so it can't be switched off.
 */
function IsCompany({ value, handleChange, disabled }: IsCompanyProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Without `as const` the pairs would widen to arrays of string or boolean, and `isFirm` would no
  // longer fit `handleChange`.
  const options = [
    ['Osoba Fizyczna', false],
    ['Firma', true],
  ] as const;
  return (
    <View role="radiogroup" style={styles.options}>
      {options.map(([label, isFirm]) => (
        <PressableOpacity
          key={label}
          role="radio"
          accessibilityState={{ checked: value === isFirm, disabled }}
          disabled={disabled}
          onPress={() => handleChange(isFirm)}
          style={[styles.option, disabled && resting]}
        >
          <Icon
            name={value === isFirm ? 'radio-button-on' : 'radio-button-off'}
            size={24}
            color={theme.accent}
          />
          <Text style={styles.optionLabel}>{label}</Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The link is nested in the text so that it flows with the sentence; the explicit {' '} keeps the
 * space that JSX drops at a line's end.
 */
function Terms() {
  const styles = useStyles();
  return (
    <Text style={styles.terms}>
      Dołączając, potwierdzasz, że akceptujesz{' '}
      <TextLink address={`${settings.siteOrigin}/regulamin`} style={styles.link}>
        regulamin
      </TextLink>
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 8 },
  title: { marginTop: 20, marginHorizontal: 25, fontSize: 18, color: theme.colorPrimary },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  space: { height: 24 },
  note: { marginHorizontal: 40, fontSize: 13, color: theme.inputPlaceholder },
  options: { flexDirection: 'row', marginVertical: 12, marginHorizontal: 25 },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  optionLabel: { flexShrink: 1, fontSize: 16, color: theme.colorPrimary },
  terms: {
    marginVertical: 12,
    marginHorizontal: 25,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  link: { color: theme.accent },
}));
