/*
 * Chooses what to show from the partnership in the store and wires each choice to its thunk. No
 * component here changes the standing itself: a thunk stores the status that the service answers,
 * the selector in StatusViews picks it up, and another view takes the place of the old one. The
 * form, the two invitation views and the linked view share StatusView for their layout.
 */
import { object } from 'valibot';
import { FormButton } from '@/components/FormButton';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { EmailInput } from '@/components/forms/EmailInput';
import { emailRules } from '@/core/forms/rules';
import { useAppForm } from '@/core/forms/useAppForm';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import {
  acceptInvitation,
  cancelInvitation,
  invitePartner,
  leavePartner,
  rejectInvitation,
} from './actions/changePartnership';
import { Address, StatusView, TextAction } from './StatusView';
import { OnePressAtATime } from '@/components/OnePressAtATime';

/** How the partnership stands. An invitation sent and one received may stand side by side. */
export function StatusViews() {
  const { state, targetEmail, sourceEmail } = useAppSelector(({ dietPartner }) => dietPartner);
  // The address may be null or left out in the record, while the views below need a string.
  const target = targetEmail ?? '';
  // A link outranks everything else: an invitation still found in sourceEmail is not shown once
  // the state is "active".
  if (state === 'active') return <PartnerInfo email={target} />;
  return (
    <>
      {sourceEmail && <InvitationReceived email={sourceEmail} />}
      {state === 'invite' && !sourceEmail && <InvitationForm />}
      {state === 'pending' && <InvitationSent email={target} />}
    </>
  );
}

const rules = object({ email: emailRules });

/** Nobody is linked or invited: the user may invite somebody. */
function InvitationForm() {
  const dispatch = useAppDispatch();
  // The schema has the same key, email, as the default values and the input's name; the three must
  // be renamed together.
  const form = useAppForm({
    defaultValues: { email: '' },
    rules,
    // The promise is returned so that the form can follow the request. On success the state is
    // normally "pending", and StatusViews then replaces this form with InvitationSent.
    onSubmit: ({ email }) => dispatch(invitePartner(email)),
  });
  // The button is disabled only after a try with invalid input. Before that it can be pressed even
  // with an empty field, and the return key submits through the same form.
  return (
    <StatusView
      icon="link"
      title="Wyślij zaproszenie"
      subtitle="Powiąż konta podając adres e-mail przypisany do konta partnera z aktywnym planem dietetycznym!"
    >
      <EmailInput form={form} name="email" label="Adres e-mail partnera" onReturn={form.submit} />
      <SubmitButton form={form} label="Wyślij" disabled={form.tried && !form.valid} />
    </StatusView>
  );
}

/** Somebody waits for the user's answer. */
function InvitationReceived({ email }: { email: string }) {
  const dispatch = useAppDispatch();
  // Accepting and rejecting exclude each other, so both controls sit inside one OnePressAtATime.
  // The wrapper has to enclose the whole StatusView, because one control is in the card and the
  // other below it.
  return (
    <OnePressAtATime>
      <StatusView
        icon="mail-open"
        title="Dołącz do diety partnerskiej"
        subtitle={invitationText}
        action={
          <TextAction label="Odrzuć zaproszenie" action={() => dispatch(rejectInvitation())} />
        }
      >
        <Address icon="person-add" email={email} />
        <FormButton label="Przyjmij zaproszenie" btnAction={() => dispatch(acceptInvitation())} />
      </StatusView>
    </OnePressAtATime>
  );
}

/** The user's invitation waits for an answer. */
function InvitationSent({ email }: { email: string }) {
  const dispatch = useAppDispatch();
  // Only withdrawing is possible here. If somebody else's invitation is waiting as well,
  // InvitationReceived is drawn above this view.
  return (
    <StatusView
      icon="checkmark"
      title="Zaproszenie wysłane"
      subtitle={invitationText}
      action={<TextAction label="Cofnij zaproszenie" action={() => dispatch(cancelInvitation())} />}
    >
      <Address icon="person-add" email={email} />
    </StatusView>
  );
}

/** Two accounts are linked. */
function PartnerInfo({ email }: { email: string }) {
  const dispatch = useAppDispatch();
  // This is the only way out here that passes a question, as leaving also drops the loaded diet
  // plan and outdates the profile.
  return (
    <StatusView
      icon="people"
      title="Jesteś w diecie partnerskiej"
      action={
        <TextAction
          label="Zrezygnuj z diety partnerskiej"
          action={() => dispatch(leavePartner())}
          question="Czy na pewno chcesz zrezygnować z partnerstwa?"
          answers={{ yes: 'Tak, rezygnuje!' }}
        />
      }
    >
      <Address icon="checkmark-circle" iconColor="#2fae5b" email={email} />
    </StatusView>
  );
}

/** What both sides read of an invitation. */
const invitationText =
  'Po zaakceptowaniu zaproszenia Twoje konto zostanie powiązane z kontem partnera. Uzyskasz dostęp do generowania wspólnej listy zakupowej oraz podglądu diety partnera.';
