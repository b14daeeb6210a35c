/*
 * The building blocks of the community profile's form: a heading, a switch bound to one field, the
 * row of the city, and three ready groups of them. None keeps values of its own; each reads and
 * writes the form it is given through useField, so the screen that owns the form decides when they
 * are checked and sent. The names of the fields have to match the keys of SocialProfileSettings,
 * which the types enforce.
 */
import { useRef } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import { View, type TextInput as NativeTextInput } from 'react-native';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { Heading } from '@/components/Heading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Switch } from '@/components/Switch';
import { TextInput } from '@/components/TextInput';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { SocialProfileSettings } from '../records';
import { MOST_CITY_LETTERS } from './profileSettings';

type Form<Values extends FieldValues> = FormOf<Values>;

/** Heads a step of the settings. */
export function StepHeading({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Heading size={17} style={styles.heading}>
      {children}
    </Heading>
  );
}

/**
 * The type of name admits only fields that hold a boolean: 'perm_age' fits, while 'address_city'
 * is refused by the compiler.
 */
type SocialSwitchProps<Values extends FieldValues> = {
  form: Form<Values>;
  name: FieldPathByValue<Values, boolean>;
  title: string;
  /** It is on for good, and says so. */
  required?: boolean;
};

/**
 * Bound to any form with boolean fields, not just the profile's. A required switch gets a star,
 * "Twój login *", and can't be pressed. It doesn't set the value itself, though: it shows what the
 * form holds, so the default has to be true already, as getUpdateFields sees to for perm_login.
 */
export function SocialSwitch<Values extends FieldValues>({
  form,
  name,
  title,
  required = false,
}: SocialSwitchProps<Values>) {
  const { value, onChange, disabled } = useField(form, name);
  return (
    <FormSwitch
      label={required ? `${title} *` : title}
      value={value}
      onSelect={(isOn) => onChange(isOn as FieldPathValue<Values, typeof name>)}
      disabled={required || disabled}
    />
  );
}

/** The city and whether others see it. Whoever presses the field wants to be seen there. */
export function FieldCity({ form }: { form: Form<SocialProfileSettings> }) {
  const styles = useStyles();
  const theme = useTheme();
  const input = useRef<NativeTextInput>(null);
  // One row edits two fields. Switching the city off changes only this one: the text stays in
  // address_city, dimmed, and is still among the form's values.
  const isShown = useField(form, 'perm_address_city');
  const city = useField(form, 'address_city');
  // The input can't be edited until a render has seen the new value, and focusing it before that
  // would not open it for typing. The timeout, though without a delay, lets the press handler
  // finish and the render happen first. By then the input may be gone, hence the optional call.
  const show = () => {
    isShown.onChange(true);
    setTimeout(() => input.current?.focus());
  };
  // While the city is hidden, an unseen pressable lies over the input and catches the press that
  // the locked input would not act on; once the city is shown it goes away, so that presses reach
  // the text. The stored null is displayed as an empty text. The limit on length is the same
  // constant that profileRules check, so typing can't run past what they accept.
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextInput
          ref={input}
          accessibilityLabel="Miasto"
          accessibilityHint={city.error}
          aria-invalid={city.error !== undefined}
          value={city.value ?? ''}
          onChangeText={city.onChange}
          editable={isShown.value && !city.disabled}
          maxLength={MOST_CITY_LETTERS}
          placeholder="Miasto..."
          placeholderTextColor={theme.inputPlaceholder}
          style={[
            styles.input,
            !isShown.value && styles.dimmed,
            city.error !== undefined && styles.wrong,
          ]}
        />
        {!isShown.value && (
          <PressableOpacity
            accessibilityLabel="Pokaż miasto"
            onPress={show}
            pressedOpacity={1}
            style={styles.cover}
          />
        )}
      </View>
      <Switch
        label="Miasto widoczne dla innych"
        value={isShown.value}
        onChange={isShown.onChange}
        disabled={isShown.disabled}
      />
    </View>
  );
}

/**
 * Unlike SocialSwitch, the groups are tied to the profile's own fields, since they name them
 * outright.
 */
type FieldsProps = { form: Form<SocialProfileSettings> };

/** What others see of the member: first who it is, then the rest. */
export const IdentityFields = ({ form }: FieldsProps) => (
  <>
    <SocialSwitch form={form} name="perm_login" title="Twój login" required />
    <SocialSwitch form={form} name="perm_avatar" title="Avatar" />
    <SocialSwitch form={form} name="perm_name" title="Imię i nazwisko" />
    <FieldCity form={form} />
  </>
);

/**
 * A switch added here also needs its key in registerDefaultFields: getUpdateFields goes through
 * those keys alone, so the form would otherwise start without a value for it.
 */
export const DetailFields = ({ form }: FieldsProps) => (
  <>
    <SocialSwitch form={form} name="perm_age" title="Wiek" />
    <SocialSwitch form={form} name="perm_gender" title="Płeć" />
    <SocialSwitch form={form} name="perm_weight" title="Waga" />
    <SocialSwitch form={form} name="perm_badges" title="Zdobyte odznaki" />
    <SocialSwitch form={form} name="perm_challenges" title="Wyzwania" />
    <SocialSwitch form={form} name="perm_favorite_articles" title="Ulubione artykuły" />
  </>
);

/** By what others find the member. */
export const SearchFields = ({ form }: FieldsProps) => (
  <>
    <SocialSwitch form={form} name="perm_search_name" title="Imię i nazwisko" />
    <SocialSwitch form={form} name="perm_search_phone" title="Numer telefonu" />
    <SocialSwitch form={form} name="perm_search_email" title="Adres e-mail" />
    <SocialSwitch form={form} name="perm_search_address_city" title="Miasto" />
  </>
);

/**
 * The cover stretches to the edges of field, which holds the input but not the switch beside it.
 * In the input's list of styles wrong comes last, so its border colour wins over the usual one.
 */
const useStyles = makeStyles((theme) => ({
  heading: {
    marginTop: 24,
    marginBottom: 8,
    marginHorizontal: 25,
    lineHeight: 23,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 60,
    marginHorizontal: 25,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  field: { flex: 1 },
  input: {
    height: 42,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
    fontSize: 17,
    color: theme.inputColor,
  },
  dimmed: { opacity: 0.5 },
  wrong: { borderColor: '#e00735' },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
}));
