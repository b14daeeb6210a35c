/*
 * One form serves new comments, answers and edits; the hidden values `edited` and `answered` tell
 * which is under way. A new `selected` record fills the form and focuses the input, submitting
 * calls `editComment` or `addComment`, and a save resets the form to a new comment. Closing the
 * keyboard also leaves the mode, unless it closed because of sending. A banner above the input
 * names the mode.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, View, type TextInput } from 'react-native';
import { check, maxLength, object, pipe, string } from 'valibot';
import { Collapsible } from '@/components/Collapsible';
import { FormTextArea, MOST_LETTERS } from '@/components/forms/FormTextArea';
import { SendButton } from '@/components/forms/SendButton';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { Selected } from './Comment';

type Props = {
  /** The comment that was chosen last, to be answered or changed. */
  selected?: Selected;
  /**
   * `key` comes from the form's submission and is not the key of an existing comment, unlike
   * `commentKey` below.
   */
  addComment: (text: string, key: string) => Promise<void>;
  editComment: (text: string, commentKey: string) => Promise<void>;
};

type Values = {
  message: string;
  /** Key of the comment that is changed, or name of the author who is answered; else a new one is written. */
  edited: string;
  answered: string;
};

const rules = object({
  message: pipe(
    string(),
    maxLength(MOST_LETTERS, 'Maksymalna długość komentarza to 8192 znaki.'),
    // It is sent as typed, blanks too.
    check((text) => text.trim() !== '', 'Komentarz musi zawierać co najmniej 1 znak'),
  ),
});

const NEW_COMMENT: Values = { message: '', edited: '', answered: '' };

function valuesFor({ action, comment }: Selected): Values {
  const { comment_poster: author, comment_text: message, comment_public_key: edited } = comment;
  if (action === 'edit') return { message, edited, answered: '' };
  const answered = author.name || author.login || '';
  return { message: `@${answered}: `, edited: '', answered };
}

/** The bar beneath a post in which comments are written, answered and changed. */
export function CommentForm({ selected, addComment, editComment }: Props) {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  const form = useAppForm<Values>({
    defaultValues: NEW_COMMENT,
    rules,
    // An empty `edited` means a new comment, so an answer takes the `addComment` path too.
    onSubmit: ({ message, edited }, key) =>
      edited ? editComment(message, edited) : addComment(message, key),
    // `form` is not assigned yet while these options are built; the function can name it because
    // it runs only after a save.
    onSaved: () => {
      form.reset();
    },
  });
  // The mode is read from the form's values instead of a state of its own, so resetting the form
  // is enough to end it.
  const edited = useField(form, 'edited').value;
  const answered = useField(form, 'answered').value;
  const isNew = edited === '' && answered === '';

  // A choice made during sending is dropped, not queued: the reset after the save would wipe the
  // text just loaded. As an effect event it reads the current `form` without making the effect
  // below depend on it.
  const begin = useEffectEvent((chosen: Selected) => {
    if (form.submitting) return;
    form.reset(valuesFor(chosen));
    input.current?.focus();
  });
  // Runs when the record changes, not its contents, so choosing the same comment again starts
  // over.
  useEffect(() => {
    if (selected) begin(selected);
  }, [selected]);

  const mode = edited
    ? 'Jesteś w trybie edycji komentarza'
    : `Odpowiadasz na komentarz użytkownika ${answered}`;
  // What the banner says while it folds away.
  const [lastMode, setLastMode] = useState(mode);
  // Setting state while rendering makes React render again at once. It stops there, as `lastMode`
  // then equals `mode`. In the new-comment state the old words stay, since `mode` would name
  // nobody.
  if (!isNew && mode !== lastMode) setLastMode(mode);

  /** When a comment is sent the keyboard closes too, but that doesn't end answering or editing. */
  const closesToSend = useRef(false);
  // The mark is set before submitting, so it already stands when the keyboard hides and `endMode`
  // asks for it.
  const send = () => {
    closesToSend.current = true;
    return form.submit();
  };
  // Leaving the keyboard discards an answer or an edit, but the draft of a new comment stays.
  const endMode = useEffectEvent(() => {
    if (!isNew && !closesToSend.current) form.reset();
  });
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => {
        // With the keyboard back, its next closing counts as leaving the mode again.
        closesToSend.current = false;
      }),
      Keyboard.addListener('keyboardDidHide', () => endMode()),
    ];
    // The listeners are added once and still see the current mode, because `endMode` is an effect
    // event. They have to go on unmount, as `Keyboard` outlives this form.
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return (
    <View style={styles.form}>
      <Collapsible isOpen={!isNew}>
        <Text accessibilityRole="alert" numberOfLines={1} style={styles.mode}>
          {lastMode}
        </Text>
      </Collapsible>
      <View style={styles.row}>
        <FormTextArea
          ref={input}
          form={form}
          name="message"
          label="Dodaj komentarz"
          placeholder="Dodaj komentarz..."
          heights={{ least: 36, most: 124 }}
          style={styles.input}
        />
        <SendButton form={form} label="Wyślij komentarz" size={36} onPress={send} />
        {!isNew && (
          <IconButton
            icon="close"
            label="Anuluj"
            size={36}
            color="#fff"
            disabled={form.submitting}
            hitSlop={4}
            action={() => {
              ignoreSecondTap(); // the button that sends moves here
              // Clears text and markers together, which also folds the banner and takes this
              // button away.
              form.reset();
            }}
            style={styles.cancel}
          />
        )}
      </View>
    </View>
  );
}

/**
 * One line of text is 20 high with 8 above and below, which makes the least height of 36 and
 * matches the buttons. At most 124 leaves 108 for text, a little over five lines. `flex-end` keeps
 * the buttons at the bottom as the input grows.
 */
const useStyles = makeStyles((theme) => ({
  form: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  mode: { minHeight: 30, fontSize: 13, lineHeight: 24, color: theme.colorSecondary },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  input: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 15,
    lineHeight: 20,
    backgroundColor: theme.mode === 'light' ? '#f1f3f6' : theme.bg,
  },
  cancel: { borderRadius: 10, backgroundColor: '#000' },
}));
