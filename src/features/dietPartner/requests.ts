import { API } from '@/core/api/client';
import type { PartnershipStatus } from './records';

/** Every request about the partnership; each one answers with how it stands afterwards. */

const get = async (path: string) =>
  (await API.get<PartnershipStatus>(`user/partnership/${path}`)).data;

export const getStatusAPI = () => get('status');

export const sendInvitationAPI = async (email = '') =>
  (await API.post<PartnershipStatus>('user/partnership/invite', { email })).data;

export const invitationAPI = (action: 'accept' | 'reject' | 'cancel') =>
  get(`invitation/${action}`);

export const leavePartnerAPI = () => get('leave');
