import { get, post } from '@/core/api/requests';
import type { PartnershipStatus } from './records';

/** Every request about the partnership; each one answers with how it stands afterwards. */

export const getStatusAPI = () => get<PartnershipStatus>('user/partnership/status');

export const sendInvitationAPI = (email = '') =>
  post<PartnershipStatus>('user/partnership/invite', { email });

export const invitationAPI = (action: 'accept' | 'reject' | 'cancel') =>
  get<PartnershipStatus>(`user/partnership/invitation/${action}`);

export const leavePartnerAPI = () => get<PartnershipStatus>('user/partnership/leave');
