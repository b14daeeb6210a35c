/*
 * Shows the text of a chat message with two buttons, one of which only closes the alert. The other
 * closes it first and then hands the redirect to `openWhenTabsExist` as a callback, instead of
 * navigating by itself.
 */
import { redirectToChat } from '@/core/navigation/redirects';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { AlertButton } from './AlertButton';
import { openWhenTabsExist } from './openWhenTabsExist';
import { PushAlertCard } from './PushAlertCard';

export function ChatAlert({ title, description, close }: BannerViewProps) {
  const showMessage = () => {
    close();
    openWhenTabsExist(() => redirectToChat());
  };
  return (
    <PushAlertCard title={title} body={description}>
      <AlertButton
        kind="raised"
        label="Zobacz wiadomość"
        icon="chatbox-outline"
        iconFirst
        onPress={showMessage}
      />
      <AlertButton label="Zamknij" icon="close-outline" iconSize={24} onPress={close} />
    </PushAlertCard>
  );
}
