import { get } from '@/core/api/requests';

type RatingAccess = {
  /** "ok" when a survey is due, "no_need_at_this_time" when none is. */
  status?: string;
  webview_uri?: string;
};

export const getRatingUrlAPI = () => get<RatingAccess>('user/service-satisfaction/access');
