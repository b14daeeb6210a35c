/*
 * Plays a post's film in place, with an option to open it on the whole screen. The outer component
 * follows whether the post is in sight and keeps what must outlast a player: the film's length and
 * the second at which the full view opens. The player in the list keeps position, pause and
 * failure, reports its length upwards, and passes its second on when expanded. The full view has a
 * video of its own, which jumps to that second before it starts. Sound is a common setting in the
 * store, so both follow the same switch.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { Video, type VideoHandle } from '@/components/Video';
import { siteAddresses } from '@/core/siteAddresses';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useLessMotion } from '@/platform/useLessMotion';
import { getSocialMuted, toggleMuted } from '../deviceState';
import { Viewer } from '../parts/Viewer';
import type { MediaRecord } from '../records';
import { useDoubleTap } from './useDoubleTap';
import { useIsViewable } from './viewablePosts';

type Props = {
  postKey: string;
  film: MediaRecord;
  handleLike: () => unknown;
  handleShare: () => unknown;
};

/**
 * The film of a post. It has a player only while its post is in sight, and plays at once then, unless less
 * motion is wanted.
 */
export function MediaVideo({ postKey, film, handleLike, handleShare }: Props) {
  const isViewable = useIsViewable(postKey);
  // Players go at once and come between two frames of scrolling.
  const hasTimeToPlay = useDeferredValue(isViewable);
  // Kept above the player, which goes whenever the post leaves the sight. When it comes back, the
  // length is known and the controls show at once instead of the spinner.
  const [duration, setDuration] = useState<number>();
  // It stays open when new posts push this one out of sight.
  const [expandedAt, setExpandedAt] = useState<number>();
  // The still picture lies beneath the player and remains when there is none. The viewer compares
  // with undefined because 0 is a valid second to open at.
  return (
    <>
      <Picture uri={film.media_thumb_url} style={StyleSheet.absoluteFill} />
      {isViewable && hasTimeToPlay && (
        <Player
          film={film}
          duration={duration}
          onLoad={setDuration}
          onExpand={setExpandedAt}
          handleLike={handleLike}
          handleShare={handleShare}
        />
      )}
      <Viewer
        isOpen={expandedAt !== undefined}
        onClose={() => setExpandedAt(undefined)}
        label="Film na pełnym ekranie"
      >
        <FullPlayer film={film} startAt={expandedAt ?? 0} />
      </Viewer>
    </>
  );
}

type PlayerProps = Omit<Props, 'postKey'> & {
  /** In seconds, once the film has been loaded. */
  duration?: number;
  /**
   * Gets 0 when the length isn't known; undefined is kept for a film that hasn't loaded.
   */
  onLoad: (duration: number) => void;
  /** Shows it on the whole screen, from this second on. */
  onExpand: (position: number) => void;
};

function Player({ film, duration, onLoad, onExpand, handleLike, handleShare }: PlayerProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const muted = useAppSelector(getSocialMuted);
  // Undefined until something sets it. From then on it outweighs the wish for less motion: with
  // less motion the film waits, and after a press on play the false here lets it run.
  const [pressed, setPaused] = useState<boolean>();
  const waits = useLessMotion();
  const paused = pressed ?? waits;
  // A failure takes the video away and puts the retry button in its place.
  const [hasFailed, setHasFailed] = useState(false);
  // Serves as the key of the video, so each retry builds a new one instead of reusing the failed
  // one.
  const [attempt, setAttempt] = useState(0);
  const player = useRef<VideoHandle>(null);
  // A ref, because progress arrives several times a second and must not redraw the player. It also
  // outlives the video, which goes when another screen covers this one or when a load fails.
  const position = useRef(0);
  const remaining = useRef<RemainingHandle>(null);
  const tap = useDoubleTap(handleLike);

  // Pauses here first, or the film would run in two places. The second is rounded down: 12.8 opens
  // at 12. After the full view is closed this player stays paused.
  const expand = () => {
    setPaused(true);
    onExpand(Math.floor(position.current));
  };
  const retry = () => {
    // Clearing the failure brings the video back, and the new key makes it load from the start.
    setHasFailed(false);
    setAttempt(attempt + 1);
  };

  // Below the picture surface one of three things is drawn: the retry button after a failure, the
  // spinner while the length is undefined, or the time and controls. Failure is asked first, since
  // the length may be known from an earlier load.
  return (
    <>
      <PressableOpacity
        accessibilityRole="image" // one press does nothing here: a reader has the buttons below
        accessibilityLabel="Film"
        tabIndex={-1}
        onPress={tap}
        onLongPress={() => handleShare()}
        pressedOpacity={1}
        style={StyleSheet.absoluteFill}
      >
        {/* Beneath other screens it rests without a player: a phone has only so many. */}
        {!hasFailed && isFocused && (
          <Video
            key={attempt}
            ref={player}
            source={siteAddresses(film.media_url)}
            poster={film.media_thumb_url && siteAddresses(film.media_thumb_url)}
            fit="cover"
            loop
            muted={muted}
            paused={paused}
            onLoad={(seconds) => {
              // A length that is missing or not a number becomes 0, which still ends the spinner.
              // A video built anew begins at 0, so it is sent back to the second last reached, if
              // there was one.
              onLoad(seconds || 0);
              if (position.current > 0) player.current?.seek(position.current);
            }}
            onProgress={(seconds) => {
              // The position is stored for a later seek, and the display is told directly, past
              // React state of this component. Before the display is mounted the optional call
              // does nothing.
              position.current = seconds;
              remaining.current?.show(seconds);
            }}
            onStop={() => setPaused(true)}
            onFailure={() => setHasFailed(true)}
          />
        )}
      </PressableOpacity>
      {hasFailed ? (
        <View style={[styles.middle, styles.through]}>
          <Control icon="refresh-circle" size={56} label="Wczytaj film ponownie" onPress={retry} />
        </View>
      ) : duration === undefined ? (
        <View style={styles.loading}>
          <Loading color="#fff" />
        </View>
      ) : (
        <>
          <Remaining ref={remaining} duration={duration} />
          <View style={[styles.controls, styles.through]}>
            <Control
              icon={paused ? 'play-circle' : 'pause-circle'}
              size={40}
              label={paused ? 'Odtwórz film' : 'Zatrzymaj film'}
              onPress={() => setPaused(!paused)}
            />
            <Control
              icon={muted ? 'volume-mute' : 'volume-high'}
              size={30}
              label={muted ? 'Włącz dźwięk' : 'Wycisz'}
              onPress={() => dispatch(toggleMuted())}
            />
            <View style={styles.gap} />
            <Control icon="expand" size={24} label="Pełny ekran" onPress={expand} />
          </View>
        </>
      )}
    </>
  );
}

