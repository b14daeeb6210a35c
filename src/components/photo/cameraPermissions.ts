import { useEffect, useEffectEvent, useState } from 'react';
import { permissions } from '@/platform/permissions';
import { requirePermission } from './requirePermission';
import { settingsInfo } from './settingsInfo';

const CAMERA_EXPLANATION =
  'Brak uprawnień do aparatu. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.';

/** Fulfilled when the camera may be used; rejected, without a value, when it may not. */
export const cameraPermissions = (): Promise<void> =>
  requirePermission('camera', ['blocked', 'limited', 'unavailable'], CAMERA_EXPLANATION);

/**
 * Whether the camera may be used, asking for it once each time it is wanted. Where it may not, an
 * alert leads to the system settings; `onRefused` runs after the answer to it.
 */
export function useCameraPermission(isWanted: boolean, onRefused?: () => void): boolean {
  const [isGranted, setGranted] = useState(false);
  const refuse = useEffectEvent(() => settingsInfo(CAMERA_EXPLANATION, onRefused));
  useEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    const ask = async () => {
      const granted = await askForCamera();
      if (isOver) return;
      setGranted(granted);
      if (!granted) refuse();
    };
    ask().catch(() => undefined); // without an answer there is no camera
    return () => {
      isOver = true;
    };
  }, [isWanted]);
  return isWanted && isGranted;
}

async function askForCamera(): Promise<boolean> {
  const state = await permissions.check('camera');
  return (state === 'denied' ? await permissions.request('camera') : state) === 'granted';
}
