import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { FloatingButton } from '@/components/FloatingButton';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { SearchInput } from '@/components/SearchInput';
import { TextButton } from '@/components/TextButton';
import { manageErrors } from '@/core/errors/manageErrors';
import { makeStyles } from '@/core/theme/makeStyles';
import type { Product } from '../records';
import { searchProductsAPI } from '../requests';
import { useSearch } from '@/core/loading/useSearch';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** What a screen reader calls it. */
  label: string;
  placeholder?: string;
  /** The caption of the button that closes it. */
  closeLabel?: string;
  /** Draws what was found; with an empty query, what is offered instead. */
  children: (search: {
    query: string;
    results: Product[];
    isLoading: boolean;
    clear: () => void;
  }) => ReactNode;
  /** What opens over the search. */
  over?: ReactNode;
};

/** Searches the product catalogue by name, over the whole screen. */
export function CatalogueSearchModal({ isOpen, onClose, label, over, ...search }: Props) {
  return (
    <FullScreenModal isOpen={isOpen} onClose={onClose} label={label}>
      <Search {...search} onClose={onClose} />
      {over}
    </FullScreenModal>
  );
}

/** Made anew at each opening, so it always begins with an empty field. */
function Search({
  onClose,
  placeholder,
  closeLabel = 'Zamknij',
  children,
}: Omit<Props, 'isOpen' | 'label' | 'over'>) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const [query, setQuery] = useState('');
  const { found, isSearching, searchAgain } = useSearch(query, searchProductsAPI, {
    pauseMs: 500,
    leastLetters: 1,
    onFailure: manageErrors,
  });
  // Keeps what was typed after the press: that is the next search already.
  const clear = () => setQuery((now) => (now === query ? '' : now));

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 100);
    return () => {
      clearTimeout(timer);
      Keyboard.dismiss();
    };
  }, []);

  return (
    <AboveKeyboard bottomInset={insets.bottom}>
      <View style={[styles.bar, { paddingTop: insets.top + 10 }]}>
        <SearchInput
          ref={field}
          value={query}
          onChange={setQuery}
          onSubmit={searchAgain}
          isLoading={isSearching}
          placeholder={placeholder}
          style={styles.field}
        />
        {query !== '' && <TextButton label="Wyczyść" isThin fontSize={15} onPress={clear} />}
      </View>
      {children({ query, results: found ?? NOTHING, isLoading: isSearching, clear })}
      <FloatingButton
        label={closeLabel}
        icon="checkmark-done-circle"
        onPress={onClose}
        style={[styles.done, { bottom: insets.bottom + 16 }]}
      />
    </AboveKeyboard>
  );
}

const NOTHING: Product[] = [];

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  field: { flex: 1 },
  done: { position: 'absolute', right: 16 },
}));
