/*
 * Lays a wide button that looks like a search field beside a barcode button. It holds no state:
 * each press goes straight to the caller's `onSearch` or `onScanCode`, and what opens then is up
 * to the caller.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SearchButton } from '@/components/SearchButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /**
   * Shown and read out by `SearchButton`, which adds the dots itself, so it is given without them.
   */
  label?: string;
  onSearch: () => void;
  onScanCode: () => void;
  /** Says "Skanuj" under the barcode. */
  isScanLabelled?: boolean;
};

/** Two ways to a product: what looks like a search field opens the search, the barcode the scanner. */
export function ProductSearchBar({
  label = 'Znajdź produkt',
  onSearch,
  onScanCode,
  isScanLabelled = false,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.bar}>
      <SearchButton label={label} onPress={onSearch} style={styles.field} />
      <PressableOpacity
        accessibilityLabel="Skanuj kod kreskowy"
        onPress={onScanCode}
        style={styles.scan}
      >
        <Icon name="barcode-outline" size={28} color={theme.inputPlaceholder} />
        {isScanLabelled && <Text style={styles.scanLabel}>Skanuj</Text>}
      </PressableOpacity>
    </View>
  );
}

/**
 * The scan button is at least 60 wide around an icon of 28, which leaves about 16 free on either
 * side; hence the bar's right padding of 4 instead of 12. Its least height of 46 equals that of
 * the search field.
 */
const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12, paddingRight: 4 },
  field: { flex: 1 },
  scan: { minWidth: 60, minHeight: 46, alignItems: 'center', justifyContent: 'center' },
  scanLabel: { fontSize: 13, lineHeight: 16, color: theme.inputPlaceholder },
}));
