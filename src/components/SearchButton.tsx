/*
 * Draws a button with the look of `SearchInput`, whose `searchField` style it shares, so a change
 * there shows in both. Nothing can be typed here; a press only calls `onPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { searchField } from './SearchInput';
import { Text } from './Text';

/**
 * The label is given without dots: they are added to the visible text, while a screen reader gets
 * the bare label.
 */
type Props = {
  /** "Znajdź artykuł" */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Looks like the field of a search, which has a screen of its own. */
export function SearchButton({ label, onPress, style }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={onPress}
      pressedOpacity={0.8}
      style={[styles.field, style]}
    >
      <Icon name="search" size={26} color={theme.inputPlaceholder} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.placeholder}>
        {`${label}...`}
      </Text>
    </PressableOpacity>
  );
}

/**
 * `searchField` fixes the height at 46, so the text stays on one line and grows to 19.2 at most,
 * 1.2 times 16.
 */
const useStyles = makeStyles((theme) => ({
  field: searchField(theme),
  placeholder: { flexShrink: 1, fontSize: 16, color: theme.inputPlaceholder },
}));
