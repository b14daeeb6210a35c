import { number, object, string } from 'valibot';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { GrowingInput } from '@/components/GrowingInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm, type FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { raportAPI } from '../requests';

/** The service knows a reason by its number. */
export const raportReasons = [
  { value: 0, title: 'Treści reklamowe, spam' },
  { value: 1, title: 'Atakuje mnie lub narusza moje dobra osobiste' },
  { value: 2, title: 'Atakuje inne osoby' },
  { value: 3, title: 'Propagowanie nienawiści lub przemocy, treści drastyczne' },
  { value: 4, title: 'Treści o charakterze pornograficznym' },
] as const;

const MOST_LETTERS = 8192;

/** Tells the maker of a profile, a post or a comment that shouldn't be there. */
export default function RaportScreen() {
  const styles = useStyles();
  const close = useCloseScreen();
  const { id, type } = useRouteParams('SocialRaport');
  const form = useAppForm({
    defaultValues: { reason: 0, description: '' },
    rules: object({ reason: number(), description: string() }),
    onSubmit: (values) => raportAPI(String(id), type, values),
    onSaved: close,
  });
  useHeader({
    headerRight: () => (
      <HeaderBtn label="Wyślij zgłoszenie" handlePress={form.submit} pending={form.submitting} />
    ),
  });

  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <TextSemiBold accessibilityRole="header" style={styles.heading}>
        1. Wybierz powód zgłoszenia:
      </TextSemiBold>
      <Reasons form={form} />
      <TextSemiBold accessibilityRole="header" style={[styles.heading, styles.second]}>
        2. Dodatkowe informacje:
      </TextSemiBold>
      <Description form={form} />
    </FormScroll>
  );
}

type PartProps = { form: FormOf<{ reason: number; description: string }> };

function Reasons({ form }: PartProps) {
  const reason = useField(form, 'reason');
  return raportReasons.map(({ value, title }) => (
    <FormSwitch
      key={value}
      label={title}
      value={value === reason.value}
      onSelect={() => reason.onChange(value)}
      disabled={reason.disabled}
    />
  ));
}

function Description({ form }: PartProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { value, onChange, disabled } = useField(form, 'description');
  return (
    <GrowingInput
      accessibilityLabel="Dodatkowe informacje"
      value={value}
      onChangeText={onChange}
      editable={!disabled}
      maxLength={MOST_LETTERS}
      placeholder="Pole opcjonalne..."
      placeholderTextColor={theme.inputPlaceholder}
      leastHeight={80}
      mostHeight={400}
      style={styles.input}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  content: { paddingVertical: 20 },
  heading: { marginHorizontal: 25, fontSize: 18, color: theme.colorPrimary },
  second: { marginTop: 32, marginBottom: 12 },
  input: {
    marginHorizontal: 25,
    padding: 12,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 16,
    lineHeight: 21,
    color: theme.inputColor,
  },
}));
