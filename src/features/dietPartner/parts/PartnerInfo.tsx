/*
 * Shows the linked partner's address and lets the user leave after confirming in an alert.
 */
import { showAlert } from '@/platform/showAlert';
import { leavePartner } from '../actions/changePartnership';
import { Address } from './Address';
import { StatusView } from './StatusView';
import { TextAction } from './TextAction';
import { usePendingAction } from './usePendingAction';

/** Two accounts are linked. */
export function PartnerInfo({ email }: { email: string }) {
  const { pending, run } = usePendingAction();

  // Pressing the action only opens the question. Nothing is sent on "Nie"; leavePartner runs from
  // the destructive answer alone, and the spinner starts then, not while the alert is open.
  const askToLeave = () =>
    showAlert('', 'Czy na pewno chcesz zrezygnować z partnerstwa?', [
      { text: 'Nie', style: 'cancel' },
      {
        text: 'Tak, rezygnuje!',
        style: 'destructive',
        onPress: () => void run('leave', leavePartner),
      },
    ]);

  return (
    <StatusView
      icon="people"
      title="Jesteś w diecie partnerskiej"
      action={
        <TextAction
          label="Zrezygnuj z diety partnerskiej"
          onPress={askToLeave}
          pending={pending === 'leave'}
        />
      }
    >
      <Address icon="checkmark-circle" iconColor="#2fae5b" email={email} />
    </StatusView>
  );
}
