import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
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
      <PressableOpacity
        accessibilityLabel={label}
        onPress={onSearch}
        pressedOpacity={0.8}
        style={styles.field}
      >
        <Icon name="search" size={24} color={theme.inputPlaceholder} />
        <Text numberOfLines={1} style={styles.placeholder}>
          {`${label}...`}
        </Text>
      </PressableOpacity>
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

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12, paddingRight: 4 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorderDisabled,
    borderRadius: 23,
  },
  placeholder: { flexShrink: 1, fontSize: 16, color: theme.inputPlaceholder },
  scan: { minWidth: 60, minHeight: 46, alignItems: 'center', justifyContent: 'center' },
  scanLabel: { fontSize: 13, lineHeight: 16, color: theme.inputPlaceholder },
}));
