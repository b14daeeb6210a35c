import { keyValueStore } from '@/platform/keyValueStore';

/** The glass sizes offered, in millilitres. */
export const glassCapacities = [50, 100, 150, 200, 250, 300, 350, 400, 450, 500] as const;

const STORAGE_KEY = '@irrigationCapacity';
const USUAL_GLASS = 250;

/** The glass belongs to the device: it is the same after signing out. */
export async function getIrrigationCapacityState(): Promise<number> {
  const stored = Number(await keyValueStore.getText(STORAGE_KEY).catch(() => ''));
  return stored > 0 && Number.isFinite(stored) ? stored : USUAL_GLASS;
}

export const setIrrigationCapacityState = (capacity: number): Promise<void> =>
  keyValueStore.setText(STORAGE_KEY, String(capacity));
