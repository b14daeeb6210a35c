import { PillButton } from '@/components/PillButton';
import { openAddress } from '@/platform/openAddress';

/** Dials the studio's number; there is no button without one. */
export function CallButton({ phone }: { phone?: string }) {
  if (!phone?.trim()) return null;
  const call = () => openAddress(`tel:${phone.replace(/\s/g, '')}`).catch(() => undefined);
  return <PillButton label={phone} icon="call" iconSize={20} onPress={call} />;
}
