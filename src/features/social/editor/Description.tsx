/*
 * Draws the user's avatar beside a multiline field for the post's text. The text is held by the
 * parent: each edit goes out through onChange and shows once it returns as value.
 */
import { View } from 'react-native';
import { TextInput } from '@/components/TextInput';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { OwnAvatar } from '../parts/Avatar';

/**
 * The field takes no more than this, also when text is pasted. It counts UTF-16 units, so many
 * emoji use two or more.
 */
export const MOST_LETTERS = 8192;

type Props = { value: string; onChange: (text: string) => void; editable?: boolean };

/** The text of a post that is being written. */
export function Description({ value, onChange, editable = true }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.place}>
      <OwnAvatar size={36} />
      <TextInput
        accessibilityLabel="Treść wpisu"
        value={value}
        onChangeText={onChange}
        editable={editable}
        multiline
        maxLength={MOST_LETTERS}
        placeholder="Co słychać u Ciebie?"
        placeholderTextColor={theme.inputPlaceholder}
        textAlignVertical="top"
        style={styles.input}
      />
    </View>
  );
}

/**
 * With 8 of padding and a line of 23, the middle of the first line lies about 19.5 down, close to
 * the middle of the 36-point avatar at 18.
 */
const useStyles = makeStyles((theme) => ({
  place: { flex: 1, flexDirection: 'row', gap: 10, padding: 16 },
  input: {
    flex: 1,
    paddingTop: 8,
    paddingBottom: 0,
    fontSize: 17,
    lineHeight: 23,
    color: theme.inputColor,
  },
}));
