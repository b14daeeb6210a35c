/*
 * Lets the user type a product's name and shows either what was logged last, while the field is
 * empty, or what the search found. The query lives here and drives `useProductSearch`, which joins
 * the catalogue's answer with matches among the user's own products in the store. Those are
 * requested once the screen opens, apart from the search. `date` and `lp` come from the route and
 * are handed on to both lists, whose rows need them to log something.
 */
import { useEffect, useState } from 'react';
import { View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/IconButton';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { SearchInput } from '@/components/SearchInput';
import { wordsOfTitle } from '@/core/forms/rules';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { getOwnAll } from '@/features/products/actions/getOwnAll';
import { searchProductsAPI } from '@/features/products/requests';
import { dietLogOwnProducts } from '@/features/products/selectors';
import { LastAdded } from './LastAdded';
import { SearchOwnProducts } from '@/features/products/search/searchOwnProducts';
import { SearchResult, type ResultSection } from './SearchResult';
import { SearchFailure } from '@/components/SearchFailure';
import { useSearch } from '@/core/loading/useSearch';
import { RootState } from '@/core/store/rootReducer';
import { useStore } from 'react-redux';

/** Finds a product for one slot of a day, among the user's own and those of the catalogue. */
export default function SearchScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { date, lp } = useRouteParams('DietLogSearch');
  const field = useFocusOnOpen<TextInput>({ delay: 800 });
  const [query, setQuery] = useState('');
  const search = useProductSearch(query);

  // A failure is swallowed on purpose: the catalogue can be searched without the own products, and
  // the search then uses those that the store already holds.
  useEffect(() => {
    dispatch(getOwnAll(true)).catch(() => undefined);
  }, [dispatch]);

  // The failure and the results don't exclude each other: `SearchFailure` gets the whole search,
  // and a list is drawn whenever `found` is there.
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingTop: insets.top + 8 }]}>
        <IconButton icon="arrow-back" label="Wróć" size={46} action={close} style={styles.back} />
        <SearchInput
          ref={field}
          value={query}
          onChange={setQuery}
          read={wordsOfTitle}
          isLoading={search.isSearching}
          style={styles.field}
        />
      </View>
      <AboveKeyboard>
        {query === '' ? (
          <LastAdded date={date} lp={lp} />
        ) : (
          <>
            <SearchFailure of={search} />
            {search.found && <SearchResult items={search.found} date={date} lp={lp} />}
          </>
        )}
      </AboveKeyboard>
    </View>
  );
}

/** Own products first, then those of the catalogue. */
function useProductSearch(query: string) {
  // The store itself rather than a selector: the own products are needed only at the moment of a
  // search, and a change to them needn't render the screen.
  const store = useStore<RootState>();
  return useSearch(query, async (text, signal): Promise<ResultSection[]> => {
    // The signal is passed on so that a search can be cancelled. If this request fails, the
    // function throws before it looks at the own products, so no sections come back.
    const found = await searchProductsAPI(text, signal);
    // Read after the wait, so that own products which arrived during the request are found too.
    const own = SearchOwnProducts(dietLogOwnProducts(store.getState()), text);
    // Both sections are returned even when empty, for instance with "(0)" in the title;
    // `SearchResult` leaves such a section out.
    return [
      { title: `Produkty własne (${own.length})`, data: own },
      { title: `Produkty z bazy (${found.length})`, data: found },
    ];
  });
}

/**
 * The bar has no top padding here, since it depends on the device's inset and is added inline.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 8,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  back: { width: 48 },
  field: { flex: 1 },
}));
