/*
 * Plays one film under buttons of its own. `Player` holds whether loading failed and shows either
 * a notice with a retry or `Film`, which keeps the playing state and commands the video through a
 * ref. The video reports back by callbacks: loading gives the duration and brings in the buttons,
 * progress updates the position, the end pauses and rewinds. `useShownAWhile` times how long the
 * buttons stay, and `Fading` turns that into a fading shade.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { FailureNotice } from '@/components/FailureNotice';
import { Icon, type IconName } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { Video, type VideoHandle } from '@/components/Video';

/** How long the buttons stay after a press. */
const SHOWN_MS = 3000;
const JUMP_SECONDS = 5;

/** A short film with buttons of its own; at its end it stands at its beginning again. */
export function Player({ source, thumbnail }: { source: string; thumbnail: string }) {
  // Counts the retries and serves as the key of `Film`, so each retry is a new instance.
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);
  return (
    <View style={styles.player}>
      {failed ? (
        <FailureNotice
          text="Nie udało się wczytać filmu."
          color="#fff"
          backgroundColor="#000"
          actionLabel="Spróbuj ponownie"
          handleAction={() => {
            // The notice has already replaced `Film`, so a retry starts from nothing: paused, with
            // sound, the duration unknown. Both updates land in one render.
            setAttempt(attempt + 1);
            setFailed(false);
          }}
        />
      ) : (
        <Film
          key={attempt}
          source={source}
          thumbnail={thumbnail}
          onFailure={() => setFailed(true)}
        />
      )}
    </View>
  );
}

type FilmProps = { source: string; thumbnail: string; onFailure: () => void };

function Film({ source, thumbnail, onFailure }: FilmProps) {
  const video = useRef<VideoHandle>(null);
  // A ref, because the position is needed only when a jump is made; as state it would render the
  // film again on every report of progress.
  const position = useRef(0); // whole seconds
  const [duration, setDuration] = useState<number>();
  const [paused, setPaused] = useState(true);
  const [muted, setMuted] = useState(false);
  const [watched, setWatched] = useState(false);
  const { isShown, show, hide } = useShownAWhile();
  // Before the first play the buttons stay without a timer. Once `watched` is set only `isShown`
  // counts, so a paused film loses them after 3 seconds as well.
  const hasButtons = isShown || (paused && !watched);

  // Writes the position at once, not waiting for the next report of progress, so two quick jumps
  // from 10 add up to 20.
  const goTo = (seconds: number) => {
    position.current = seconds;
    video.current?.seek(seconds);
  };
  // Every button keeps them all in sight.
  const jump = (seconds: number) => {
    show();
    // Past the end it starts over, and before the beginning it stops at 0. With a duration of 62,
    // a jump from 60 gives 65 and so 0; a jump back from 3 gives -2 and so 0 too.
    const target = position.current + seconds;
    goTo(target > (duration ?? 0) ? 0 : Math.max(0, target));
  };
  // The first press is a play, as the film starts paused. `watched` then stays set for the life of
  // this instance.
  const togglePaused = () => {
    show();
    setPaused(!paused);
    setWatched(true);
  };
  const toggleMuted = () => {
    show();
    setMuted(!muted);
  };

  // The video is mounted from the start and the loading shade lies over it: it is `onLoad` that
  // sets the duration, so waiting for the duration before mounting would never end.
  return (
    <>
      <Video
        ref={video}
        source={source}
        poster={thumbnail}
        fit="cover"
        paused={paused}
        muted={muted}
        onLoad={(seconds) => {
          // Rounded down, like the position, so that jumps compare whole seconds: 62.7 becomes 62.
          setDuration(Math.floor(seconds));
          goTo(1);
        }}
        onProgress={(seconds) => {
          position.current = Math.floor(seconds);
        }}
        onEnd={() => {
          // Pausing comes with the rewind, so the film waits at its beginning and the main button
          // offers play again.
          setPaused(true);
          goTo(0);
        }}
        onStop={() => setPaused(true)}
        onFailure={onFailure}
      />
      {duration === undefined ? (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <Loading color="#fff" />
        </View>
      ) : (
        <>
          {/* Beside the buttons: an iPhone finds none that lie inside of another. Until the first play they stay. */}
          {watched && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={isShown ? 'Ukryj przyciski' : 'Pokaż przyciski'}
              onPress={isShown ? hide : show}
              style={StyleSheet.absoluteFill}
            />
          )}
          <Fading isShown={hasButtons}>
            <View style={styles.buttons}>
              <JumpButton
                icon="play-back"
                text="-5 s."
                label="5 sekund wstecz"
                onPress={() => jump(-JUMP_SECONDS)}
              />
              <PressableOpacity
                accessibilityLabel={paused ? 'Odtwórz' : 'Wstrzymaj'}
                onPress={togglePaused}
              >
                <Icon name={paused ? 'play' : 'pause'} size={100} color="#fff" />
              </PressableOpacity>
              <JumpButton
                icon="play-forward"
                text="+5 s."
                label="5 sekund naprzód"
                onPress={() => jump(JUMP_SECONDS)}
              />
            </View>
            <PressableOpacity
              accessibilityLabel={muted ? 'Włącz dźwięk' : 'Wycisz'}
              hitSlop={5}
              onPress={toggleMuted}
              style={styles.sound}
            >
              <Icon name={muted ? 'volume-mute' : 'volume-high'} size={34} color="#fff" />
            </PressableOpacity>
          </Fading>
        </>
      )}
    </>
  );
}

/**
 * A flag that falls back to false by itself 3 seconds after the last `show`.
 */
function useShownAWhile() {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer left running would set the state of a component that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    isShown,
    // Drops the earlier timer before starting a new one. With presses at 0 and 2 seconds the
    // buttons go at 5; otherwise the first timer would take them away at 3.
    show: () => {
      setShown(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setShown(false), SHOWN_MS);
    },
    hide: () => {
      setShown(false);
      clearTimeout(timer.current);
    },
  };
}

/** The shade over the film; its buttons are there only while it is seen. */
function Fading({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  // The initialiser runs once, so the same animated value lasts through all renders. Starting from
  // 0 makes even the first showing fade in.
  const [opacity] = useState(() => new Animated.Value(0));
  // The cleanup stops a fade still under way when `isShown` changes, so the next one goes on from
  // the opacity reached and the two don't compete.
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: 250,
      ...animationDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, isShown]);
  // The children leave at once while the shade takes 250 ms to fade, so a button can't be pressed
  // when it is nearly invisible.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity }]}>
      {isShown && children}
    </Animated.View>
  );
}

type JumpProps = { icon: IconName; text: string; label: string; onPress: () => void };

function JumpButton({ icon, text, label, onPress }: JumpProps) {
  return (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.jump}>
      <Icon name={icon} size={40} color="#fff" />
      <Text style={styles.jumpText}>{text}</Text>
    </PressableOpacity>
  );
}

/**
 * `box-none` on the shade and on the row of buttons lets a press that misses them through to the
 * pressable underneath, which shows or hides the buttons.
 */
const styles = StyleSheet.create({
  player: { width: '100%', aspectRatio: 1.77, overflow: 'hidden', backgroundColor: '#000' },
  loading: { backgroundColor: '#000000b3' },
  shade: { backgroundColor: '#0000004d', pointerEvents: 'box-none' },
  buttons: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    pointerEvents: 'box-none',
  },
  jump: { alignItems: 'center', gap: 2 },
  jumpText: { fontWeight: 'bold', color: '#fff' },
  sound: { position: 'absolute', right: 12, bottom: 10 },
});
