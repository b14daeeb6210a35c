/*
 * Shows whom the user has invited and lets the invitation be withdrawn.
 */
import { cancelInvitation } from '../actions/changePartnership';
import { Address } from './Address';
import { invitationText } from './invitationText';
import { StatusView } from './StatusView';
import { TextAction } from './TextAction';
import { usePendingAction } from './usePendingAction';

/** The user's invitation waits for an answer. */
export function InvitationSent({ email }: { email: string }) {
  // The name given to run has to equal the one compared with pending, here "cancel". TextAction
  // gets no disabled prop, so it locks exactly while pending is true.
  const { pending, run } = usePendingAction();
  return (
    <StatusView
      icon="checkmark"
      title="Zaproszenie wysłane"
      subtitle={invitationText}
      action={
        <TextAction
          label="Cofnij zaproszenie"
          onPress={() => run('cancel', cancelInvitation)}
          pending={pending === 'cancel'}
        />
      }
    >
      <Address icon="person-add" email={email} />
    </StatusView>
  );
}
