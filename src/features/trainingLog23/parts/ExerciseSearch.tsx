/*
 * Draws a search field and, while it holds text, a button that empties it. The text itself lives
 * with the caller: each change goes out through onChange and comes back as query.
 */
import { Keyboard, View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SearchInput } from '@/components/SearchInput';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { query: string; onChange: (query: string) => void };

/** Words of an exercise's name, with a way to drop them. */
export function ExerciseSearch({ query, onChange }: Props) {
  const styles = useStyles();
  // Emptying the text takes this button away but doesn't put the keyboard down, so that is a step
  // of its own.
  const cancel = () => {
    onChange('');
    Keyboard.dismiss();
  };
  return (
    <View style={styles.row}>
      <SearchInput
        value={query}
        onChange={onChange}
        maxLength={32}
        placeholder="Nazwa ćwiczenia..."
        style={styles.field}
      />
      {query !== '' && (
        <PressableOpacity
          accessibilityLabel="Anuluj wyszukiwanie"
          onPress={cancel}
          style={styles.cancel}
        >
          <Text style={styles.cancelText}>Anuluj</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The field takes the width that the button leaves, so it widens once the button is gone.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  field: { flex: 1 },
  cancel: { minHeight: 44, justifyContent: 'center', paddingLeft: 12 },
  cancelText: { fontSize: 16, color: theme.accent },
}));
