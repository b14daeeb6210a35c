import { isStorageRefused } from '@/platform/photos';
import { showAlert } from '@/platform/showAlert';
import { settingsInfo } from './settingsInfo';

const STORAGE_EXPLANATION =
  'Brak uprawnień do pamięci urządzenia. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.';

/** Says why no photo or film came from the phone's camera or library. */
export function tellPickFailure(failure: unknown, unreadable: string): void {
  if (!failure) return; // a refused permission has told about itself
  if (isStorageRefused(failure)) settingsInfo(STORAGE_EXPLANATION);
  else showAlert('', unreadable);
}
