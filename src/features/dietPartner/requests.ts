import { asText } from '@/core/api/asSent';
import { get, post } from '@/core/api/requests';
import type { PartnershipStatus } from './records';

/** Every request about the partnership; each one answers with how it stands afterwards. */

/** An address that is left out is there no more. */
const whole = ({ state, targetEmail, sourceEmail }: PartnershipStatus) => ({
  state: asText(state) || 'invite',
  targetEmail: asText(targetEmail),
  sourceEmail: asText(sourceEmail),
});

export const getStatusAPI = () => get<PartnershipStatus>('user/partnership/status').then(whole);

export const sendInvitationAPI = (email = '') =>
  post<PartnershipStatus>('user/partnership/invite', { email }).then(whole);

export const invitationAPI = (action: 'accept' | 'reject' | 'cancel') =>
  get<PartnershipStatus>(`user/partnership/invitation/${action}`).then(whole);

export const leavePartnerAPI = () => get<PartnershipStatus>('user/partnership/leave').then(whole);
