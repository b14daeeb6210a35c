/*
 * Loads one profile, draws it under folding tabs and keeps it in step with what happens elsewhere.
 * ProfileScreen owns the loaded record: useLoaded fetches it, news about follows is merged into
 * it, and a null post or a return to one's own profile causes a reload. The header buttons and the
 * menu choose their contents by data.social.me. ProfileContent receives the record as its props
 * and holds only the index of the open tab.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { BusyPressable } from '@/components/BusyPressable';
import { EmptyNote } from '@/components/EmptyNote';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnMore } from '@/components/header/HeaderBtnMore';
import { Icon } from '@/components/Icon';
import { LoadingError } from '@/components/LoadingError';
import { MenuSheet } from '@/components/MenuSheet';
import { FoldingTabs } from '@/components/tabs/FoldingTabs';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isNotFound } from '@/core/api/client';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { navigate, push } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { inviteToApp } from '../parts/inviteToApp';
import { follows, toggleFollow } from '../people/follow';
import { postNews } from '../posts/postChanges';
import { Posts } from '../posts/Posts';
import type { ProfileRecord } from '../records';
import { getProfileAPI } from '../requests';
import { ContentArticles } from './ContentArticles';
import { ContentInfo } from './ContentInfo';
import { ProfileInfo, profileInfoHeight, ProfilePlaceholder } from './ProfileInfo';

/** The member's own profile, or another one's. */
export default function ProfileScreen() {
  const styles = useStyles();
  // The id may be absent, and the request then goes out with undefined. Whether the profile is
  // one's own is read from social.me in the answer, not from this id, so opening one's own profile
  // by its key gives the same buttons and menu.
  const id = useRouteParams('SocialProfile')?.id;
  const close = useCloseScreen();
  const menu = useRef<BottomSheetHandle>(null);
  const { data, status, reload, change } = useLoaded(() => getProfileAPI(id), {
    of: id,
    // Only a profile that no longer exists closes the screen, after a message; other failures go
    // to checkAuthError and leave the screen open, where LoadingError offers another try if there
    // is no data yet.
    onFailure: (failure) => {
      if (!isNotFound(failure)) return void checkAuthError(failure);
      notifyFailure(failure, 'Tego profilu już nie ma.');
      close();
    },
  });
  // The member may have changed what others see, or whom they follow.
  useOnReturn(() => {
    // Another member's profile is not fetched again on return. The status check keeps a return
    // during a running load from starting a second one.
    if (data?.social.me && status === 'loaded') void reload();
  });
  follows.useNews(({ profileKey, my_buddy, buddy_count, buddy_watching_me_count }) => {
    // The news reaches every mounted profile screen, and several can be open at once, so each one
    // takes only what bears its own key.
    if (profileKey !== data?.social.profile_public_key) return;
    // Merges the news into the held record without a request. A count that is missing from the
    // news keeps its old value: with 12 held and undefined told, 12 stays, while a told 0 is
    // taken, because ?? passes over only null and undefined.
    change(({ social, ...held }) => ({
      ...held,
      social: {
        ...social,
        my_buddy,
        buddy_count: buddy_count ?? social.buddy_count,
        buddy_watching_me_count: buddy_watching_me_count ?? social.buddy_watching_me_count,
      },
    }));
  });
  // A null in place of the post's data is the only news that matters here; changes to a post, such
  // as a like, leave the profile as it is.
  postNews.useNews(({ data: post }) => {
    if (post === null && data) void reload(); // it counts the posts
  });
  // The data! holds because the button that calls this is rendered only when there is data. The
  // function doesn't write the new state itself: my_buddy changes here through the follows news
  // above or a reload. The promise is returned so that the button can follow the request to its
  // end.
  const follow = () => {
    const { profile_public_key: key, my_buddy: isFollowing } = data!.social;
    return toggleFollow(key, isFollowing).catch(checkAuthError);
  };

  // Until the record has arrived the header has no buttons, since both the follow button and the
  // menu depend on whose profile it is.
  useHeader({
    headerRight: () =>
      data && (
        <View style={styles.headerButtons}>
          {!data.social.me && (
            <>
              <HeaderBtnFollow isFollowing={data.social.my_buddy} handlePress={follow} />
              <HeaderBtnGap />
            </>
          )}
          <HeaderBtnMore handlePress={() => menu.current?.open()} />
        </View>
      ),
  });

  // The error view stands only where there is nothing else to show; with a record in hand the code
  // goes on to the content whatever the status is.
  if (!data) {
    return (
      <View style={styles.screen}>
        {status === 'error' ? <LoadingError handleAction={reload} /> : <ProfilePlaceholder />}
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <ProfileContent {...data} />
      <MenuSheet
        ref={menu}
        label="Menu profilu"
        items={
          data.social.me
            ? [
                {
                  label: 'Ustawienia profilu',
                  icon: 'settings',
                  onPress: () => navigate('SocialSettings'),
                },
                {
                  label: 'Znajdź znajomych',
                  icon: 'people',
                  onPress: () => push('SocialContacts'),
                },
                { label: 'Zaproś do aplikacji', icon: 'share', onPress: inviteToApp },
              ]
            : [
                {
                  label: 'Zgłoś profil',
                  icon: 'flag',
                  onPress: () =>
                    push('SocialRaport', { id: data.social.profile_public_key, type: 'profile' }),
                },
              ]
        }
      />
    </View>
  );
}

/**
 * The order matters. ProfileInfo's showPosts opens index 0, so the feed must stay first, and the
 * articles stand last so that leaving them out doesn't shift the index of another tab.
 */
const TABS = [
  { key: 'feed', label: 'Wpisy', icon: 'albums' },
  { key: 'about', label: 'Informacje', icon: 'information-circle' },
  { key: 'articles', label: 'Ulubione art.', icon: 'newspaper' },
] as const;

function ProfileContent(data: ProfileRecord) {
  const [index, setIndex] = useState(0);
  const { fontScale } = useWindowDimensions();
  const { perm } = data.profile;
  const key = data.social.profile_public_key;
  // With favorite_articles at 0 two tabs remain, so a stored index of 2 becomes min(2, 1) = 1 and
  // the information tab shows. The stored index itself stays 2, so the articles open again if they
  // come back before another tab is chosen.
  const tabs = TABS.filter((tab) => tab.key !== 'articles' || perm.favorite_articles > 0);
  // The last tab may go while it is open: when its owner hides the articles.
  const shown = Math.min(index, tabs.length - 1);
  // The header's height is worked out from the font scale and handed over beside the header, so a
  // change to the layout of ProfileInfo has to be matched in profileInfoHeight.
  return (
    <FoldingTabs
      header={<ProfileInfo {...data} showPosts={() => setIndex(0)} />}
      headerHeight={profileInfoHeight(fontScale)}
      tabs={tabs}
      index={shown}
      onChange={setIndex}
      renderPage={(tab) =>
        tab === 'feed' ? (
          <Posts
            profile={key}
            empty={
              <EmptyNote
                title="Brak wpisów"
                subtitle="Użytkownik nie dodał jeszcze żadnych treści"
              />
            }
          />
        ) : tab === 'about' ? (
          <ContentInfo {...data} />
        ) : (
          <ContentArticles id={key} isOwn={data.social.me} />
        )
      }
    />
  );
}

type FollowProps = { isFollowing: boolean; handlePress: () => Promise<unknown> };

/**
 * The label names the present state when following and the action when not. Everything that
 * differs between the two looks hangs on isFollowing, including the spinner, which must contrast
 * with its background: black on white, white on green.
 */
function HeaderBtnFollow({ isFollowing, handlePress }: FollowProps) {
  const styles = useStyles();
  const label = isFollowing ? 'Obserwujesz' : 'Obserwuj';
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={handlePress}
      hitSlop={5}
      spinnerColor={isFollowing ? '#000' : '#fff'}
      style={[styles.follow, isFollowing && styles.following]}
    >
      {!isFollowing && <Icon name="notifications-circle" size={20} color="#fff" />}
      <TextSemiBold style={[styles.followText, isFollowing && styles.followingText]}>
        {label}
      </TextSemiBold>
    </BusyPressable>
  );
}

/**
 * The follow button's radius of 17 is half its height of 34, which gives it round ends, so the two
 * change together. The following styles are laid over the basic ones and replace only the colours
 * and the border.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  headerButtons: { flexDirection: 'row', alignItems: 'center' },
  follow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 110,
    height: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: '#67cc0d',
  },
  following: { borderWidth: 1, borderColor: theme.inputBorder, backgroundColor: '#fff' },
  followText: { fontSize: 14, color: '#fff' },
  followingText: { color: '#000' },
}));
