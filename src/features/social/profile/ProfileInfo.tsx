/*
 * Draws the head of a profile: the avatar, the names and three counts that can be pressed,
 * together with a placeholder for the time before the record is there. The height is computed from
 * the phone's letter size instead of being measured, and is exported so that other code can reckon
 * with the same number. The first two counts open lists of people for the same profile key, told
 * apart by `mode`; the third leaves it to the caller to show the posts.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Skeleton } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { push } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { Avatar } from '../parts/Avatar';
import { describePerson, getPostsLabel } from '../parts/words';
import type { ProfileRecord } from '../records';
import { UserAvatarField } from './UserAvatarField';

/** With the letters at their usual size; larger ones take more room. */
export const profileInfoHeight = (fontScale: number): number =>
  220 + 70 * Math.max(0, fontScale - 1);

type Props = ProfileRecord & { showPosts: () => void };

/** Who it is, and how many they follow, are followed by and have written. */
export function ProfileInfo({ profile, social, showPosts }: Props) {
  const styles = useStyles();
  // A scale of 1.3 gives 220 + 70 × 0.3 = 241. Below 1 the height stays at 220, since the avatar
  // and the spacing don't shrink with the letters.
  const { fontScale } = useWindowDimensions();
  const { profile_public_key: key, buddy_watching_me_count: followers, post_count: posts } = social;
  // The height is fixed, so each text is held to one line; a wrapped name would push the counts
  // out of the box. Without a name the login moves up into its place and isn't repeated below.
  // Only the user's own profile gets `UserAvatarField` in place of the plain avatar.
  return (
    <View style={[styles.info, { height: profileInfoHeight(fontScale) }]}>
      {social.me ? (
        <UserAvatarField />
      ) : (
        <Avatar avatar={profile.avatar} gender={profile.gender} size={96} />
      )}
      <View style={styles.names}>
        <TextSemiBold numberOfLines={1} style={styles.name}>
          {profile.name || profile.login}
        </TextSemiBold>
        {profile.name !== undefined && (
          <Text numberOfLines={1} style={styles.login}>{`@${profile.login}`}</Text>
        )}
        <Text numberOfLines={1} style={styles.person}>
          {describePerson(profile)}
        </Text>
      </View>
      <View style={styles.stats}>
        <Stat
          count={social.buddy_count}
          label="Obserwuje"
          onPress={() =>
            push('SocialProfiles', {
              title: 'Obserwuje profile',
              resource: 'profile',
              id: key,
              mode: 'buddy',
            })
          }
        />
        <Stat
          count={followers}
          label={followers === 1 ? 'Obserwujący' : 'Obserwujących'}
          onPress={() =>
            push('SocialProfiles', {
              title: 'Obserwowany przez',
              resource: 'profile',
              id: key,
              mode: 'buddy/watching',
            })
          }
        />
        <Stat count={posts} label={getPostsLabel(posts)} onPress={showPosts} />
      </View>
    </View>
  );
}

type StatProps = { count: number; label: string; onPress: () => void };

/** How much the phone's letters may grow, so that all three have room on a small phone. */
const LARGEST = 1.2;

/**
 * The label for screen readers joins number and word, so they are read as one button, such as "5
 * Obserwuje". With the limit of 1.2 the number grows from 16 to 19.2 at most and the word from 12
 * to 14.4, even on a phone set to double size.
 */
function Stat({ count, label, onPress }: StatProps) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={`${count} ${label}`}
      onPress={onPress}
      style={styles.stat}
    >
      <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.count}>
        {count}
      </TextSemiBold>
      <Text maxFontSizeMultiplier={LARGEST} style={styles.label}>
        {label}
      </Text>
    </PressableOpacity>
  );
}

/** The same while the profile loads. */
export function ProfilePlaceholder() {
  // One element for a screen reader, like the placeholder of a post. The three pairs of bars stand
  // for the three counts.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Ładowanie"
      style={placeholder.info}
    >
      <Skeleton style={placeholder.avatar} />
      <Skeleton style={[placeholder.bar, { width: 140, height: 18, marginTop: 10 }]} />
      <Skeleton style={[placeholder.bar, { width: 80, height: 14, marginTop: 6 }]} />
      <View style={placeholder.stats}>
        {[1, 2, 3].map((stat) => (
          <View key={stat} style={placeholder.stat}>
            <Skeleton style={[placeholder.bar, { width: 18, height: 16 }]} />
            <Skeleton style={[placeholder.bar, { width: 80, height: 16 }]} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Nothing here takes a colour from the theme, so a static sheet is enough. The avatar's 96 matches
 * the size given to the real one and has to change with it.
 */
const placeholder = StyleSheet.create({
  info: { alignItems: 'center', paddingTop: 16 },
  avatar: { width: 96, height: 96, borderRadius: 48 },
  bar: { borderRadius: 4 },
  stats: { flexDirection: 'row', gap: 16, marginTop: 20 },
  stat: { flexDirection: 'row', gap: 4 },
});

/**
 * With `box-none` the box itself takes no touches but its children still can, and the names take
 * none at all. A touch beside the avatar or the counts thus goes to whatever lies beneath. The
 * minimum height of `person` keeps its line when there is nothing to describe, so the counts don't
 * move up.
 */
const useStyles = makeStyles((theme) => ({
  info: {
    alignItems: 'center',
    paddingTop: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
    pointerEvents: 'box-none',
  },
  names: {
    alignSelf: 'stretch', // or a browser would cut a long name at both ends
    alignItems: 'center',
    paddingHorizontal: 24,
    pointerEvents: 'none',
  },
  name: { marginTop: 6, fontSize: 16, textAlign: 'center', color: theme.colorPrimary },
  login: { fontSize: 11, color: theme.colorSecondary },
  person: { minHeight: 17, marginTop: 2, fontSize: 12, color: theme.colorSecondary },
  stats: { flexDirection: 'row', marginTop: 4, pointerEvents: 'box-none' },
  stat: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 40, paddingHorizontal: 9 },
  count: { fontSize: 16, color: theme.colorPrimary },
  label: { fontSize: 12, color: theme.colorSecondary },
}));
