import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Keyboard,
  StyleSheet,
  View,
  type KeyboardEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export type AboveKeyboardProps = {
  children: ReactNode;
  /** The lower safe area, where the children keep it free: the keyboard may cover that. */
  bottomInset?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Fills its place, and gives up what the keyboard covers of it: in screens, sheets and modals alike.
 * The bottom safe area belongs around it, or into `bottomInset`; else it would stay as a gap above the keyboard.
 */
export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  const place = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const keyboardTop = useKeyboardTop();
  const covered = Math.max(0, Math.round(bottom - bottomInset - keyboardTop));

  return (
    <View
      ref={place}
      onLayout={() =>
        place.current?.measure((_x, _y, _width, height, _left, top) => setBottom(top + height))
      }
      style={[styles.place, style, covered > 0 && { paddingBottom: covered }]}
    >
      {children}
    </View>
  );
}

/** Where on the screen the keyboard begins; beyond everything while it is closed. */
function useKeyboardTop() {
  const [top, setTop] = useState(() => Keyboard.metrics()?.screenY ?? Infinity);
  useEffect(() => {
    const moveAlong = (event: KeyboardEvent, newTop: number) => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(newTop);
    };
    // iOS tells beforehand, so that both move together; Android tells only afterwards.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', (event) =>
        moveAlong(event, event.endCoordinates.screenY),
      ),
      Keyboard.addListener('keyboardWillHide', (event) => moveAlong(event, Infinity)),
      Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(Infinity)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return top;
}

const styles = StyleSheet.create({ place: { flex: 1 } });
