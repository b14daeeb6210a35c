import type { Ref } from 'react';
import {
  ActivityIndicator,
  View,
  type StyleProp,
  type TextInput as NativeTextInput,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import type { StyledTheme } from '@/core/theme/styledTheme';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { TextInput } from './TextInput';

type Props = {
  ref?: Ref<NativeTextInput>;
  value: string;
  onChange: (text: string) => void;
  onFocus?: () => void;
  /** The keyboard's search key. */
  onSubmit?: () => void;
  /** What the search makes of an entered text, such as `wordsOfTitle`. */
  read?: (text: string) => string;
  /** A search is under way. */
  isLoading?: boolean;
  placeholder?: string;
  maxLength?: number;
  style?: StyleProp<ViewStyle>;
};

/** The field of a search. Its text is marked when it gets the focus, so the next key begins anew. */
export function SearchInput({
  ref,
  value,
  onChange,
  onFocus,
  onSubmit,
  read,
  isLoading = false,
  placeholder = 'Znajdź produkt...',
  maxLength,
  style,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.field, style]}>
      <Icon name="search" size={26} color={theme.inputPlaceholder} />
      <TextInput
        ref={ref}
        accessibilityLabel={placeholder}
        value={value}
        onChangeText={(text) => onChange(read ? read(text) : text)}
        placeholder={placeholder}
        maxLength={maxLength}
        placeholderTextColor={theme.inputPlaceholder}
        selectTextOnFocus
        autoCorrect={false}
        returnKeyType="search"
        onFocus={onFocus}
        onSubmitEditing={onSubmit}
        style={styles.input}
      />
      {isLoading && (
        <ActivityIndicator accessibilityLabel="Ładowanie" color={theme.inputPlaceholder} />
      )}
    </View>
  );
}

/** How a search looks, also where it is only a button that leads to one. */
export const searchField = (theme: StyledTheme): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  height: 46,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderColor: theme.inputBorderDisabled,
  borderRadius: 23,
});

const useStyles = makeStyles((theme) => ({
  field: searchField(theme),
  input: { flex: 1, height: '100%', padding: 0, fontSize: 16, color: theme.inputColor },
}));
