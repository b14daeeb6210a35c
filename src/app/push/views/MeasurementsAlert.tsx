/*
 * Shows a request to update the measurements, which the user can follow or skip. Both buttons
 * close the alert.
 */
import { redirectToMeasurementsAddAll } from '@/core/navigation/redirects';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { AlertButton } from './AlertButton';
import { openWhenTabsExist } from './openWhenTabsExist';
import { PushAlertCard } from './PushAlertCard';

export function MeasurementsAlert({ title, description, close }: BannerViewProps) {
  const addMeasurements = () => {
    close();
    // The redirect is passed, not called: it runs when `openWhenTabsExist` calls it, after `close`
    // has been called.
    openWhenTabsExist(redirectToMeasurementsAddAll);
  };
  return (
    <PushAlertCard title={title} body={description}>
      <AlertButton
        kind="raised"
        label="Aktualizuj pomiary"
        icon="pencil"
        iconFirst
        onPress={addMeasurements}
      />
      <AlertButton label="Pomiń" icon="chevron-forward" onPress={close} />
    </PushAlertCard>
  );
}
