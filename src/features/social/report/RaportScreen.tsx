/*
 * Lets a member report a profile, a post or a comment with one reason and an optional description.
 * The route names what is reported, the form holds the two answers, and the header button submits
 * them through raportAPI. The screen closes once the report is saved.
 */
import { number, object, string } from 'valibot';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { FormTextArea } from '@/components/forms/FormTextArea';
import { Heading } from '@/components/Heading';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { useAppForm, type FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { raportAPI } from '../requests';

/** The service knows a reason by its number. */
export const raportReasons = [
  { value: 0, title: 'Treści reklamowe, spam' },
  { value: 1, title: 'Atakuje mnie lub narusza moje dobra osobiste' },
  { value: 2, title: 'Atakuje inne osoby' },
  { value: 3, title: 'Propagowanie nienawiści lub przemocy, treści drastyczne' },
  { value: 4, title: 'Treści o charakterze pornograficznym' },
] as const;

/** Tells the maker of a profile, a post or a comment that shouldn't be there. */
export default function RaportScreen() {
  const styles = useStyles();
  const close = useCloseScreen();
  const { id, type } = useRouteParams('SocialRaport');
  // Reason 0 is chosen from the start and string() accepts an empty text, so the form can be sent
  // untouched, as the first reason without a description.
  const form = useAppForm({
    defaultValues: { reason: 0, description: '' },
    rules: object({ reason: number(), description: string() }),
    // The id and type come from the route and aren't part of the form; the id is turned into a
    // string for the request whatever form the route gave it.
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
      <Heading style={styles.heading}>1. Wybierz powód zgłoszenia:</Heading>
      <Reasons form={form} />
      <Heading style={[styles.heading, styles.second]}>2. Dodatkowe informacje:</Heading>
      <FormTextArea
        form={form}
        name="description"
        label="Dodatkowe informacje"
        placeholder="Pole opcjonalne..."
        heights={{ least: 80, most: 400 }}
        style={styles.input}
      />
    </FormScroll>
  );
}

/**
 * The switches act as one choice, because all of them read and write the same field. With 2 held
 * only the third is on; selecting the last writes 4, which turns the third off in the same render.
 * No switch writes an empty choice, so there is always one reason.
 */
function Reasons({ form }: { form: FormOf<{ reason: number; description: string }> }) {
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

/**
 * The content has no side padding, so the headings and the input bring their own margin of 25 and
 * the switches get the full width.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  content: { paddingVertical: 20 },
  heading: { marginHorizontal: 25 },
  second: { marginTop: 32, marginBottom: 12 },
  input: {
    marginHorizontal: 25,
    padding: 12,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 16,
    lineHeight: 21,
  },
}));
