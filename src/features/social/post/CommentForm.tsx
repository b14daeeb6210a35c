import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, View, type TextInput } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { GrowingInput } from '@/components/GrowingInput';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { signInNumber } from '@/core/api/signInNumber';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import type { Selected } from './Comment';

type Props = {
  postKey: string;
  /** The comment that is answered or changed; without one a new comment is written. */
  selected: Selected;
  setSelected: (selected: Selected) => void;
  addComment: (text: string, draft: string) => Promise<void>;
  editComment: (text: string, key: string) => Promise<void>;
};

const MOST_LETTERS = 8192;

/** New comments that couldn't be sent: whoever leaves the post finds theirs there on return. */
const unsent = new Map<string, { text: string; draft: string }>();

const nameOfForm = (postKey: string) => `${signInNumber.current()} ${postKey}`;

const beginComment = (postKey: string) =>
  unsent.get(nameOfForm(postKey)) ?? { text: '', draft: uuidv4() };

const nameOf = ({ comment }: NonNullable<Selected>) =>
  comment.comment_poster.name || comment.comment_poster.login || '';

/** What the field holds when a comment is chosen. */
function textFor(selected: Selected): string {
  if (!selected) return '';
  if (selected.action === 'reply') return `@${nameOf(selected)}: `;
  return selected.comment.comment_text;
}

/** The bar beneath a post in which comments are written, answered and changed. */
export function CommentForm({ postKey, selected, setSelected, addComment, editComment }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const input = useRef<TextInput>(null);
  const [begun] = useState(() => beginComment(postKey));
  const [text, setText] = useState(begun.text);
  const [draft, setDraft] = useState(begun.draft);
  const [wasRefused, setWasRefused] = useState(false);

  const [last, setLast] = useState(selected);
  if (selected !== last) {
    setLast(selected);
    setText(textFor(selected));
    setWasRefused(false);
  }
  useEffect(() => {
    if (selected) input.current?.focus();
  }, [selected]);
  // What the banner says while it folds away.
  const [mode, setMode] = useState(selected);
  if (selected && selected !== mode) setMode(selected);

  /** The keyboard goes for a comment that is on its way: that ends no mode. */
  const closesToSend = useRef(false);
  const isEmpty = text.trim() === '';
  const send = useOnePressAtATime(async () => {
    if (isEmpty) return setWasRefused(true);
    closesToSend.current = true;
    Keyboard.dismiss();
    if (selected?.action === 'edit') {
      await editComment(text, selected.comment.comment_public_key);
    } else {
      const name = nameOfForm(postKey);
      unsent.delete(name);
      await addComment(text, draft).catch((failure) => {
        unsent.set(name, { text, draft });
        throw failure;
      });
      setDraft(uuidv4());
    }
    setSelected(null);
    setText('');
    setWasRefused(false);
  });

  const write = (typed: string) => {
    setText(typed);
    // What waits for its author's return is what they last made of it.
    const name = nameOfForm(postKey);
    if (selected || !unsent.has(name)) return;
    if (typed.trim() === '') unsent.delete(name);
    else unsent.set(name, { text: typed, draft });
  };

  const endMode = useEffectEvent(() => {
    if (!closesToSend.current) setSelected(null);
  });
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => {
        closesToSend.current = false;
      }),
      Keyboard.addListener('keyboardDidHide', () => endMode()),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  const rests = send.pending || (wasRefused && isEmpty);
  return (
    <View style={styles.form}>
      <Collapsible isOpen={selected !== null}>
        <Text accessibilityRole="alert" numberOfLines={1} style={styles.mode}>
          {mode?.action === 'edit'
            ? 'Jesteś w trybie edycji komentarza'
            : `Odpowiadasz na komentarz użytkownika ${mode ? nameOf(mode) : ''}`}
        </Text>
      </Collapsible>
      <View style={styles.row}>
        <GrowingInput
          ref={input}
          accessibilityLabel="Dodaj komentarz"
          value={text}
          onChangeText={write}
          editable={!send.pending}
          maxLength={MOST_LETTERS}
          placeholder="Dodaj komentarz..."
          placeholderTextColor={theme.inputPlaceholder}
          leastHeight={36}
          mostHeight={124}
          style={styles.input}
        />
        <PressableOpacity
          accessibilityLabel="Wyślij komentarz"
          accessibilityState={{ disabled: rests, busy: send.pending }}
          disabled={rests}
          hitSlop={4}
          onPress={send.press}
          style={[styles.button, styles.send, rests && styles.resting]}
        >
          {send.pending ? (
            <ActivityIndicator color="#fff" />
          ) : (
            <Icon name="send" size={22} color="#fff" />
          )}
        </PressableOpacity>
        {selected && (
          <PressableOpacity
            accessibilityLabel="Anuluj"
            accessibilityState={{ disabled: send.pending }}
            disabled={send.pending}
            hitSlop={4}
            onPress={() => setSelected(null)}
            style={[styles.button, styles.cancel]}
          >
            <Icon name="close" size={24} color="#fff" />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  form: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  mode: { height: 30, fontSize: 13, lineHeight: 24, color: theme.colorSecondary },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  input: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 15,
    lineHeight: 20,
    color: theme.inputColor,
    backgroundColor: theme.mode === 'light' ? '#f1f3f6' : theme.bgLightSecond,
  },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  send: { backgroundColor: '#0089FF' },
  resting: { backgroundColor: theme.inputBorder },
  cancel: { backgroundColor: '#000' },
}));
