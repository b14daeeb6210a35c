/*
 * Draws the push alerts on the shared `PushAlertCard`, each with its own set of buttons. Buttons
 * that lead to a screen call `close` first and then hand the redirect to `whenTabsExist`, so the
 * alert goes away even if the screen can't open yet. Drinking and muting work the other way round:
 * they send a request and close only on success, which leaves the alert there for another try.
 */
import { useEffect } from 'react';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { manageErrors } from '@/core/errors/manageErrors';
import {
  redirectToChat,
  redirectToMeasurementsAddAll,
  redirectToNotifications,
  redirectToPartnership,
  showSocialPost,
  showSocialProfile,
} from '@/core/navigation/redirects';
import { readRecord } from '@/core/readRecord';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getStatus } from '@/features/dietPartner/actions/getStatus';
import { updateCategory } from '@/features/notifications/actions';
import { DrinkButton } from './DrinkButton';
import { whenTabsExist } from './whenTabsExist';
import { AlertButton, PushAlertCard } from './PushAlertCard';

/** The views of all push alerts, as one bundle: it loads with the first of them. */
export { Badges } from '@/features/challenges/badges/Badges';

/**
 * `canMute` is off unless given, and `category` matters only when it is on: it is the name under
 * which the mute button switches the notifications off.
 */
type InfoAlertProps = BannerViewProps & { canMute?: boolean; category: string };

/** Tips, motivations and reminders. */
export function InfoAlert({ title, description, close, canMute, category }: InfoAlertProps) {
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

/** Reminds of drinking, and books the glass. */
export function IrrigationAlert({ description, close }: BannerViewProps) {
  // The title is left out on purpose of space for the body alone, so this card can only be
  // recognised by its `description`.
  return (
    <PushAlertCard body={description}>
      <DrinkButton close={close} />
      <AlertButton label="Pomiń" icon="chevron-forward" onPress={close} />
      <MuteButton category="irrigation" close={close} />
    </PushAlertCard>
  );
}

export function ChatAlert({ title, description, close }: BannerViewProps) {
  const showMessage = () => {
    close();
    whenTabsExist(() => redirectToChat());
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

export function MeasurementsAlert({ title, description, close }: BannerViewProps) {
  const addMeasurements = () => {
    close();
    whenTabsExist(redirectToMeasurementsAddAll);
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

/**
 * The effect asks for the status as soon as the alert is shown, without waiting for a press. What
 * `whenTabsExist` returns goes to React as the effect's cleanup, so it must be a function or
 * `undefined`.
 */
export function PartnershipAlert({ title, description, close }: BannerViewProps) {
  const dispatch = useAppDispatch();
  // The screen about the partner may be open, and is no longer right.
  useEffect(() => whenTabsExist(() => void dispatch(getStatus())), [dispatch]);

  // The status is asked for again after the redirect, besides the request made when the alert
  // appeared, so that the opened screen doesn't rely on the earlier answer.
  const showPartnerDiet = () => {
    close();
    whenTabsExist(() => {
      redirectToPartnership();
      void dispatch(getStatus());
    });
  };
  return (
    <PushAlertCard title={title} body={description}>
      <AlertButton kind="solid" label="Więcej" icon="chevron-forward" onPress={showPartnerDiet} />
      <AlertButton label="Zamknij" icon="close-outline" iconSize={24} onPress={close} />
    </PushAlertCard>
  );
}

type SocialAlertProps = BannerViewProps & {
  /** JSON with the key of the post or the profile that the message is about. */
  dataString?: unknown;
  /**
   * Decides which of the two keys is used, even when the data holds both. Without it there is no
   * button to the subject at all.
   */
  action?: 'showPost' | 'showProfile';
};

export function SocialAlert({ title, description, close, dataString, action }: SocialAlertProps) {
  // Either key may be missing or of another type, as the data comes from the message. That is why
  // `showSubject` checks for a string before it uses one.
  const { post_public_key: postKey, profile_public_key: profileKey } = readRecord(dataString);

  const showSubject = () => {
    close();
    // An action without its key falls through both branches: `showPost` with only a profile key
    // just closes the alert and doesn't open the profile instead.
    if (action === 'showPost' && typeof postKey === 'string') {
      whenTabsExist(() => showSocialPost(postKey));
    } else if (action === 'showProfile' && typeof profileKey === 'string') {
      whenTabsExist(() => showSocialProfile(profileKey));
    }
  };
  const showSettings = () => {
    close();
    whenTabsExist(() => redirectToNotifications());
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

type MuteButtonProps = { category: string; close: () => void };

/** Switches a category of notifications off, then closes the alert. */
function MuteButton({ category, close }: MuteButtonProps) {
  const dispatch = useAppDispatch();
  // `close` runs only if the update succeeds. A failure goes to `manageErrors` and the alert
  // stays. `pending` merely dims the button, so it is `useOnePressAtATime` that has to hold back a
  // second tap.
  const { press, pending } = useOnePressAtATime(() =>
    dispatch(updateCategory(category, false)).then(close, manageErrors),
  );
  return (
    <AlertButton
      kind="muted"
      label="Wyłącz"
      icon="notifications-off-outline"
      onPress={press}
      busy={pending}
    />
  );
}
