/*
 * Builds the five thunks that change a partnership. Each hands change a request and a test that
 * tells from a status whether the change has taken effect; the resulting status goes to the store.
 * All share the "partnership" turn, and linking or parting also discards the profile and the plan.
 */
import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import type { AppThunk } from '@/core/store/AppThunk';
import { profileOutdated } from '@/features/account/store';
import { DietClear } from '@/features/diet/store';
import type { PartnershipStatus } from '../records';
import { getStatusAPI, invitationAPI, leavePartnerAPI, sendInvitationAPI } from '../requests';
import { dietPartnerSetState } from '../store';

type Request = () => Promise<PartnershipStatus>;
type IsDone = (status: PartnershipStatus) => boolean;

const change =
  (send: Request, isDone: IsDone, onUnknown?: () => void): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('partnership', async () => {
      const find = async () => {
        const status = await getStatusAPI();
        dispatch(dietPartnerSetState(status)); // the partner may have withdrawn what is answered here
        return isDone(status) ? status : undefined;
      };
      dispatch(dietPartnerSetState(await sendChange({ send, find, onUnknown })));
    });

/** For two accounts that are linked or parted: the profile and the diet plan are then loaded anew. */
const changeLink =
  (send: Request, isDone: IsDone): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A rejection ends the thunk here, so the plan is dropped only after success.
    await dispatch(change(send, isDone, () => dispatch(profileOutdated())));
    dispatch(profileOutdated());
    dispatch(DietClear());
  };

export const invitePartner = (email = '') =>
  change(
    () => sendInvitationAPI(email),
    ({ state, targetEmail }) =>
      state === 'pending' && targetEmail?.toLowerCase() === email.trim().toLowerCase(),
  );
/**
 * The state may still be "pending" through the user's own invitation, so the missing sourceEmail
 * decides.
 */
export const rejectInvitation = () =>
  change(
    () => invitationAPI('reject'),
    ({ state, sourceEmail }) => state !== 'active' && !sourceEmail,
  );
export const cancelInvitation = () =>
  change(
    () => invitationAPI('cancel'),
    ({ state }) => state === 'invite',
  );

export const acceptInvitation = () =>
  changeLink(
    () => invitationAPI('accept'),
    ({ state }) => state === 'active',
  );
export const leavePartner = () => changeLink(leavePartnerAPI, ({ state }) => state !== 'active');
