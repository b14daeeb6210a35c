import { memo } from 'react';
import { View, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormButton } from '@/components/FormButton';
import { FormDivider } from '@/components/FormDivider';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RefreshableList } from '@/components/RefreshableList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { attempt } from '@/core/attempt';
import { navigate, push } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { writeMessage } from '@/platform/writeMessage';
import { Avatar } from '../parts/Avatar';
import { EmptyNote } from '../parts/EmptyNote';
import { INVITATION } from '../parts/inviteToApp';
import { FollowButton } from '../people/FollowButton';
import type { ContactItem } from './matchContacts';
import { useContacts } from './useContacts';

const HEADER = { title: 'Znajdź znajomych' };

/** Finds the people of the phone's address book in the community, and invites the others. */
export default function ContactsScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { status, items, accept, refresh } = useContacts();
  useHeader(HEADER);

  if (status === 'init' || (status === 'pending' && items.length === 0)) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    );
  }
  const list: FlatListProps<ContactItem> = {
    data: items,
    keyExtractor: ({ id }) => id,
    renderItem: ({ item }) => <Contact data={item} />,
    style: styles.screen,
    contentContainerStyle: { paddingBottom: bottom + 16 },
  };
  return status === '' ? (
    // Only the button reads the contacts here, no pull.
    <List
      {...list}
      ListHeaderComponent={
        <View>
          <SearchContactsBar />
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

function SearchContactsBar() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      onPress={() => navigate('SocialSearch', { type: 'profiles' })}
      style={styles.search}
    >
      <Icon name="search" size={22} color={theme.inputPlaceholder} />
      <Text numberOfLines={1} style={styles.searchText}>
        Imię i nazwisko, login, numer telefonu...
      </Text>
    </PressableOpacity>
  );
}

function ContactsInfo({ onAccept }: { onAccept: () => Promise<void> }) {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <FormDivider text="lub" />
      <TextSemiBold accessibilityRole="header" style={styles.infoTitle}>
        Zezwól na dostęp do kontaktów
      </TextSemiBold>
      <Text style={styles.infoText}>
        Wyszukaj użytkowników naszej społeczności wśród osób na liście Twoich kontaktów. Jeśli dany
        kontakt dołączył do społeczności i udzielił odpowiednich uprawnień możesz dodać go do
        obserwowanych.
      </Text>
      <FormButton label="Zezwól na dostęp" icon="checkmark-done-circle" btnAction={onAccept} />
    </View>
  );
}

const Contact = memo(function Contact({ data }: { data: ContactItem }) {
  const styles = useStyles();
  const { profile, displayName, number } = data;
  const key = profile?.public_key;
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
        : number && <InviteButton number={number} />}
    </View>
  );
});

function InviteButton({ number }: { number: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const { press, pending } = useOnePressAtATime(() =>
    attempt(() => writeMessage(number, INVITATION)),
  );
  return (
    <PressableOpacity disabled={pending} onPress={press} style={styles.invite}>
      <TextSemiBold style={styles.inviteText}>Zaproś</TextSemiBold>
      <Icon name="add-circle" size={18} color={theme.accent} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7f9' : theme.bg },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    margin: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorderDisabled,
    borderRadius: 24,
    backgroundColor: theme.bgLight,
  },
  searchText: { flex: 1, fontSize: 16, color: theme.inputPlaceholder },
  info: { paddingBottom: 16 },
  infoTitle: {
    marginTop: 16,
    paddingHorizontal: 24,
    fontSize: 20,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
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
  invite: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  inviteText: { fontSize: 14, color: theme.accent },
}));
