/*
 * Plays one film beneath a layer of buttons that fades in and out. Loading runs in order: `begin`
 * answers the film's load, seeks to the wanted second and lets it play, and `onReady` then swaps
 * the loading sign for the lower buttons. Play, mute and seek all go through `toggleControls`, so
 * the shown state and its timer belong to every action. A failure replaces the whole player with a
 * notice, and a retry mounts the film again from the last shown position.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FailureNotice } from '@/components/FailureNotice';
import { outOfReach } from '@/components/outOfReach';
import { animationDriver } from '@/components/overlay/animationDriver';
import { Video, type VideoHandle } from '@/components/Video';
import { goBack } from '@/core/navigation/navigate';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { registerEvent } from '@/features/account/actions/registerEvent';
import { ControlsBottom, ControlsTop } from './Controls';
import { PlayerLoading } from './PlayerLoading';

/**
 * Counted from the last change of `controls`, and not before the film has loaded.
 */
const CONTROLS_SHOWN_MS = 5000;
const FADE_MS = 250;

/** The position is drawn no more often than this, however often the film tells it. */
const PROGRESS_PAUSE_MS = 500;

type Props = {
  source: string;
  poster?: string;
  /**
   * Read only for the first render, as the initial value of `currentTime`.
   */
  initialSeconds?: number;
  /** The usage event sent once the film has loaded. */
  eventName?: string | null;
  eventData?: RecordId;
};

/** The film with its buttons, which go by themselves while it plays. */
export function BasicVideo({ source, poster, initialSeconds = 0, eventName, eventData }: Props) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const video = useRef<VideoHandle>(null);
  // Kept through a retry, so loading the film again doesn't send the event a second time.
  const isEventSent = useRef(false);
  const nextProgressAt = useRef(0);

  const [hasFailed, setHasFailed] = useState(false);
  // Until this is true the film is held paused, so it can't play from the beginning before `begin`
  // has moved it to its start.
  const [isLoaded, setIsLoaded] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const [paused, setPaused] = useState(false);
  const [muted, setMuted] = useState(false);
  const [totalLength, setTotalLength] = useState(0);
  const [currentTime, setCurrentTime] = useState(initialSeconds);

  // A new object for each press, so that each begins the wait anew.
  const [controls, setControls] = useState({ isShown: true });
  const toggleControls = () => setControls(({ isShown }) => ({ isShown: !isShown }));
  // A pause or a film that isn't ready keeps the buttons visible whatever `isShown` says.
  const { opacity, isReachable } = useFade(controls.isShown || paused || !isReady);

  // The cleanup drops the earlier wait, so a press after 4 seconds gives the buttons a full 5
  // seconds again.
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => setControls({ isShown: false }), CONTROLS_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [controls, isLoaded]);

  // Also used by `seek`: for the next half second progress reports are ignored, so a late one
  // can't pull the slider back. Seeking to 330.5 shows 330.
  const showPosition = (seconds: number) => {
    setCurrentTime(Math.floor(seconds));
    nextProgressAt.current = Date.now() + PROGRESS_PAUSE_MS;
  };

  // Ends a pause as well, so letting go of the slider plays on even if the film stood still before
  // the drag.
  const seek = (seconds: number) => {
    toggleControls();
    video.current?.seek(Math.floor(seconds));
    showPosition(seconds);
    setPaused(false);
  };

  const begin = (duration: number) => {
    setIsLoaded(true);
    setTotalLength(Math.floor(duration));
    // `currentTime` is `initialSeconds` at first and the last drawn position after a retry. The
    // toggle inside `seek` normally turns `isShown` from true to false here, so the buttons go
    // once the film is ready.
    seek(currentTime);
    if (eventName && !isEventSent.current) void dispatch(registerEvent(eventName, eventData));
    isEventSent.current = true;
  };

  // Leaves `currentTime` alone: a film that failed at 330 goes on from there. Showing the controls
  // sets up the toggle that `begin` makes through `seek`.
  const retry = () => {
    setHasFailed(false);
    setIsLoaded(false);
    setIsReady(false);
    setControls({ isShown: true });
  };

  const room = {
    paddingTop: insets.top,
    paddingRight: insets.right,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
  };
  if (hasFailed) {
    return (
      <>
        <FailureNotice
          text="Nie udało się odtworzyć filmu."
          color="#fff"
          backgroundColor="#000"
          actionLabel="Spróbuj ponownie"
          handleAction={retry}
        />
        <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, room]}>
          <ControlsTop handleClose={goBack} />
        </View>
      </>
    );
  }
  // The order of the layers matters. The full-size `Pressable` lies over the film and under the
  // buttons; `box-none` lets taps between the buttons reach it, and hidden buttons let all taps
  // through.
  return (
    <>
      {source !== '' && (
        <Video
          ref={video}
          source={source}
          poster={poster}
          paused={paused || !isLoaded}
          muted={muted}
          onLoad={begin}
          onReady={() => setIsReady(true)}
          onProgress={(position) => {
            if (Date.now() >= nextProgressAt.current) showPosition(position);
          }}
          onStop={() => setPaused(true)}
          onEnd={() => setPaused(true)}
          onFailure={() => setHasFailed(true)}
        />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isReachable ? 'Schowaj przyciski' : 'Pokaż przyciski'}
        onPress={toggleControls}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        {...(!isReachable && outOfReach)}
        pointerEvents={isReachable ? 'box-none' : 'none'}
        style={[StyleSheet.absoluteFill, styles.controls, room, { opacity }]}
      >
        {!isReady && <PlayerLoading />}
        <ControlsTop handleClose={goBack} />
        {isReady && (
          <ControlsBottom
            paused={paused}
            muted={muted}
            totalLength={totalLength}
            currentTime={currentTime}
            togglePlay={() => {
              // Pausing turns `isShown` off, but the pause itself keeps the buttons up. Playing
              // again turns it on, so they stay for the usual wait.
              toggleControls();
              setPaused(!paused);
            }}
            toggleMuted={() => {
              // While the film plays this sends the buttons away at once; during a pause they
              // stay.
              toggleControls();
              setMuted(!muted);
            }}
            handleSeekStart={() => {
              // A pause shows the buttons anyway. `seek` turns this into true again, so they stay for a
              // while.
              setControls({ isShown: false });
              setPaused(true);
            }}
            handleSeek={seek}
          />
        )}
      </Animated.View>
    </>
  );
}

// White buttons on a bright film are seen by the shade beneath them.
const styles = StyleSheet.create({ controls: { backgroundColor: 'rgba(0, 0, 0, 0.4)' } });

/** Buttons can be pressed once they are fully seen: a second tap must not hit what just appears. */
function useFade(isVisible: boolean) {
  // The initialiser runs once, so one animated value lives through all renders and a new fade
  // starts from the present opacity.
  const [opacity] = useState(() => new Animated.Value(1));
  const [isFullySeen, setIsFullySeen] = useState(true);
  useEffect(() => {
    Animated.timing(opacity, {
      ...animationDriver,
      toValue: isVisible ? 1 : 0,
      duration: FADE_MS,
    }).start(({ finished }) => {
      // A fade cut short by the next one reports `finished` as false and must not settle the
      // state.
      if (finished) setIsFullySeen(isVisible);
    });
  }, [opacity, isVisible]);
  // Hiding takes effect at once through `isVisible`, before the fade has run; showing also waits
  // for `isFullySeen`.
  return { opacity, isReachable: isVisible && isFullySeen };
}
