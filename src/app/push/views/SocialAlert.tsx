/*
 * Shows a community message with buttons for its subject, for closing and for the notification
 * settings. The subject's key is read from `dataString`, and `action` decides which key counts and
 * which screen opens.
 */
import {
  redirectToNotifications,
  showSocialPost,
  showSocialProfile,
} from '@/core/navigation/redirects';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { readRecord } from '@/core/readRecord';
import { AlertButton } from './AlertButton';
import { openWhenTabsExist } from './openWhenTabsExist';
import { PushAlertCard } from './PushAlertCard';

type Props = BannerViewProps & {
  /** JSON with the key of the post or the profile that the message is about. */
  dataString?: unknown;
  /**
   * Without it the alert has no "Zobacz" button.
   */
  action?: 'showPost' | 'showProfile';
};

export function SocialAlert({ title, description, close, dataString, action }: Props) {
  const { post_public_key: postKey, profile_public_key: profileKey } = readRecord(dataString);

  const showSubject = () => {
    // Closing comes before the key is checked, so a press closes the alert even when nothing can
    // be opened.
    close();
    // The key must fit the action: 'showPost' with only a profile key opens nothing.
    if (action === 'showPost' && typeof postKey === 'string') {
      openWhenTabsExist(() => showSocialPost(postKey));
    } else if (action === 'showProfile' && typeof profileKey === 'string') {
      openWhenTabsExist(() => showSocialProfile(profileKey));
    }
  };
  const showSettings = () => {
    close();
    openWhenTabsExist(() => redirectToNotifications());
  };

  return (
    <PushAlertCard title={title} body={description}>
      {action && (
        <AlertButton kind="solid" label="Zobacz" icon="chevron-forward" onPress={showSubject} />
      )}
      <AlertButton label="Pomiń" icon="close-outline" iconSize={24} onPress={close} />
      <AlertButton
        kind="muted"
        label="Ustawienia"
        icon="notifications-outline"
        onPress={showSettings}
      />
    </PushAlertCard>
  );
}
