/*
 * Puts a cancel button beside a search field whose text the caller holds. `style` goes to the row
 * around both, the other props to the field.
 */
import type { ComponentProps } from 'react';
import { Keyboard, View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { SearchInput } from './SearchInput';
import { TextButton } from './TextButton';

/** A search that narrows the list below it, with "Anuluj" beside it once something is typed. */
export function CancellableSearch({ style, ...search }: ComponentProps<typeof SearchInput>) {
  const styles = useStyles();
  const cancel = () => {
    // Emptying goes through the caller's `onChange`; once `value` comes back empty, the button
    // disappears.
    search.onChange('');
    // An emptied field can keep its focus, so the keyboard is closed separately.
    Keyboard.dismiss();
  };
  return (
    <View style={[styles.row, style]}>
      <SearchInput {...search} style={styles.field} />
      {search.value !== '' && (
        <TextButton
          label="Anuluj"
          spoken="Anuluj wyszukiwanie"
          isThin
          onPress={cancel}
          style={styles.cancel}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  field: { flex: 1 },
  cancel: { paddingLeft: 12 },
}));
