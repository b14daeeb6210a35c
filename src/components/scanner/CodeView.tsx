/*
 * Shows a live camera under a darkened frame with a clear window, a line across its middle and a
 * hint, and passes the code types and `onCode` straight to `CodeCamera`. Two counters tie a
 * failure to the camera that reported it: the notice covers the picture while the current attempt
 * is the failed one, and trying again mounts a new camera.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailureNotice } from '@/components/FailureNotice';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { CodeCamera, type CodeCameraProps } from '@/platform/CodeCamera';

type Props = Pick<CodeCameraProps, 'types' | 'onCode'> & {
  hint: string;
  isTorchOn?: boolean;
  /** Something is being done with a code. */
  isBusy?: boolean;
};

/**
 * The camera's picture with a window in which to hold the code; it fills its place. Draw it only while
 * `useCameraPermission` says so.
 */
export function CodeView({ types, onCode, hint, isTorchOn = false, isBusy = false }: Props) {
  const [attempt, setAttempt] = useState(1);
  // Starts at 0, which no attempt has, so no notice shows at first. When camera 1 fails this
  // becomes 1 and the notice appears; a retry makes `attempt` 2, which hides the notice and,
  // through `key`, replaces the camera.
  const [failedAttempt, setFailedAttempt] = useState(0);
  return (
    <View style={StyleSheet.absoluteFill}>
      <CodeCamera
        key={attempt}
        types={types}
        isTorchOn={isTorchOn}
        onCode={onCode}
        onFailure={() => setFailedAttempt(attempt)}
      />
      <View style={[StyleSheet.absoluteFill, styles.frame]}>
        <View style={[styles.dark, styles.left]} />
        <View style={[styles.dark, styles.right]} />
        <View style={[styles.dark, styles.top]} />
        <View style={[styles.dark, styles.bottom]} />
        <View style={styles.line} />
        <Text style={styles.hint}>{hint}</Text>
      </View>
      {isBusy && <Loading absolute color="#fff" />}
      {failedAttempt === attempt && (
        <FailureNotice
          text="Nie udało się uruchomić aparatu."
          color="#fff"
          backgroundColor="#000"
          actionLabel="Spróbuj ponownie"
          handleAction={() => setAttempt(attempt + 1)}
        />
      )}
    </View>
  );
}

/**
 * The side strips take 5% each and the upper and lower ones 30%, leaving a window 90% wide and 40%
 * high. The strips must not overlap, or their half-transparent black would add up to darker
 * corners.
 */
const styles = StyleSheet.create({
  frame: { pointerEvents: 'none' },
  dark: { position: 'absolute', backgroundColor: '#000000b3' },
  left: { left: 0, width: '5%', top: 0, bottom: 0 },
  right: { right: 0, width: '5%', top: 0, bottom: 0 },
  top: { left: '5%', right: '5%', top: 0, height: '30%' },
  bottom: { left: '5%', right: '5%', bottom: 0, height: '30%' },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '50%',
    height: 1,
    backgroundColor: '#ffffffb3',
  },
  hint: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '25%',
    color: '#fff',
    textAlign: 'center',
  },
});
