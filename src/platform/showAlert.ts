import { Alert } from 'react-native';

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
  const noteClosed = () => void openAlerts--;
  openAlerts++;
  Alert.alert(
    title,
    message,
    (buttons?.length ? buttons : [{ text: 'OK' }]).map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        noteClosed();
        onPress?.();
      },
    })),
    { ...options, onDismiss: noteClosed },
  );
}
