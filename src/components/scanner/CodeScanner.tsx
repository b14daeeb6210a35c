import { useEffect, useRef, useState } from 'react';
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { OverlayWindow } from '@/components/overlay/OverlayWindow';
import { useOverlay } from '@/components/overlay/useOverlay';
import { useCameraPermission } from '@/components/photo/cameraPermissions';
import { PressableOpacity } from '@/components/PressableOpacity';
import { manageErrors } from '@/core/errors/manageErrors';
import type { CodeType } from '@/platform/CodeCamera';
import { isAlertOpen, showAlert } from '@/platform/showAlert';
import { CodeView } from './CodeView';

type Props<Found> = {
  isOpen: boolean;
  /** Asked for by the close button and the system's back, and where the camera may not be used. */
  onClose: () => void;
  /** What a code stands for; nothing when nobody knows it. Its failure is shown here. */
  lookUp: (code: string) => Found | null | undefined | Promise<Found | null | undefined>;
  /** Told once for each opening; the owner then closes the scanner. */
  onFound: (found: Found) => unknown;
  /** Fades in with its bar above the camera's picture; else it slides in, the bar over the picture. */
  isPlain?: boolean;
};

const BARCODES: CodeType[] = ['ean13', 'ean8'];
const OPENING_MS = 300;

/**
 * Reads the barcode of a product, over the whole screen. It stays mounted beside what opens it, and
 * so remembers the torch.
 */
export function CodeScanner<Found>({
  isOpen,
  onClose,
  lookUp,
  onFound,
  isPlain = false,
}: Props<Found>) {
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [isTorchOn, setTorchOn] = useState(false);
  const isPermitted = useCameraPermission(isOpen, onClose);
  const { isBusy, read } = useReading({ isOpen, lookUp, onFound });
  const { overlay, progress, onScreen } = useOverlay({ isOpen, onClose, duration: OPENING_MS });
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  const bar = (
    <View style={[styles.bar, { paddingTop: insets.top + 8 }]}>
      <PressableOpacity accessibilityLabel="Zamknij" onPress={onClose}>
        <Icon name="close-circle" size={42} color="#fff" />
      </PressableOpacity>
      {isPermitted && (
        <PressableOpacity
          accessibilityRole="switch"
          accessibilityLabel="Latarka"
          accessibilityState={{ checked: isTorchOn }}
          onPress={() => setTorchOn(!isTorchOn)}
        >
          <Icon name={isTorchOn ? 'flash-off' : 'flash'} size={42} color="#fff" />
        </PressableOpacity>
      )}
    </View>
  );
  return (
    <>
      {isOpen && <StatusBar barStyle="light-content" />}
      <OverlayWindow
        overlay={overlay}
        onScreen={onScreen}
        label="Skaner kodów kreskowych"
        onClose={onClose}
      >
        <Animated.View
          style={[
            styles.screen,
            isPlain ? { opacity: progress } : { transform: [{ translateY: slide }] },
          ]}
        >
          {isPlain && bar}
          <View style={styles.picture}>
            {isPermitted && (
              <CodeView
                types={BARCODES}
                hint="Zeskanuj kod kreskowy produktu"
                isTorchOn={isTorchOn}
                isBusy={isBusy}
                onCode={({ data }) => read(data)}
              />
            )}
          </View>
          {!isPlain && <View style={styles.over}>{bar}</View>}
        </Animated.View>
      </OverlayWindow>
    </>
  );
}

/**
 * The camera tells a code many times a second, and it is looked up once. One that led to nothing can
 * be read again when the user has closed the message.
 */
function useReading<Found>({
  isOpen,
  lookUp,
  onFound,
}: Pick<Props<Found>, 'isOpen' | 'lookUp' | 'onFound'>) {
  const [isBusy, setBusy] = useState(false);
  const taken = useRef<object>(undefined);

  // What is found once the scanner was closed comes too late: the user does something else.
  useEffect(() => {
    if (!isOpen) return;
    return () => {
      taken.current = undefined;
      setBusy(false);
    };
  }, [isOpen]);

  const read = async (code: string) => {
    if (taken.current || isAlertOpen()) return;
    const mine = { code };
    taken.current = mine;
    setBusy(true);
    const giveUp = (showWhy: (failure?: unknown) => void, failure?: unknown) => {
      if (taken.current !== mine) return;
      taken.current = undefined;
      setBusy(false);
      showWhy(failure);
    };
    try {
      const found = await lookUp(code);
      if (found == null) return giveUp(showUnknown);
      if (taken.current !== mine) return;
      setBusy(false);
      onFound(found);
    } catch (failure) {
      giveUp(manageErrors, failure);
    }
  };
  return { isBusy, read };
}

const showUnknown = () =>
  showAlert('', 'Wybrany produkt nie istnieje w naszej bazie.', [{ text: 'Ok' }], {
    cancelable: true,
  });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  picture: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
});
