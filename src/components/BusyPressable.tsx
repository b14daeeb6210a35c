import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { PressableOpacity } from './PressableOpacity';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = Omit<ComponentProps<typeof PressableOpacity>, 'onPress' | 'children'> & {
  accessibilityLabel: string;
  /** While the promise it returns is on its way, a spinner stands in place of the children. */
  action: () => unknown;
  /** The same action is under way by another road, such as a form sent from the keyboard. */
  pending?: boolean;
  /** Asked before the action runs. */
  question?: string;
  answers?: { yes?: string; no?: string };
  /** False where the children stay as they are: for what is done at once, or shows elsewhere. */
  spins?: boolean;
  spinnerColor?: string;
  spinnerSize?: number;
  /**
   * A function puts the spinner in place of one part, such as the icon beside a label:
   * `(spinner) => <>{spinner ?? <Icon name="trash" />}<Text>Usuń</Text></>`
   */
  children: ReactNode | ((spinner: ReactElement | undefined) => ReactNode);
};

/** A button of any look whose action may take its time; see `useOnePressAtATime`. */
export function BusyPressable({
  action,
  pending = false,
  question,
  answers,
  spins = true,
  spinnerColor,
  spinnerSize,
  disabled = false,
  accessibilityState,
  children,
  ...props
}: Props) {
  const theme = useTheme();
  const own = useOnePressAtATime(action, question, answers);
  const isBusy = pending || own.pending;
  const rests = disabled || isBusy || own.resting;
  const spinner =
    isBusy && spins ? (
      <ActivityIndicator size={spinnerSize} color={spinnerColor ?? theme.colorSecondary} />
    ) : undefined;
  return (
    <PressableOpacity
      {...props}
      accessibilityState={{ ...accessibilityState, disabled: rests, busy: isBusy }}
      disabled={rests}
      onPress={own.press}
    >
      {typeof children === 'function' ? children(spinner) : (spinner ?? children)}
    </PressableOpacity>
  );
}
