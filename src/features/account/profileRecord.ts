import { asIds, asList } from '@/core/api/asSent';
import type { AsSent, ServerAuth, ServerUser } from './records';
import { authDefaults, type AuthState } from './store';

type TokenField = 'token' | 'tokenType' | 'tokenExpiresAt';
type ProfileField = Exclude<keyof AuthState, TokenField | 'userAgent'>;

/** The service sends null, {} or [] for what is empty. */
const isNothing = (sent: AsSent) =>
  sent === undefined || (typeof sent === 'object' && Object.keys(sent ?? {}).length === 0);

/** Yes as true, 1 or any text but "0". */
const isYes = (sent: AsSent) => !isNothing(sent) && Boolean(sent) && sent !== '0';

/** A missing value takes its field's default; "", 0 and false are values. List fields get a list. */
function withDefaults<Field extends keyof AuthState>(sent: Record<Field, AsSent>) {
  const fields = Object.keys(sent) as Field[];
  return Object.fromEntries(
    fields.map((field) => {
      const none = authDefaults[field];
      if (Array.isArray(none)) return [field, asList(sent[field])];
      return [field, isNothing(sent[field]) ? none : sent[field]];
    }),
  ) as Pick<AuthState, Field>;
}

/**
 * The signed-in user as a profile answer tells it, without the login itself. An answer that lacks
 * one of the user's sub-records throws, so that nothing of it is stored.
 */
export function mapResToProfileState({
  User,
}: {
  User: ServerUser;
}): Pick<AuthState, ProfileField> {
  const { personal, profile, studio } = User;
  return withDefaults<ProfileField>({
    userEmail: User.email,
    userDisplay: User.user_display,
    userName: personal.name,
    userSurname: personal.surname,
    userPhone: personal.phone,
    userPin: personal.user_pin,
    userAvatar: profile.user_avatar,
    canChangeLogin: User.can_change_login,
    userGender: User.gender,
    userBirthday: User.birthday,
    userWeight: User.weight,
    userHeight: User.height,
    userGoal: profile.user_goal,
    userActivity: profile.user_activity,
    userComplete: profile.user_complete,
    favoriteExercises: asIds(profile.favoriteExercises),
    favoriteMovaras: asIds(profile.favoriteMovaras),
    favoriteArticles: asIds(profile.favoriteArticles),
    favoriteMotivations: asIds(profile.favoriteMotivations),
    badges: profile.badges,
    services: User.services,
    newMessage: isYes(User.newMessage),
    partnership: isYes(User.partnership),
    social: User.social || null, // "" is none
    socialEnabled: isYes(User.socialEnabled),
    serviceSatisfaction: isYes(User.serviceSatisfaction),
    isKids: isYes(User.isKids),
    partnerActive: User.partner_active,
    partnerAccountBalance: User.partnerTotalBalance,
    partnerTrackingCookie: User.partner_tracking_cookie,
    addressStreet: personal.address_street,
    addressCity: personal.address_city,
    addressRegion: personal.address_region,
    addressPostalcode: personal.address_postalcode,
    bankNumber: personal.bank_number,
    company: personal.company,
    companyName: personal.company_name,
    companyTaxid: personal.company_taxid,
    marketingEmail: User.marketingEmail,
    marketingPhone: User.marketingPhone,
    flagStudio: isYes(studio.studio),
    flagStudioTerms: isYes(studio.studio_terms),
    flagStudioNoObjects: isYes(studio.studio_no_objections),
    flagStudioEmployee: isYes(studio.employee),
    flagStudioManager: isYes(studio.manager),
  });
}

/** The same with the login, as a sign-in answers it: all of `auth` but the app's user agent. */
export function mapResToAuthState(response: {
  User: ServerUser;
  Auth: ServerAuth;
}): Omit<AuthState, 'userAgent'> {
  const { Auth } = response;
  return {
    ...mapResToProfileState(response),
    ...withDefaults<TokenField>({
      token: Auth.access_token,
      tokenType: Auth.token_type,
      tokenExpiresAt: Auth.expires_at,
    }),
  };
}
