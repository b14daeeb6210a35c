/** A push message as the app reads it. */
export type RemoteMessage = {
  messageId?: string;
  notification?: { title?: string; body?: string };
  /** `category`, `data`, `type`, `force_update_profile`, `social_keep_up`, `action`; all texts. */
  data?: Record<string, unknown>;
  /** Milliseconds since the epoch. */
  sentTime?: number;
};
