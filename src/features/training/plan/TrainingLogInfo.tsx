/*
 * Draws a box with two buttons that stays hidden until the device's key-value store has been read
 * and doesn't say it was dismissed. Both buttons write the same flag and then read it back, so
 * what is shown follows the store and not the press itself. The same read runs on mount and is
 * handed to `useOnReturn`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { attempt } from '@/core/attempt';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { redirectToTrainingLog23 } from '@/core/navigation/redirects';
import { keyValueStore } from '@/platform/keyValueStore';
import { ignoreSecondTap } from '@/platform/secondTap';

const SILENT = '@silentTrainingLogInfo';

/** Points to the workout log, until somebody has followed or closed it on this device. */
export function TrainingLogInfo() {
  // Hidden at first, so a box that was dismissed earlier doesn't flash up while the store is still
  // being read.
  const [isShown, setIsShown] = useState(false);

  // Anything but the text 'true' shows the box, so a flag that was never written counts as not
  // dismissed.
  const look = () =>
    attempt(async () => setIsShown((await keyValueStore.getText(SILENT)) !== 'true'));
  const silence = async () => {
    await attempt(() => keyValueStore.setText(SILENT, 'true'));
    // Has to wait for the write: read sooner, the old value could keep the box on the screen.
    await look();
  };
  useOnReturn(look);
  // `look` is a new function on each render; as an effect event it can stay out of the
  // dependencies, and the effect runs on mount only.
  const lookFirst = useEffectEvent(look);
  useEffect(() => void lookFirst(), []);

  if (!isShown) return null;
  return (
    <View style={styles.box}>
      <Text style={styles.text}>
        Kontroluj każdy trening i śledź swoje postępy w nowym dzienniku treningowym.
      </Text>
      <PillButton
        label="Sprawdź"
        color="#000"
        height={40}
        fontSize={15}
        hitSlop={4}
        onPress={() => {
          void silence();
          redirectToTrainingLog23();
        }}
        style={styles.button}
      />
      <IconButton
        icon="close"
        label="Zamknij"
        size={40}
        color="#000"
        hitSlop={4}
        action={() => {
          ignoreSecondTap();
          void silence();
        }}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 10,
    margin: 12,
    paddingVertical: 14,
    paddingHorizontal: 40,
    borderRadius: 16,
    backgroundColor: '#e5f3f5',
  },
  text: { fontSize: 15, lineHeight: 20, textAlign: 'center', color: '#000' },
  button: { paddingHorizontal: 24 },
  close: { position: 'absolute', top: 4, right: 4 },
});
