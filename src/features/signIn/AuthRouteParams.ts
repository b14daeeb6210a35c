import type { SignUpData } from '@/features/account/requests';

/** The routes of the account stack with their parameters. */
export type AuthRouteParams = {
  Intro: undefined;
  SignIn: undefined;
  SignInComplete: { service_login?: string; service_password?: string } | undefined;
  Recovery: undefined;
  ResetPassword: { phone?: string; sms_num?: string | number } | undefined;
  SignUp: undefined;
  SignUpConfirm: { user: SignUpData; sms_num: string | number };
  DeleteInfo: undefined;
};
