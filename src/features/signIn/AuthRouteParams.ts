/*
 * Types the account stack's screens and their parameters, and merges them into the app-wide
 * `RouteParams`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Nested } from '@/core/navigation/RouteParams';
import type { SignUpData } from '@/features/account/requests';

/** The routes of the account stack with their parameters. */
export type AuthRouteParams = {
  Intro: undefined;
  SignIn: undefined;
  /**
   * `| undefined` lets the route open without parameters, so its screen has to supply defaults.
   */
  SignInComplete: { service_login?: string; service_password?: string } | undefined;
  Recovery: undefined;
  ResetPassword: { phone?: string; sms_num?: string | number } | undefined;
  SignUp: undefined;
  SignUpConfirm: { user?: SignUpData; sms_num?: string | number } | undefined;
  DeleteInfo: undefined;
};

export type AuthScreenProps<Name extends keyof AuthRouteParams> = NativeStackScreenProps<
  AuthRouteParams,
  Name
>;

declare module '@/core/navigation/RouteParams' {
  // Extending keeps one source: a route added to `AuthRouteParams` becomes known app-wide as well.
  interface RouteParams extends AuthRouteParams {
    Auth: Nested;
  }
}
