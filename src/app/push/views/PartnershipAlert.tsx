/*
 * Shows a partnership message with a button that leads on and one that only closes it. The first
 * calls `close` before it hands the redirect to `openWhenTabsExist`, so the alert's closing
 * doesn't wait for the navigation.
 */
import { redirectToPartnership } from '@/core/navigation/redirects';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { AlertButton } from './AlertButton';
import { openWhenTabsExist } from './openWhenTabsExist';
import { PushAlertCard } from './PushAlertCard';

export function PartnershipAlert({ title, description, close }: BannerViewProps) {
  const showPartnerDiet = () => {
    close();
    openWhenTabsExist(redirectToPartnership);
  };
  return (
    <PushAlertCard title={title} body={description}>
      <AlertButton kind="solid" label="Więcej" icon="chevron-forward" onPress={showPartnerDiet} />
      <AlertButton label="Zamknij" icon="close-outline" iconSize={24} onPress={close} />
    </PushAlertCard>
  );
}
