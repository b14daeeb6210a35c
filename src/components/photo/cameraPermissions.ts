import { requirePermission } from './requirePermission';

export const CAMERA_EXPLANATION =
  'Brak uprawnień do aparatu. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.';

/** Fulfilled when the camera may be used; rejected, without a value, when it may not. */
export const cameraPermissions = (): Promise<void> =>
  requirePermission('camera', ['blocked', 'limited', 'unavailable'], CAMERA_EXPLANATION);
