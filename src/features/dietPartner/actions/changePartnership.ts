import type { AppThunk } from '@/core/store/AppThunk';
import { refreshProfile } from '@/features/account/actions/refreshProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { DietClear } from '@/features/diet/store';
import type { PartnershipStatus } from '../records';
import { invitationAPI, leavePartnerAPI, sendInvitationAPI } from '../requests';
import { dietPartnerSetState } from '../store';

const change =
  (request: () => Promise<PartnershipStatus>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(dietPartnerSetState(await request()));
  };

/** Two accounts were linked or parted: the profile says so, and the plan gains or loses meals. */
const changeLink =
  (request: () => Promise<PartnershipStatus>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(change(request));
    profileChanges.noteUnseen();
    void dispatch(refreshProfile());
    dispatch(DietClear());
  };

export const invitePartner = (email = '') => change(() => sendInvitationAPI(email));
export const rejectInvitation = () => change(() => invitationAPI('reject'));
export const cancelInvitation = () => change(() => invitationAPI('cancel'));

export const acceptInvitation = () => changeLink(() => invitationAPI('accept'));
export const leavePartner = () => changeLink(leavePartnerAPI);
