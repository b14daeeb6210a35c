import { permissions } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';

/** Says what can't be done without a permission, and offers the way to the system settings. */
export function settingsInfo(text = '') {
  showAlert(
    'Brak uprawnień',
    text,
    [
      { text: 'Później', style: 'cancel' },
      { text: 'Ustawienia', onPress: () => permissions.openSettings() },
    ],
    { cancelable: true },
  );
}
