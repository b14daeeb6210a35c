import { openSettings } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';

/** Says why something can't be done without a permission, and offers the way to the settings. */
export function settingsInfo(text = '') {
  showAlert(
    'Brak uprawnień',
    text,
    [{ text: 'Później' }, { text: 'Ustawienia', onPress: () => openSettings() }],
    { cancelable: true },
  );
}
