import { Alert, AppState } from 'react-native';
import { DOUBLE_TAP_MS } from './doubleTapMs';
import { isAppInFront } from './isAppInFront';
import { msSince } from './msSince';
import { ignoreSecondTapAnywhere, isWithinDoubleTap } from './secondTap';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

type WaitingAlert = Parameters<typeof showAlert>;

/** Without their answers yet. The first one is shown: Android knows only one alert at a time. */
const waiting: WaitingAlert[] = [];
let shown: { at: number } | undefined;
let answeredAt = 0;

/** Whether an alert, or one with this message, waits for its answer. */
export const isAlertOpen = (message?: string): boolean =>
  waiting.some(([, text]) => message === undefined || text === message);

/**
 * Without buttons the alert gets one "OK". Only a cancelable alert closes without a button: the phone's back
 * key and a tap beside it then count as its cancel button.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable?: boolean },
): void {
  waiting.push([title, message, buttons, options]);
  showFirst();
}

function showFirst(): void {
  // Android forgets an alert that is to open while the app isn't in front.
  if (!waiting[0] || shown || !isAppInFront()) return;
  const [title, message, buttons, options] = waiting[0];
  const cancelButton = buttons?.find(({ style }) => style === 'cancel');
  const mine = { at: Date.now() };
  shown = mine;
  const answeredBy = (onPress?: () => void) => () => {
    if (shown !== mine) return;
    shown = undefined;
    // Nobody reads that fast: it was the second half of the tap that opened this alert, or closed the
    // one before.
    if (isWithinDoubleTap() || msSince(answeredAt) < DOUBLE_TAP_MS) return showFirst();
    waiting.shift();
    answeredAt = Date.now();
    ignoreSecondTapAnywhere();
    showFirst(); // one that the press opens comes after those that wait
    onPress?.();
  };
  Alert.alert(
    title,
    message,
    (buttons?.length ? buttons : [{ text: 'OK' }]).map((button: AlertButton) => ({
      ...button,
      onPress: answeredBy(button.onPress),
    })),
    { ...options, onDismiss: answeredBy(cancelButton?.onPress) },
  );
}

/** The app may have left before the phone had opened the alert; then it is lost. */
const OPENING_MS = 500;

AppState.addEventListener('change', (state) => {
  if (state === 'background' && shown && msSince(shown.at) < OPENING_MS) shown = undefined;
  showFirst();
});
