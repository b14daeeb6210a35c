import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { PressableOpacity } from './PressableOpacity';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = Omit<ComponentProps<typeof PressableOpacity>, 'onPress'> & {
  accessibilityLabel: string;
  /** While the promise it returns is on its way, a spinner stands in place of the children. */
  action: () => unknown;
  /** Asked before the action runs. */
  question?: string;
  answers?: { yes?: string; no?: string };
  spinnerColor?: string;
};

/** A button of any look whose action may take its time; see `useOnePressAtATime`. */
export function BusyPressable({
  action,
  question,
  answers,
  spinnerColor,
  disabled = false,
  accessibilityState,
  children,
  ...props
}: Props) {
  const theme = useTheme();
  const { press, pending, resting } = useOnePressAtATime(action, question, answers);
  const rests = disabled || pending || resting;
  return (
    <PressableOpacity
      {...props}
      accessibilityState={{ ...accessibilityState, disabled: rests, busy: pending }}
      disabled={rests}
      onPress={press}
    >
      {pending ? <ActivityIndicator color={spinnerColor ?? theme.colorSecondary} /> : children}
    </PressableOpacity>
  );
}
