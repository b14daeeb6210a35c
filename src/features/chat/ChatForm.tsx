/*
 * Shows the field and button for a new message and checks the text before it is sent. The draft
 * lives in the form, and a text prepared elsewhere comes in through a prop, is merged into the
 * draft once and is then reported as taken. After a successful send the form is emptied first,
 * then the parent is told.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { check, maxLength, object, pipe, string } from 'valibot';
import { FormTextArea, MOST_LETTERS } from '@/components/forms/FormTextArea';
import { SendButton } from '@/components/forms/SendButton';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { fieldsMayGrow } from '@/platform/fieldsMayGrow';
import { sendMessage } from './useConversation';

/**
 * The upper limit counts the text as typed, the lower one without outer blanks: ' ab ' is refused,
 * '  abc ' passes.
 */
const rules = object({
  message: pipe(
    string(),
    maxLength(MOST_LETTERS, 'Maksymalna długość wiadomości to 8192 znaki.'),
    // It is sent as typed, blanks too.
    check((text) => text.trim().length >= 3, 'Wiadomość musi zawierać co najmniej 3 znaki'),
  ),
});

type Props = {
  /** A text that another screen has prepared, "" without one. It joins what is being typed. */
  prepared: string;
  onPreparedTaken: () => void;
  onSent: () => void;
};

/** The field of a new message. */
export function ChatForm({ prepared, onPreparedTaken, onSent }: Props) {
  const styles = useStyles();
  const form = useAppForm({
    of: 'chat', // one draft, whatever parameters the route has
    defaultValues: { message: '' },
    rules,
    onSubmit: ({ message }, key) => sendMessage(message, key),
    onSaved: () => {
      form.reset();
      onSent();
    },
  });
  const { value, onChange } = useField(form, 'message');

  // An effect event reads the latest `value` without making it a dependency; otherwise the effect
  // below would run at every letter.
  const takePrepared = useEffectEvent(() => {
    // 'Dzień dobry' and a prepared 'Proszę o pakiet.' are joined by an empty line. A field of mere
    // blanks is replaced, and a text already in it isn't added twice.
    if (!value.includes(prepared)) onChange(value.trim() ? `${value}\n\n${prepared}` : prepared);
    onPreparedTaken();
  });
  // A text that comes during sending waits: the effect runs again when `submitting` turns false.
  useEffect(() => {
    if (prepared !== '' && !form.submitting) takePrepared();
  }, [prepared, form.submitting]);

  return (
    <View style={styles.row}>
      <FormTextArea
        form={form}
        name="message"
        label="Twoja wiadomość"
        placeholder="Twoja wiadomość..."
        returnKeyType={fieldsMayGrow ? 'default' : 'none'}
        heights={{ least: 80, most: fieldsMayGrow ? 124 : 80 }}
        style={styles.field}
      />
      <SendButton form={form} label="Wyślij" size={52} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 12 },
  field: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 16,
    lineHeight: 21,
  },
}));