type ControlProps = { icon: IconName; size: number; label: string; onPress: () => unknown };

/**
 * Calls onPress without the press event, so a handler can't mistake the event for an argument.
 */
function Control({ icon, size, label, onPress }: ControlProps) {
  return (
    <PressableOpacity
      accessibilityLabel={label}
      hitSlop={6}
      onPress={() => onPress()}
      style={styles.control}
    >
      <Icon name={icon} size={size} color="#fff" />
    </PressableOpacity>
  );
}

/**
 * What the player may call on the time display, instead of passing the position as a prop and
 * drawing itself each time.
 */
type RemainingHandle = { show: (position: number) => void };

/** The seconds left. It draws itself alone, several times a second. */
function Remaining({ ref, duration }: { ref: Ref<RemainingHandle>; duration: number }) {
  const [left, setLeft] = useState(0);
  // Made again in each render, so it subtracts from the current length. A length of 42.7 at
  // position 10.2 leaves 32. As whole seconds are stored, reports within the same second set the
  // same value.
  useImperativeHandle(ref, () => ({
    show: (position) => setLeft(Math.floor(duration - position)),
  }));
  // Before the first report left is 0, so the whole length is shown, such as 42 for 42.7. With an
  // unknown length of 0 a dash stands there.
  return (
    <View aria-hidden style={styles.remaining}>
      <Text style={styles.remainingText}>{`${left || Math.floor(duration) || '-'} s`}</Text>
    </View>
  );
}

/**
 * The film on the whole screen, with its own pause. A still picture lies beneath until the video
 * draws, and the button keeps clear of the lower safe area.
 */
function FullPlayer({ film, startAt }: { film: MediaRecord; startAt: number }) {
  const muted = useAppSelector(getSocialMuted);
  const { bottom } = useSafeAreaInsets();
  const player = useRef<VideoHandle>(null);
  // Starts paused, whatever the wish for motion: the film was opened by a press, and it waits just
  // until it has loaded.
  const [paused, setPaused] = useState(true);
  return (
    <>
      <Picture preview={film.media_thumb_url} style={StyleSheet.absoluteFill} />
      <Video
        ref={player}
        source={siteAddresses(film.media_url)}
        fit="cover"
        loop
        muted={muted}
        paused={paused}
        onLoad={() => {
          // The jump comes before the start; the other way round, the opening of the film would
          // show for a moment.
          player.current?.seek(startAt);
          setPaused(false);
        }}
        onStop={() => setPaused(true)}
      />
      <View style={[styles.fullControls, styles.through, { bottom: bottom + 24 }]}>
        <Control
          icon={paused ? 'play-circle' : 'pause-circle'}
          size={64}
          label={paused ? 'Odtwórz film' : 'Zatrzymaj film'}
          onPress={() => setPaused(!paused)}
        />
      </View>
    </>
  );
}

/**
 * The style named through lets touches on the empty parts of a container reach the picture
 * beneath, while its buttons still take theirs. Without it, the container around the retry button
 * would cover the whole square and swallow double taps and long presses.
 */
const styles = StyleSheet.create({
  through: { pointerEvents: 'box-none' },
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  loading: {
    position: 'absolute',
    top: 12,
    left: 12,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: '#00000066',
    pointerEvents: 'none',
  },
  controls: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  gap: { flex: 1, pointerEvents: 'none' },
  control: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '#00000059',
  },
  remaining: {
    position: 'absolute',
    top: 12,
    right: 12,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#00000066',
    pointerEvents: 'none',
  },
  remainingText: { fontSize: 13, fontVariant: ['tabular-nums'], color: '#fff' },
  fullControls: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
