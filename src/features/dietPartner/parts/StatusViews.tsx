import { useAppSelector } from '@/core/store/useAppSelector';
import { InvitationForm } from './InvitationForm';
import { InvitationReceived } from './InvitationReceived';
import { InvitationSent } from './InvitationSent';
import { PartnerInfo } from './PartnerInfo';

/** How the partnership stands. An invitation sent and one received may stand side by side. */
export function StatusViews() {
  const { state, targetEmail, sourceEmail } = useAppSelector(({ dietPartner }) => dietPartner);
  const target = targetEmail ?? '';
  if (state === 'active') return <PartnerInfo email={target} />;
  return (
    <>
      {sourceEmail && <InvitationReceived email={sourceEmail} />}
      {state === 'invite' && !sourceEmail && <InvitationForm />}
      {state === 'pending' && <InvitationSent email={target} />}
    </>
  );
}
