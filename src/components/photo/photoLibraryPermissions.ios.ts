import { requirePermission } from './requirePermission';

/** Fulfilled when photos may be read; rejected, without a value, when they may not. */
export const photoLibraryPermissions = (): Promise<void> =>
  requirePermission(
    'photoLibrary',
    ['blocked'],
    'Brak uprawnień do zdjęć w galerii. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.',
  );
