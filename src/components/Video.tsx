import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenInFront } from '@/core/navigation/useIsScreenInFront';
import { useIsAppInFront } from '@/core/useIsAppInFront';
import { loopedFilm } from '@/platform/loopedFilm';

export type VideoHandle = {
  /** Goes to this second of the film. */
  seek: (seconds: number) => void;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  /** The film's address. */
  source: string;
  /** The address of the picture shown until the first frame. */
  poster?: string;
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** "contain" shows the whole film, "cover" fills its place and cuts off what is too much. */
  fit?: 'contain' | 'cover';
  /** The system's own buttons; from then on they decide whether the film plays. */
  controls?: boolean;
  /** The film's length is known, in seconds. */
  onLoad?: (duration: number) => void;
  /** The first frame is seen. */
  onReady?: () => void;
  /** Where the film stands, in seconds; several times a second while it plays. */
  onProgress?: (position: number) => void;
  /** It has run to its end, where it stays; played again, it begins anew. Never with `loop`. */
  onEnd?: () => void;
  /**
   * The film stands although it isn't `paused`: phones stop it for a call, a browser may refuse to play
   * with sound before its page was pressed, and keyboards have a key for it.
   */
  onStop?: () => void;
  /** The film can't be played, or the connection broke. */
  onFailure?: () => void;
};

/** For shorter than this a film also stands still when it begins and after a jump. */
const STANDSTILL_MS = 500;

const set = (player: VideoPlayer, settings: Partial<VideoPlayer>): void =>
  void Object.assign(player, settings);

/**
 * A film that fills its parent and plays at once, heard on a silenced phone too and beside the
 * sounds of other apps. It rests while the app isn't in front, and beneath other screens.
 */
export function Video({
  ref,
  source,
  poster,
  paused = false,
  muted = false,
  loop = false,
  fit = 'contain',
  controls = false,
  onLoad,
  onReady,
  onProgress,
  onEnd,
  onStop,
  onFailure,
}: VideoProps) {
  const [shownSource, setShownSource] = useState<string>();
  const [isPlaying, setPlaying] = useState(true);
  const hasEnded = useRef(false);
  const isAppInFront = useIsAppInFront();
  const isScreenInFront = useIsScreenInFront();
  const plays = !paused && (controls || (isAppInFront && isScreenInFront));

  const player = useVideoPlayer(loop ? loopedFilm(source) : source, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.timeUpdateEventInterval = 0.25;
    created.keepScreenOnWhilePlaying = false;
  });

  useEffect(() => set(player, { muted, loop }), [player, muted, loop]);

  // By itself Android stays awake for films that have never begun, too. A silent one without an end is
  // no reason either.
  const isWatched = plays && !(muted && loop);
  useEffect(() => set(player, { keepScreenOnWhilePlaying: isWatched }), [player, isWatched]);

  useEffect(() => {
    if (!plays) {
      player.pause();
      return;
    }
    if (hasEnded.current) player.replay();
    else player.play();
    hasEnded.current = false;
  }, [player, plays]);

  useEffect(() => {
    if (!isScreenInFront) player.pause(); // one with `controls` as well, until they are pressed again
  }, [player, isScreenInFront]);

  // One that waits for its data goes on by itself.
  const tellOfStop = useEffectEvent(() => {
    if (!hasEnded.current && !player.playing && player.status === 'readyToPlay') onStop?.();
  });
  useEffect(() => {
    if (isPlaying || !plays || controls) return;
    const timer = setTimeout(() => tellOfStop(), STANDSTILL_MS);
    return () => clearTimeout(timer);
  }, [isPlaying, plays, controls]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      hasEnded.current = false;
      set(player, { currentTime: seconds });
    },
  }));

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playingChange', (change) => setPlaying(change.isPlaying));
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onFailure?.();
  });
  useEventListener(player, 'playToEnd', () => {
    if (loop) return;
    hasEnded.current = true;
    onEnd?.();
  });

  // The phone tells of a first frame again when the film's quality changes.
  const showFirstFrame = () => {
    if (shownSource === source) return;
    setShownSource(source);
    onReady?.();
  };

  return (
    <View style={StyleSheet.absoluteFill}>
      <VideoView
        player={player}
        nativeControls={controls}
        contentFit={fit}
        // Android draws a "surfaceView" behind the app's window, at the film's full size: what "cover"
        // cuts off would be seen through the next film.
        surfaceType={fit === 'cover' ? 'textureView' : 'surfaceView'}
        onFirstFrameRender={showFirstFrame}
        style={StyleSheet.absoluteFill}
      />
      {poster && shownSource !== source && (
        <Image source={{ uri: poster }} contentFit={fit} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
