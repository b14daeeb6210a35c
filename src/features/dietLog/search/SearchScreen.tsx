import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SearchInput } from '@/components/SearchInput';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText } from '@/core/errors/getErrorText';
import { patterns } from '@/core/forms/rules';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getOwnAll } from '../actions/getOwnAll';
import { searchProductsAPI } from '../requests';
import { dietLogOwnProducts } from '../selectors';
import { LastAdded } from './LastAdded';
import { SearchOwnProducts } from './searchOwnProducts';
import { SearchResult, type ResultSection } from './SearchResult';

const FOCUS_MS = 800;

/** Finds a product for one slot of a day, among the user's own and those of the catalogue. */
export default function SearchScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { date, lp } = useRouteParams('DietLogSearch');
  const field = useRef<TextInput>(null);
  const [query, setQuery] = useState('');
  const { results, isSearching, failure, searchAgain } = useSearch(query);

  useEffect(() => {
    dispatch(getOwnAll(true)).catch(() => undefined);
    const timer = setTimeout(() => field.current?.focus(), FOCUS_MS);
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingTop: insets.top + 8 }]}>
        <PressableOpacity accessibilityLabel="Wróć" onPress={close} style={styles.back}>
          <Icon name="arrow-back" size={24} color={theme.colorPrimary} />
        </PressableOpacity>
        <SearchInput
          ref={field}
          value={query}
          onChange={setQuery}
          accepts={patterns.title}
          isLoading={isSearching}
          style={styles.field}
        />
      </View>
      <AboveKeyboard>
        {query === '' ? (
          <LastAdded date={date} lp={lp} />
        ) : (
          <>
            {failure !== null && <SearchFailure text={failure} searchAgain={searchAgain} />}
            <SearchResult items={results} date={date} lp={lp} />
          </>
        )}
      </AboveKeyboard>
    </View>
  );
}

/** Stands above what an earlier search has found: an empty list would say that there is no such product. */
function SearchFailure({ text, searchAgain }: { text: string; searchAgain: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.failure}>
      <Text accessibilityRole="alert" style={styles.failureText}>
        {text}
      </Text>
      <PressableOpacity
        accessibilityLabel="Spróbuj ponownie"
        onPress={searchAgain}
        style={styles.again}
      >
        <TextSemiBold style={styles.againText}>Spróbuj ponownie</TextSemiBold>
      </PressableOpacity>
    </View>
  );
}

const PAUSE_MS = 300;
const LEAST_CHARACTERS = 3;

/**
 * Searches once the typing pauses. A new text calls off the search before it, so no older answer
 * comes to stand under a newer text.
 */
function useSearch(query: string) {
  const own = useAppSelector(dietLogOwnProducts);
  const [results, setResults] = useState<ResultSection[]>([]);
  const [isSearching, setSearching] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const [attempt, setAttempt] = useState(0);
  const searchAgain = () => setAttempt(attempt + 1);
  useOnReturn(() => {
    if (failure !== null) searchAgain();
  });

  const showFound = useEffectEvent((text: string, found: ResultSection['data']) => {
    const ownFound = SearchOwnProducts(own, text);
    // Drawn in breaks, so that a long list doesn't hold up the next key.
    startTransition(() =>
      setResults([
        { title: `Produkty własne (${ownFound.length})`, data: ownFound },
        { title: `Produkty z bazy (${found.length})`, data: found },
      ]),
    );
  });

  const search = useEffectEvent(async (signal: AbortSignal) => {
    setFailure(null);
    if (query.length < LEAST_CHARACTERS) {
      setResults([]);
      setSearching(false);
      return;
    }
    setSearching(true);
    try {
      const { suggestions } = await searchProductsAPI(query, signal);
      if (!signal.aborted) showFound(query, suggestions ?? []);
    } catch (error) {
      if (signal.aborted || checkAuthError(error)) return;
      // What was found before stays. A lost connection comes as its text.
      setFailure(typeof error === 'string' ? error : getErrorText(error));
    }
    if (!signal.aborted) setSearching(false);
  });
  useEffect(() => {
    const running = new AbortController();
    const timer = setTimeout(() => search(running.signal), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      running.abort();
    };
  }, [query, attempt]);

  return { results, isSearching, failure, searchAgain };
}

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
  back: { width: 48, height: 46, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1 },
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 16,
    backgroundColor: theme.bgLight,
  },
  failureText: { flex: 1, fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  again: { justifyContent: 'center', minHeight: 48 },
  againText: { fontSize: 15, color: theme.accent },
}));
