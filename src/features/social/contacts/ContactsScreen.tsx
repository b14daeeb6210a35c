/*
 * Shows one of three views, chosen by the status from useContacts: a spinner, a panel that asks
 * for consent, or the list of contacts that can be pulled to refresh. The panel's button calls
 * accept and the pull calls refresh; both end in the same load, which sets the items and the
 * status that pick the next view. Each item becomes a Contact row, which offers a follow button
 * for a member and an invitation by message for somebody with only a number. The rows keep no
 * state of their own: a follow comes back through the items of useContacts.
 */
import { memo } from 'react';
import { View, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyNote } from '@/components/EmptyNote';
import { FormButton } from '@/components/FormButton';
import { FormDivider } from '@/components/FormDivider';
import { Heading } from '@/components/Heading';
import { List } from '@/components/List';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RefreshableList } from '@/components/RefreshableList';
import { SearchButton } from '@/components/SearchButton';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { attempt } from '@/core/attempt';
import { navigate, push } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { writeMessage } from '@/platform/writeMessage';
import { Avatar } from '../parts/Avatar';
import { INVITATION } from '../parts/inviteToApp';
import { FollowButton } from '../people/FollowButton';
import type { ContactItem } from './matchContacts';
import { useContacts } from './useContacts';

/**
 * Kept outside the component, so each render hands useHeader the same object.
 */
const HEADER = { title: 'Znajdź znajomych' };

/** Finds the people of the phone's address book in the community, and invites the others. */
export default function ContactsScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { status, items, accept, refresh } = useContacts();
  useHeader(HEADER);

  // The first automatic load has nothing to show yet, so it gets the spinner. A pull has the
  // status "refreshing" and accept sets none before it loads, so both leave the present view in
  // place.
  if (status === 'init' || (status === 'pending' && items.length === 0)) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    );
  }
  // What both lists share. The bottom inset is added to 16 points of padding, so an inset of 34
  // gives 50 and the last row scrolls clear of the system's bar.
  const list: FlatListProps<ContactItem> = {
    data: items,
    // The id is made anew each time the list is built, so a refresh gives every row a new key. A
    // follow only copies the item with its id, so its row stays mounted.
    keyExtractor: ({ id }) => id,
    renderItem: ({ item }) => <Contact data={item} />,
    style: styles.screen,
    contentContainerStyle: { paddingBottom: bottom + 16 },
  };
  // An empty status also follows a refused permission or a failed reading. Items from an earlier
  // load are not cleared then, so they stay listed below the panel.
  return status === '' ? (
    // Only the button reads the contacts here, no pull.
    <List
      {...list}
      ListHeaderComponent={
        <View>
          <SearchButton
            label="Imię i nazwisko, login, numer telefonu"
            onPress={() => navigate('SocialSearch', { type: 'profiles' })}
            style={styles.search}
          />
          <ContactsInfo onAccept={accept} />
        </View>
      }
    />
  ) : (
    <RefreshableList
      {...list}
      refreshing={status === 'refreshing'}
      onRefresh={refresh}
      ListEmptyComponent={status === 'done' ? <EmptyNote title="Brak kontaktów" /> : null}
    />
  );
}

/**
 * The promise of onAccept goes to the button as it is; errors of the reading are handled inside
 * load.
 */
function ContactsInfo({ onAccept }: { onAccept: () => Promise<void> }) {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <FormDivider text="lub" />
      <Heading size={20} style={styles.infoTitle}>
        Zezwól na dostęp do kontaktów
      </Heading>
      <Text style={styles.infoText}>
        Wyszukaj użytkowników naszej społeczności wśród osób na liście Twoich kontaktów. Jeśli dany
        kontakt dołączył do społeczności i udzielił odpowiednich uprawnień możesz dodać go do
        obserwowanych.
      </Text>
      <FormButton label="Zezwól na dostęp" icon="checkmark-done-circle" btnAction={onAccept} />
    </View>
  );
}

/**
 * A follow replaces only the items of that profile. The others keep their object, so memo spares
 * their rows a new render.
 */
const Contact = memo(function Contact({ data }: { data: ContactItem }) {
  const styles = useStyles();
  const { profile, displayName, number } = data;
  // Without a public key there is no profile to open or follow: the press is disabled, which is
  // what makes the "key!" below hold, and no follow button is drawn.
  const key = profile?.public_key;
  // An empty name falls through as a missing one does. With the profile name "Ola Maj" and "Ola"
  // in the phone, the row says "Ola Maj"; with no profile name it says "Ola", and the login comes
  // last.
  const name = profile?.name || displayName || profile?.login;
  return (
    <View style={styles.row}>
      <PressableOpacity
        disabled={!key}
        onPress={() => push('SocialProfile', { id: key! })}
        style={styles.person}
      >
        <Avatar avatar={profile?.avatar} gender={profile?.gender} size={32} />
        <TextSemiBold numberOfLines={1} style={profile ? styles.member : styles.stranger}>
          {name}
        </TextSemiBold>
      </PressableOpacity>
      {profile
        ? key && <FollowButton profileKey={key} isFollowing={Boolean(data.my_buddy)} />
        : number && (
            <TextButton
              label="Zaproś"
              icon="add-circle"
              fontSize={14}
              onPress={() => attempt(() => writeMessage(number, INVITATION))}
            />
          )}
    </View>
  );
});

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7f9' : theme.bg },
  search: { margin: 16, backgroundColor: theme.bgLight },
  info: { paddingBottom: 16 },
  infoTitle: { marginTop: 16, paddingHorizontal: 24, textAlign: 'center' },
  infoText: {
    marginVertical: 12,
    paddingHorizontal: 24,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 54, paddingHorizontal: 16 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  member: { flex: 1, fontSize: 17, color: theme.colorPrimary },
  stranger: { flex: 1, fontSize: 15, color: theme.inputPlaceholder },
}));
