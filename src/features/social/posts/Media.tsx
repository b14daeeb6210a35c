/*
 * Gives a post's media a square and fills it with a film or with photos. One photo stands alone,
 * while several become pages to swipe with dots over them. The two gestures, double tap and long
 * press, are passed down unchanged to whatever fills the square, and the page chosen is state of
 * the gallery alone.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SwipePages } from '@/components/tabs/SwipePages';
import { makeStyles } from '@/core/theme/makeStyles';
import type { MediaRecord } from '../records';
import { MediaVideo } from './MediaVideo';
import { useDoubleTap } from './useDoubleTap';

type Props = {
  postKey: string;
  media: readonly MediaRecord[];
  /** Two taps on it. */
  handleLike: () => unknown;
  /** A long press. */
  handleShare: () => unknown;
};

/** A post's photos, or its film; beside a film no photo is shown. */
export function Media({ postKey, media, handleLike, handleShare }: Props) {
  const styles = useStyles();
  // The first film wins; further ones aren't shown.
  const film = media.find(({ media_type }) => media_type === 'video');
  const photos = media.filter(({ media_type }) => media_type === 'image');
  // Without media there is no square at all, so a post of text leaves no gap.
  if (media.length === 0) return null;
  return (
    <View style={styles.square}>
      {film ? (
        <MediaVideo
          postKey={postKey}
          film={film}
          handleLike={handleLike}
          handleShare={handleShare}
        />
      ) : (
        <MediaGallery photos={photos} handleLike={handleLike} handleShare={handleShare} />
      )}
    </View>
  );
}

type GalleryProps = Pick<Props, 'handleLike' | 'handleShare'> & { photos: readonly MediaRecord[] };

function MediaGallery({ photos, ...presses }: GalleryProps) {
  const styles = useStyles();
  // Holds the page the user swiped to, which may lie past the end once the list gets shorter; the
  // line below brings it back into range for drawing.
  const [chosen, setIndex] = useState(0);
  // With page 3 chosen and three photos left, the index becomes 2. For an empty list it is -1, but
  // then nothing is drawn.
  const index = Math.min(chosen, photos.length - 1); // its author may remove the last one
  // Expects a position within the list, as the assertion relies on it. Used both for the pager's
  // pages and for a single photo, whose label leaves out the counting.
  const photoAt = (position: number) => (
    <Photo
      photo={photos[position]!}
      label={photos.length > 1 ? `Zdjęcie ${position + 1} z ${photos.length}` : 'Zdjęcie'}
      {...presses}
    />
  );
  // Both returns stand before the pager, so it gets at least two photos.
  if (photos.length === 0) return null;
  if (photos.length === 1) return photoAt(0);
  // The dots lie over the photos, so they take no touches and a swipe that starts on them still
  // reaches the page. Screen readers skip them because each photo's label already says its place.
  return (
    <>
      <SwipePages count={photos.length} index={index} onChange={setIndex} renderPage={photoAt} />
      <View aria-hidden style={styles.dots}>
        {photos.map((photo, position) => (
          <View
            key={photo.media_public_key}
            style={[styles.dot, position === index && styles.currentDot]}
          />
        ))}
      </View>
    </>
  );
}

type PhotoProps = Pick<Props, 'handleLike' | 'handleShare'> & { photo: MediaRecord; label: string };

function Photo({ photo, label, handleLike, handleShare }: PhotoProps) {
  const styles = useStyles();
  // Each photo has its own tap state. The press handler is the one the hook returns, so a like
  // needs two taps.
  const tap = useDoubleTap(handleLike);
  // A pressed opacity of 1 keeps the photo from dimming, since a single press has no effect to
  // announce.
  return (
    <PressableOpacity
      accessibilityRole="image" // one press does nothing here: a reader has the post's buttons
      accessibilityLabel={label}
      tabIndex={-1}
      onPress={tap}
      onLongPress={() => handleShare()}
      pressedOpacity={1}
      style={styles.photo}
    >
      <Picture uri={photo.media_url} preview={photo.media_thumb_url} style={styles.photo} />
    </PressableOpacity>
  );
}

/**
 * The square has its size before a picture arrives, and its background fills the place until then.
 */
const useStyles = makeStyles((theme) => ({
  square: { width: '100%', aspectRatio: 1, overflow: 'hidden', backgroundColor: theme.skeletonBg },
  photo: { flex: 1 },
  dots: {
    position: 'absolute',
    bottom: 12,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#ffffff4d',
    boxShadow: '0px 0px 2px rgba(0, 0, 0, 0.4)',
  },
  currentDot: { backgroundColor: '#fff' },
}));
