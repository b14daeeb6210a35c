import { permissions } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';

/**
 * Says what can't be done without a permission, and offers the way to the system settings. `onDone`
 * runs after either answer.
 */
export function settingsInfo(text = '', onDone?: () => void) {
  showAlert(
    'Brak uprawnień',
    text,
    [
      { text: 'Później', style: 'cancel', onPress: onDone },
      {
        text: 'Ustawienia',
        onPress: () => {
          void permissions.openSettings();
          onDone?.();
        },
      },
    ],
    { cancelable: true },
  );
}
