/*
 * Shows a text with a button that closes it. With `canMute` set, a second button switches off
 * `category` and gets the same `close`, to call when that is done; otherwise `category` goes
 * unused.
 */
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { AlertButton } from './AlertButton';
import { MuteButton } from './MuteButton';
import { PushAlertCard } from './PushAlertCard';

type Props = BannerViewProps & { canMute?: boolean; category: string };

/** Tips, motivations and reminders. */
export function InfoAlert({ title, description, close, canMute, category }: Props) {
  return (
    <PushAlertCard title={title} body={description}>
      <AlertButton
        kind="raised"
        label="Zamknij"
        icon="close-outline"
        iconSize={24}
        onPress={close}
      />
      {canMute && <MuteButton category={category} close={close} />}
    </PushAlertCard>
  );
}
