import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { FlatList, Keyboard, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SearchInput } from '@/components/SearchInput';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '@/features/dietLog/records';
import { searchProductsAPI } from '@/features/dietLog/requests';
import { ProductPicture } from './ProductPicture';

type Props = {
  show: boolean;
  handleClose: () => void;
  handleSelect: (product: Product) => void;
  searchHistory?: readonly Product[];
  /** Stands in place of the history. */
  untyped?: ReactNode;
  /** A second line for a product that was found. */
  detailOf?: (product: Product) => string;
  /** Says that nothing was found. */
  notFound?: string;
  closeLabel?: string;
  /** What opens over the search. */
  children?: ReactNode;
};

const PAUSE_MS = 500;

/** Finds a product by its name; with nothing typed it offers those looked up last. */
export function SearchModal({ show, children, ...search }: Props) {
  return (
    <FullScreenModal isOpen={show} onClose={search.handleClose} label="Wyszukiwarka produktów">
      <Search {...search} />
      {children}
    </FullScreenModal>
  );
}

/** Made anew at each opening, so it always begins with an empty field. */
function Search({
  handleClose,
  handleSelect,
  searchHistory = [],
  untyped,
  detailOf,
  notFound,
  closeLabel = 'Zamknij',
}: Omit<Props, 'show' | 'children'>) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const [query, setQuery] = useState('');
  const { results, isLoading } = useSearch(query);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 100);
    return () => {
      clearTimeout(timer);
      Keyboard.dismiss();
    };
  }, []);

  return (
    <AboveKeyboard>
      <View style={[styles.bar, { paddingTop: insets.top + 10 }]}>
        <SearchInput
          ref={field}
          value={query}
          onChange={setQuery}
          isLoading={isLoading}
          style={styles.field}
        />
        {query !== '' && (
          <PressableOpacity
            accessibilityLabel="Wyczyść"
            onPress={() => setQuery('')}
            style={styles.clear}
          >
            <Text style={styles.clearText}>Wyczyść</Text>
          </PressableOpacity>
        )}
      </View>
      {query === '' && untyped}
      <FlatList
        data={query === '' ? searchHistory : results}
        keyExtractor={({ type, id }) => `${type} ${id}`}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={14}
        ListHeaderComponent={
          query === '' && searchHistory.length > 0 ? (
            <TextSemiBold accessibilityRole="header" style={styles.title}>
              Ostatnio sprawdzane
            </TextSemiBold>
          ) : null
        }
        ListEmptyComponent={
          notFound && query !== '' && !isLoading ? (
            <Text style={styles.notFound}>{notFound}</Text>
          ) : null
        }
        renderItem={({ item }) => (
          <Item product={item} detail={detailOf?.(item)} handleSelect={handleSelect} />
        )}
        style={query === '' && untyped !== undefined && styles.hidden}
        contentContainerStyle={styles.list}
      />
      <PressableOpacity
        accessibilityLabel={closeLabel}
        onPress={handleClose}
        style={[styles.done, { bottom: insets.bottom + 16 }]}
      >
        <TextSemiBold style={styles.doneText}>{closeLabel}</TextSemiBold>
        <Icon name="checkmark-done-circle" size={22} color="#fff" />
      </PressableOpacity>
    </AboveKeyboard>
  );
}

function useSearch(query: string) {
  const [state, setState] = useState({ results: [] as Product[], answered: '' });
  const [failed, setFailed] = useState<string>();
  const search = useEffectEvent(async (text: string, signal: AbortSignal) => {
    try {
      const { suggestions } = await searchProductsAPI(text, signal);
      if (!signal.aborted) setState({ results: suggestions ?? [], answered: text });
    } catch (failure) {
      if (signal.aborted) return;
      setFailed(text);
      manageErrors(failure);
    }
  });
  useEffect(() => {
    if (query === '') return;
    const running = new AbortController();
    const timer = setTimeout(() => search(query, running.signal), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      running.abort();
    };
  }, [query]);
  const isLoading = query !== '' && state.answered !== query && failed !== query;
  return { results: state.results, isLoading };
}

type ItemProps = Pick<Props, 'handleSelect'> & { product: Product; detail?: string };

function Item({ product, detail, handleSelect }: ItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={product.value}
      onPress={() => handleSelect(product)}
      style={styles.row}
    >
      <ProductPicture img={product.img} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {product.value}
        </Text>
        {detail !== undefined && <Text style={styles.detail}>{detail}</Text>}
      </View>
      <Icon name="chevron-forward" size={18} color={theme.colorSecondary} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  field: { flex: 1 },
  clear: { justifyContent: 'center', minHeight: 44 },
  clearText: { fontSize: 15, color: theme.accent },
  list: { paddingHorizontal: 16, paddingBottom: 100 },
  title: { marginVertical: 10, fontSize: 18, color: theme.colorPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1 },
  name: { fontSize: 16, color: theme.colorPrimary },
  detail: { fontSize: 13, color: theme.inputPlaceholder },
  notFound: { padding: 24, fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
  hidden: { display: 'none' },
  done: {
    position: 'absolute',
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: theme.actionPrimary,
    boxShadow: '0px 2px 8px #00000033',
  },
  doneText: { fontSize: 16, color: '#fff' },
}));
