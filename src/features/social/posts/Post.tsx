/*
 * Draws a post as a card: poster and menu, text, media, then likes and actions. It serves both
 * lists and the post's own screen, and one flag decides whether the text is cut and whether
 * presses open the post. In lists the text and media come with the first draw and the rest follows
 * in a deferred one, for which room is kept. The card holds no copy of the post; a like or an edit
 * goes to other modules, and the new state comes back through its data.
 */
import { memo, useDeferredValue, useState, type ReactNode } from 'react';
import { useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TimeAgo } from '@/components/TimeAgo';
import { attempt } from '@/core/attempt';
import { navigate, push } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { shareText } from '@/platform/shareText';
import { Avatar } from '../parts/Avatar';
import { usePendingOpening } from '../parts/usePendingOpening';
import { withoutGaps } from '../parts/words';
import type { PostRecord } from '../records';
import { cutting } from './cutting';
import { LikeInfo } from './LikeInfo';
import { Media } from './Media';
import { MenuPost } from './MenuPost';
import { likePost } from './postChanges';

type Props = {
  data: PostRecord;
  /** The post has the screen to itself: its text is whole, and nothing on it opens it again. */
  isAlone?: boolean;
};

/**
 * Drawn again by its parent only when data is another object or the flag changes. A changed post
 * must therefore arrive as a new object; one altered in place would not show.
 */
export const Post = memo(function Post({ data, isAlone = false }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // Openings of other screens from the text, the date, the poster and the edit entry go through
  // this, while the list of likers is opened directly.
  const openLater = usePendingOpening();

  const { post_public_key: key, post_likes: likes, post_comments: comments } = data;
  const poster = data.poster;
  const posterName = poster.name || poster.login || '';
  const like = () => likePost(data);
  const share = () => attempt(() => shareText({ message: data.share_url }));
  // Being undefined is also the sign that nothing opens: the date, the text and the comment count
  // disable themselves by it on the post's own screen.
  const showPost = isAlone ? undefined : () => openLater(() => push('SocialPost', { id: key }));
  const showLikes = () =>
    navigate('SocialProfiles', {
      title: 'Polubili ten wpis',
      resource: 'post',
      id: key,
      mode: 'like',
    });

  // A poster without a public key has no profile to open, so the press is disabled and the name
  // struck through; the assertion inside that handler relies on it. A comment count of 0 is drawn
  // as an empty string, though its label still says 0.
  return (
    <View role="article" aria-label={`Wpis: ${posterName}`} style={styles.card}>
      <View style={styles.header}>
        <Around isAlone={isAlone}>
          <PressableOpacity
            accessibilityLabel={`Profil: ${posterName}`}
            disabled={!poster.public_key}
            onPress={() => openLater(() => push('SocialProfile', { id: poster.public_key! }))}
            style={styles.poster}
          >
            <Avatar avatar={poster.avatar} gender={poster.gender} size={32} />
            <TextSemiBold
              numberOfLines={1}
              style={[styles.posterName, !poster.public_key && styles.gone]}
            >
              {posterName}
            </TextSemiBold>
          </PressableOpacity>
          <PressableOpacity disabled={!showPost} hitSlop={10} onPress={showPost}>
            <TimeAgo time={data.post_publish_date} style={styles.date} />
          </PressableOpacity>
          <MenuPost
            post={data}
            share={share}
            edit={() => openLater(() => push('v23SocialCreate', { id: key }))}
          />
        </Around>
      </View>
      <Description text={withoutGaps(data.post_text)} isWhole={isAlone} onPress={showPost} />
      <Media postKey={key} media={data.media} handleLike={like} handleShare={share} />
      <View style={{ minHeight: likes > 0 ? LIKES_HEIGHT + FOOTER_HEIGHT : FOOTER_HEIGHT }}>
        <Around isAlone={isAlone}>
          <LikeInfo likes={likes} likers={data.like_info} onPress={showLikes} />
          <View style={styles.footer}>
            <PressableOpacity
              accessibilityLabel="Lubię to"
              accessibilityState={{ selected: data.i_liked }}
              hitSlop={4}
              onPress={like}
              style={styles.action}
            >
              <Icon
                name={data.i_liked ? 'heart' : 'heart-outline'}
                size={30}
                color={data.i_liked ? HEART : theme.colorPrimary}
              />
            </PressableOpacity>
            {likes > 0 && (
              <PressableOpacity
                accessibilityLabel={`Polubienia: ${likes}`}
                onPress={showLikes}
                style={styles.action}
              >
                <TextSemiBold style={styles.count}>{likes}</TextSemiBold>
              </PressableOpacity>
            )}
            <PressableOpacity
              accessibilityLabel={`Komentarze: ${comments}`}
              disabled={!showPost}
              hitSlop={4}
              onPress={showPost}
              style={[styles.action, styles.comments]}
            >
              <Icon name="chatbubble-outline" size={26} color={theme.colorPrimary} />
              <TextSemiBold style={styles.count}>{comments || ''}</TextSemiBold>
            </PressableOpacity>
            <PressableOpacity hitSlop={4} onPress={share} style={styles.action}>
              <TextSemiBold style={styles.share}>Prześlij</TextSemiBold>
              <Icon name="share-social" size={24} color={theme.colorPrimary} />
            </PressableOpacity>
          </View>
        </Around>
      </View>
    </View>
  );
});

