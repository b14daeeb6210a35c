/*
 * Draws the player's buttons: closing at the top; play, sound, slider and remaining time at the
 * bottom. The film's state stays with the caller and comes back as props. Only the place under the
 * finger during a drag is kept here, and it's handed over once the slider is let go.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { addPad } from '@/core/dates/durationText';

/**
 * Taps beside the button pass through to what lies beneath, thanks to `box-none`.
 */
export function ControlsTop({ handleClose }: { handleClose: () => void }) {
  return (
    <View pointerEvents="box-none" style={styles.top}>
      <IconButton
        label="Zamknij"
        icon="close-circle"
        size={48}
        color="#fff"
        iconSize={42}
        action={handleClose}
      />
    </View>
  );
}

type ControlsBottomProps = {
  paused: boolean;
  muted: boolean;
  /** Seconds; 0 while it isn't known. */
  totalLength: number;
  currentTime: number;
  togglePlay: () => void;
  toggleMuted: () => void;
  handleSeekStart: () => void;
  /**
   * Called on release, not during the drag. The slider moves in half seconds, so the value may be
   * a fraction.
   */
  handleSeek: (seconds: number) => void;
};

export function ControlsBottom({
  paused,
  muted,
  totalLength,
  currentTime,
  togglePlay,
  toggleMuted,
  handleSeekStart,
  handleSeek,
}: ControlsBottomProps) {
  // Undefined unless the slider is being dragged. `??` matters below: a drag to 0 must count as a
  // place.
  const [pulledTo, setPulledTo] = useState<number>();
  const position = pulledTo ?? currentTime;
  // With a length of 3725 and a position of 10.5 this is 3715, or "1:01:55". It stops at zero, as
  // while the length is unknown.
  const timeLeft = formatTime(Math.max(0, totalLength - Math.floor(position)));
  // The slider's `max` stays above `currentTime`: with an unknown length and a start at 330 it is
  // 331.
  return (
    <View style={styles.bottom}>
      <IconButton
        label={paused ? 'Odtwórz' : 'Wstrzymaj'}
        icon={paused ? 'play' : 'pause'}
        size={48}
        color="#fff"
        iconSize={30}
        action={togglePlay}
      />
      <IconButton
        label={muted ? 'Włącz dźwięk' : 'Wycisz'}
        icon={muted ? 'volume-mute' : 'volume-high'}
        size={48}
        color="#fff"
        iconSize={30}
        action={toggleMuted}
      />
      <Slider
        label="Miejsce w filmie"
        valueText={`pozostało ${timeLeft}`}
        value={position}
        max={Math.max(totalLength, 1, currentTime + 1)}
        step={0.5}
        color="#fff"
        trackColor="rgba(255, 255, 255, 0.4)"
        style={styles.slider}
        onStart={handleSeekStart}
        onChange={setPulledTo}
        onEnd={(seconds) => {
          // Gives the slider back to `currentTime`, which the caller is expected to update in
          // `handleSeek`.
          setPulledTo(undefined);
          handleSeek(seconds);
        }}
      />
      <Text style={styles.time}>{timeLeft}</Text>
    </View>
  );
}

/** "1:02:05" */
const formatTime = (seconds: number): string =>
  `${Math.floor(seconds / 3600)}:${addPad(Math.floor(seconds / 60) % 60)}:${addPad(seconds % 60)}`;

/**
 * `top` takes the free height and so pushes `bottom` to the lower edge. Digits of equal width and
 * a `minWidth` keep the slider from shifting as the time counts down.
 */
const styles = StyleSheet.create({
  slider: { flex: 1, minWidth: 0 },
  top: { flexDirection: 'row', flex: 1, alignItems: 'flex-start', padding: 6 },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingBottom: 10,
  },
  time: {
    minWidth: 70,
    paddingHorizontal: 6,
    textAlign: 'right',
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: '#fff',
  },
});
