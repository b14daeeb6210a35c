import type { Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { chosenState } from './chosenState';

type Props = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
  pressedOpacity?: number;
};

/** Milliseconds: a finger that begins to scroll makes nothing flicker. */
const PRESS_IN_DELAY = 60;

/** A button of any look that fades while it is pressed. */
export function PressableOpacity({
  style,
  pressedOpacity = 0.6,
  accessibilityState: state = {},
  ...props
}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      unstable_pressDelay={PRESS_IN_DELAY}
      // By these names a browser is told as well.
      aria-busy={state.busy}
      aria-checked={state.checked}
      aria-disabled={state.disabled}
      aria-expanded={state.expanded}
      {...chosenState(state.selected, props.role ?? props.accessibilityRole ?? 'button')}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