type AroundProps = { isAlone: boolean; children: ReactNode };

/** A list draws text and photo at once, and what stands around them between two frames of scrolling. */
function Around({ isAlone, children }: AroundProps) {
  // The second argument is the value for the first draw. In a list it is false, so nothing is
  // drawn until the deferred render gives true; on the post's own screen it is true from the start
  // and nothing is put off.
  return useDeferredValue(true, isAlone) && children;
}

type DescriptionProps = { text: string; isWhole: boolean; onPress?: () => void };

/** In lists a long text is cut, and the whole of it opens the post. */
function Description({ text, isWhole, onPress }: DescriptionProps) {
  const styles = useStyles();
  const { fontScale, width } = useWindowDimensions();
  // Set by measuring and not taken back. Once the text is limited to four lines its height no
  // longer tells that it was long, so a later layout must not undo this.
  const [isLong, setIsLong] = useState(false);
  if (!text) return null;
  // Grows with the user's font size: 4 lines of 21 are 84, and at a scale of 1.5 they are 126.
  const fourLines = MOST_LINES * LINE_HEIGHT * fontScale;
  // To measure costs time, and most texts fit even in capitals.
  const lettersInLine = (width - 2 * EDGE) / (CAPITAL_WIDTH * fontScale);
  // An estimate that leaves most short texts unmeasured. On a width of 392 at scale 1 a line takes
  // (392 - 32) / 12 = 30 capitals, so texts over 120 letters are measured. A line break also calls
  // for it, since short lines can be many.
  const mayBeLong = !isWhole && (text.length > MOST_LINES * lettersInLine || text.includes('\n'));
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // Half a line of tolerance keeps small differences in height from counting as a fifth line. At
    // scale 1 the limit is 94.5: four lines of 84 stay below it, five of 105 pass.
    if (nativeEvent.layout.height > fourLines + LINE_HEIGHT / 2) setIsLong(true);
  };
  // The outer view holds the text to four lines from the first draw, so the card doesn't shrink
  // later. The text itself has no limit until it has proved long, as its full height is what gets
  // measured.
  return (
    <PressableOpacity disabled={!onPress} onPress={onPress} style={styles.description}>
      <View style={!isWhole && { maxHeight: fourLines, ...cutting }}>
        <Text
          numberOfLines={isLong && !isWhole ? MOST_LINES : undefined}
          onLayout={mayBeLong ? measure : undefined}
          style={styles.text}
        >
          {text}
        </Text>
      </View>
      {isLong && !isWhole && <Text style={styles.more}>zobacz więcej</Text>}
    </PressableOpacity>
  );
}

/**
 * Used for the height, for the estimate and for the line limit, which must agree.
 */
const MOST_LINES = 4;
/**
 * Both the style of the text and the measuring use it; a height changed in one place alone would
 * make the cut fall within a line.
 */
const LINE_HEIGHT = 21;
/** Of the widest common ones, with room for what a line leaves empty before a long word. */
const CAPITAL_WIDTH = 12;
/**
 * The space at the sides of the text, shared by its style and the estimate of letters in a line.
 */
const EDGE = 16;
/** What is drawn later has its place from the start, or the list would jump. */
const LIKES_HEIGHT = 44;
/**
 * These sums follow the styles: 36 of least height and a margin of 10 here, 36 and 8 for the row
 * of likes. A post with likes keeps 90 free, one without keeps 46. Change them together with those
 * styles.
 */
const FOOTER_HEIGHT = 46;
export const HEART = '#e30e0e';

/**
 * The header has a least height for the same reason as the footer: its contents come in a later
 * draw, and the text below must not move.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    paddingVertical: 12,
    borderBottomWidth: 8,
    borderBottomColor: theme.borderColorLightSecond,
    backgroundColor: theme.bgLight,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    marginBottom: 10,
    paddingHorizontal: 16,
  },
  poster: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  posterName: { flexShrink: 1, fontSize: 16, color: theme.colorPrimary },
  gone: { textDecorationLine: 'line-through' },
  date: { fontSize: 13, fontStyle: 'italic', color: theme.colorSecondary },
  description: { marginBottom: 12, paddingHorizontal: EDGE },
  text: { fontSize: 16, lineHeight: LINE_HEIGHT, color: theme.colorPrimary },
  more: { marginTop: 4, fontSize: 14, color: theme.colorThird },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 10,
    paddingHorizontal: 16,
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 30, minHeight: 36 },
  comments: { flex: 1, marginLeft: 8 },
  count: { fontSize: 16, color: theme.colorPrimary },
  share: { fontSize: 15, color: theme.colorPrimary },
}));
