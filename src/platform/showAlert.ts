import { Alert } from 'react-native';
import { ignoreSecondTapAnywhere, isWithinDoubleTap } from './secondTap';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

let openAlerts = 0;

/** Whether an alert waits for its answer. */
export const isAlertOpen = (): boolean => openAlerts > 0;

/** Without buttons the alert gets one "OK". Only a cancelable alert closes without a button. */
export function showAlert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable?: boolean },
): void {
  const show = () =>
    Alert.alert(
      title,
      message,
      (buttons?.length ? buttons : [{ text: 'OK' }]).map((button: AlertButton) => ({
        ...button,
        onPress: answeredBy(button.onPress),
      })),
      { ...options, onDismiss: answeredBy() },
    );
  const answeredBy = (onPress?: () => void) => () => {
    // Nobody reads that fast: it was the second half of the tap that opened the alert.
    if (isWithinDoubleTap()) return show();
    openAlerts--;
    ignoreSecondTapAnywhere();
    onPress?.();
  };
  openAlerts++;
  show();
}
