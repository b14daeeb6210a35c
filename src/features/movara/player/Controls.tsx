import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { addPad } from '@/core/dates/durationText';

export function ControlsTop({ handleClose }: { handleClose: () => void }) {
  return (
    <View pointerEvents="box-none" style={styles.top}>
      <Button label="Zamknij" icon="close-circle" size={42} handlePress={handleClose} />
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
  const [pulledTo, setPulledTo] = useState<number>();
  const position = pulledTo ?? currentTime;
  const timeLeft = formatTime(Math.max(0, totalLength - Math.floor(position)));
  return (
    <View style={styles.bottom}>
      <Button
        label={paused ? 'Odtwórz' : 'Wstrzymaj'}
        icon={paused ? 'play' : 'pause'}
        size={30}
        handlePress={togglePlay}
      />
      <Button
        label={muted ? 'Włącz dźwięk' : 'Wycisz'}
        icon={muted ? 'volume-mute' : 'volume-high'}
        size={30}
        handlePress={toggleMuted}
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
          setPulledTo(undefined);
          handleSeek(seconds);
        }}
      />
      <Text style={styles.time}>{timeLeft}</Text>
    </View>
  );
}

type ButtonProps = { label: string; icon: IconName; size: number; handlePress: () => void };

const Button = ({ label, icon, size, handlePress }: ButtonProps) => (
  <PressableOpacity accessibilityLabel={label} onPress={handlePress} style={styles.button}>
    <Icon name={icon} size={size} color="#fff" />
  </PressableOpacity>
);

/** "1:02:05" */
const formatTime = (seconds: number): string =>
  `${Math.floor(seconds / 3600)}:${addPad(Math.floor(seconds / 60) % 60)}:${addPad(seconds % 60)}`;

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
  button: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  time: {
    minWidth: 70,
    paddingHorizontal: 6,
    textAlign: 'right',
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: '#fff',
  },
});
