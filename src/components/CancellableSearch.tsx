import type { ComponentProps } from 'react';
import { Keyboard, View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { PressableOpacity } from './PressableOpacity';
import { SearchInput } from './SearchInput';
import { Text } from './Text';

/** A search that narrows the list below it, with "Anuluj" beside it once something is typed. */
export function CancellableSearch({ style, ...search }: ComponentProps<typeof SearchInput>) {
  const styles = useStyles();
  const cancel = () => {
    search.onChange('');
    Keyboard.dismiss();
  };
  return (
    <View style={[styles.row, style]}>
      <SearchInput {...search} style={styles.field} />
      {search.value !== '' && (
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

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  field: { flex: 1 },
  cancel: { minHeight: 44, justifyContent: 'center', paddingLeft: 12 },
  cancelText: { fontSize: 16, color: theme.accent },
}));
