/*
 * Offers three answers to a drinking reminder, each of which gets the banner's `close`.
 */
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { AlertButton } from './AlertButton';
import { DrinkButton } from './DrinkButton';
import { MuteButton } from './MuteButton';
import { PushAlertCard } from './PushAlertCard';

/** Reminds of drinking, and books the glass. */
export function IrrigationAlert({ description, close }: BannerViewProps) {
  // Without a title the card falls back to an empty one and draws the body alone.
  return (
    <PushAlertCard body={description}>
      <DrinkButton close={close} />
      <AlertButton label="Pomiń" icon="chevron-forward" onPress={close} />
      <MuteButton category="irrigation" close={close} />
    </PushAlertCard>
  );
}
