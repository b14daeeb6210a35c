/*
 * Searches articles as the text changes and lists what was found, under a bar it draws itself. The
 * text lives here and goes to useSearch, which hands back the results, the busy flag and the way
 * to ask again when the user submits.
 */
import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnClose } from '@/components/header/HeaderBtnClose';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { SearchInput } from '@/components/SearchInput';
import { TextButton } from '@/components/TextButton';
import { manageErrors } from '@/core/errors/manageErrors';
import { useSearch } from '@/core/loading/useSearch';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { ArticlesList } from '../ArticlesList';
import type { ArticleSummary } from '../records';
import { searchArticlesAPI } from '../requests';

/**
 * One shared array, since `found` is also the list's `choice`: a new `[]` on each render would
 * look like a different choice every time.
 */
const NOTHING: ArticleSummary[] = [];

/** Finds articles while the user types. */
export default function SearchArticleModal() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const close = useCloseScreen();
  const field = useRef<TextInput>(null);
  const [quote, setQuote] = useState('');
  // Searching starts from one letter, after a pause of 100 ms. The default applies only while
  // `found` is undefined.
  const {
    found = NOTHING,
    isSearching,
    searchAgain,
  } = useSearch(quote, searchArticlesAPI, {
    pauseMs: 100,
    leastLetters: 1,
    onFailure: manageErrors,
  });

  // Runs once after mounting, when the ref already holds the input.
  useEffect(() => field.current?.focus(), []);

  // Focus goes back to the field so that typing can go on; the button that was pressed disappears
  // with the text.
  const clear = () => {
    setQuote('');
    field.current?.focus();
  };

  // The bar adds the top inset to its own 7, so an inset of 47 gives a padding of 54 and keeps it
  // below the status bar.
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingTop: insets.top + 7 }]}>
        <HeaderBtnClose handlePress={close} />
        <SearchInput
          ref={field}
          value={quote}
          onChange={setQuote}
          onSubmit={searchAgain}
          isLoading={isSearching}
          placeholder="Znajdź artykuł..."
          style={styles.field}
        />
        {quote !== '' && (
          <TextButton label="Wyczyść" isThin fontSize={15} onPress={clear} style={styles.clear} />
        )}
      </View>
      <AboveKeyboard>
        <ArticlesList items={found} choice={found} />
      </AboveKeyboard>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  bar: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8, paddingRight: 12 },
  field: { flex: 1 },
  clear: { minHeight: 46, paddingLeft: 12 },
}));
