/*
 * Searches members and posts by the typed text and lists them in up to two titled sections. The
 * text lives in local state and goes through useSearch to searchSocialAPI; what that finds is
 * split into rows, and a section without rows is dropped. The parameter of the route can narrow
 * the list to one kind. While the screen is up, news of changed posts is worked into the results
 * in place, and news about the member's own face asks for them again.
 */
import { useState } from 'react';
import { SectionList, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnClose } from '@/components/header/HeaderBtnClose';
import { Heading } from '@/components/Heading';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SearchFailure } from '@/components/SearchFailure';
import { SearchInput } from '@/components/SearchInput';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TimeAgo } from '@/components/TimeAgo';
import { useSearch } from '@/core/loading/useSearch';
import { navigate, push } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { faceNews } from '@/features/account/faceNews';
import { Avatar } from '../parts/Avatar';
import { PersonRow } from '../people/PersonRow';
import { applyUpdate, postNews } from '../posts/postChanges';
import type { PostRecord, ProfileRow } from '../records';
import { searchSocialAPI } from '../requests';

/**
 * One row of either section. The sections below set exactly one of person and post, and renderItem
 * relies on it: a row without a person is taken to have a post.
 */
type Row = { key: string; person?: ProfileRow; post?: PostRecord };

/** Finds members and posts while one types. */
export default function SearchScreen() {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  // Only 'posts' and 'profiles' narrow the list. With 'all', or any other text, both sections are
  // shown.
  const type = useRouteParams('SocialSearch')?.type ?? 'all';
  const [quote, setQuote] = useState('');
  const field = useFocusOnOpen<TextInput>();
  // Three spaces count as blank, though quote itself isn't empty then; the two cases are told
  // apart further down.
  const isBlank = quote.trim() === '';
  // Mere spaces are passed on as an empty text. Anything else goes as typed, so " jan" keeps its
  // leading space.
  const search = useSearch(isBlank ? '' : quote, searchSocialAPI, {
    pauseMs: 100,
    leastLetters: 1,
  });

  // Only the posts are put through the update; the people are handed back as they were, since the
  // change has to return both lists.
  postNews.useNews((news) =>
    search.change(({ people, posts }) => ({ people, posts: applyUpdate(posts, news) })),
  );

  // saveProfile tells this news after a change of the profile.
  faceNews.useNews(search.reload); // the user's own posts show it

  // Emptying the field also takes away the button that was pressed, so the focus is put back into
  // the field for typing to go on.
  const clear = () => {
    setQuote('');
    field.current?.focus();
  };

  // Before anything is found both lists are empty, and so no section is left.
  const { people = [], posts = [] } = search.found ?? {};
  // Both kinds are brought to the shape of Row. A person without a public key takes the position
  // in the list as key, "3" for the fourth. The filter comes last so that no title stands above an
  // empty section, and so that a length of 0 means there is nothing to show.
  const sections = [
    {
      title: 'Ludzie',
      data:
        type === 'posts'
          ? []
          : people.map((person, index) => ({ key: person.public_key ?? `${index}`, person })),
    },
    {
      title: 'Wpisy',
      data: type === 'profiles' ? [] : posts.map((post) => ({ key: post.post_public_key, post })),
    },
  ].filter(({ data }) => data.length > 0);
  // An untouched field has no answer yet, while one holding only spaces counts as answered at
  // once. For other text there must be a result and no failure, or SearchFailure and "nothing
  // found" could stand together.
  const isAnswered = isBlank ? quote !== '' : search.found !== undefined && !search.failure;
  // A single letter never brings up the message: "a" without results leaves the list bare, "ab"
  // without results shows it, and so does a field of two spaces when no section is left.
  const isEmpty = isAnswered && sections.length === 0 && quote.trim().length !== 1;

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.bar}>
        <HeaderBtnClose handlePress={() => navigate('Main')} />
        <SearchInput
          ref={field}
          value={quote}
          onChange={setQuote}
          isLoading={search.isSearching}
          placeholder="Szukaj..."
          style={styles.field}
        />
        {quote !== '' && (
          <TextButton label="Wyczyść" isThin fontSize={15} onPress={clear} style={styles.clear} />
        )}
      </View>
      <SearchFailure of={search} />
      <AboveKeyboard>
        <SectionList<Row, { title: string; data: Row[] }>
          sections={sections}
          keyExtractor={({ key }) => key}
          renderSectionHeader={({ section }) => (
            <Heading style={styles.title}>{section.title}</Heading>
          )}
          renderItem={({ item }) =>
            item.person ? (
              <PersonRow data={item.person} avatarSize={48} />
            ) : (
              <ResultPost data={item.post!} />
            )
          }
          stickySectionHeadersEnabled
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={isEmpty ? <Text style={styles.empty}>Brak wyników</Text> : null}
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      </AboveKeyboard>
    </View>
  );
}

/**
 * A post in the results, cut down to its poster, time and text; a press opens the whole of it by
 * its key. An empty name gives way to the login, and an empty text leaves out its line, so that
 * the gap of the column adds no blank space.
 */
function ResultPost({ data }: { data: PostRecord }) {
  const styles = useStyles();
  const { avatar, gender, name, login } = data.poster;
  return (
    <PressableOpacity
      onPress={() => push('SocialPost', { id: data.post_public_key })}
      style={styles.post}
    >
      <View style={styles.postHeader}>
        <Avatar avatar={avatar} gender={gender} size={28} />
        <TextSemiBold numberOfLines={1} style={styles.poster}>
          {name || login}
        </TextSemiBold>
        <TimeAgo time={data.post_publish_date} style={styles.date} />
      </View>
      {data.post_text !== '' && <Text style={styles.text}>{data.post_text}</Text>}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 7,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  field: { flex: 1 },
  clear: { paddingLeft: 12 },
  title: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: theme.bgLight,
  },
  empty: { padding: 40, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  post: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  postHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  poster: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  date: { fontSize: 12, fontStyle: 'italic', color: theme.colorSecondary },
  text: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
}));
