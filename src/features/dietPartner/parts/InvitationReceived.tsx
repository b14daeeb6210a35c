/*
 * Offers the two answers to a received invitation, accepting inside the card and rejecting below
 * it, with one usePendingAction shared between them.
 */
import { FormButton } from '@/components/FormButton';
import { acceptInvitation, rejectInvitation } from '../actions/changePartnership';
import { Address } from './Address';
import { invitationText } from './invitationText';
import { StatusView } from './StatusView';
import { TextAction } from './TextAction';
import { usePendingAction } from './usePendingAction';

/** Somebody waits for the user's answer. */
export function InvitationReceived({ email }: { email: string }) {
  // One pending name covers both controls. While it is "accept", only the accept button shows
  // progress, but both are disabled, so the opposite answer can't be sent meanwhile.
  const { pending, run } = usePendingAction();
  return (
    <StatusView
      icon="mail-open"
      title="Dołącz do diety partnerskiej"
      subtitle={invitationText}
      action={
        <TextAction
          label="Odrzuć zaproszenie"
          onPress={() => run('reject', rejectInvitation)}
          pending={pending === 'reject'}
          disabled={pending !== ''}
        />
      }
    >
      <Address icon="person-add" email={email} />
      <FormButton
        label="Przyjmij zaproszenie"
        btnAction={() => run('accept', acceptInvitation)}
        pending={pending === 'accept'}
        disabled={pending !== ''}
      />
    </StatusView>
  );
}
