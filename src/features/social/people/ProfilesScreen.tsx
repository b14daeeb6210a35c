/*
 * Shows a paged list of people for the resource, id and mode given by the route. `usePages` holds
 * the rows and fetches them by path. Two news channels keep them current: one loads the list
 * again, the other patches a single row after a follow. The rows are memoized, so a patch redraws
 * just the person it concerns.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyNote } from '@/components/EmptyNote';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { RefreshableList } from '@/components/RefreshableList';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { usePages } from '@/core/loading/usePages';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { faceNews } from '@/features/account/faceNews';
import type { ProfileRow } from '../records';
import { getProfilesAPI, peoplePath } from '../requests';
import { follows } from './follow';
import { FollowButton } from './FollowButton';
import { PersonRow } from './PersonRow';

/**
 * May be undefined for a person without a key; the list then falls back on the row's index.
 */
const keyOf = (person: ProfileRow) => person.public_key;

/** Who likes a post, whom a member follows, or who follows them. */
export default function ProfilesScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { title, resource, id, mode } = useRouteParams('SocialProfiles');
  // Names the list both for the request and for `usePages`, so the two must be built from the same
  // value.
  const path = peoplePath(resource, id, mode);
  const { items, page, hasMore, status, isKnown, loadMore, refresh, reload, changeItems } =
    usePages((wanted) => getProfilesAPI(path, wanted), {
      of: path,
      onFailure: checkAuthError,
      idOf: keyOf,
    });
  useHeader({ title });

  faceNews.useNews(() => void reload()); // the user may be among them
  // The other people keep their records, which lets the memoized `Profile` skip them. Somebody no
  // longer followed stays in the list with `my_buddy` changed, so a further press can follow them
  // again.
  follows.useNews(({ profileKey, my_buddy }) =>
    changeItems((people) =>
      people.map((person) => (keyOf(person) === profileKey ? { ...person, my_buddy } : person)),
    ),
  );
  // `isKnown` separates a list that is really empty from one that has not arrived or has failed.
  // The closing words appear only after a second page, so a short list ends without them.
  return (
    <RefreshableList
      data={items}
      keyExtractor={(person, index) => keyOf(person) ?? String(index)}
      renderItem={({ item }) => <Profile data={item} />}
      refreshing={status === 'refreshing'}
      onRefresh={refresh}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      initialNumToRender={10}
      ListEmptyComponent={
        isKnown ? (
          <EmptyNote title="Brak wyników" />
        ) : (
          <View style={styles.waiting}>
            {status === 'error' ? <LoadingError handleAction={reload} /> : <Loading />}
          </View>
        )
      }
      ListFooterComponent={
        status === 'loadingMore' ? (
          <Loading />
        ) : !hasMore && page > 1 ? (
          <TextSemiBold style={styles.end}>To już wszyscy</TextSemiBold>
        ) : null
      }
      style={styles.list}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 16 }}
    />
  );
}

/**
 * The member's own row and rows without a key get no follow button, since there is nobody to
 * follow or no key to send.
 */
const Profile = memo(function Profile({ data }: { data: ProfileRow }) {
  const { public_key: key } = data;
  return (
    <PersonRow data={data} avatarSize={64} marksMe>
      {key && !data.me && <FollowButton profileKey={key} isFollowing={data.my_buddy} />}
    </PersonRow>
  );
});

const useStyles = makeStyles((theme) => ({
  list: { flex: 1, backgroundColor: theme.bgLight },
  waiting: { height: 320 },
  end: { padding: 24, fontSize: 16, textAlign: 'center', color: theme.colorPrimary },
}));
