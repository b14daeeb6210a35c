/*
 * Shows the profile and lets people change it: questionnaire, studio settings, marketing consents,
 * phone, login and avatar. Each change is checked by a schema, written straight to the account's
 * user, and answered with the whole user from userOf, so the app can replace what it holds. Fields
 * left out of the questionnaire or the settings keep their earlier values.
 */
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { firstName } from './fields';

/** Numbers come as people type them. */
const typedNumber = (least: number, most: number) =>
  v.pipe(
    v.union([v.number(), v.string()]),
    v.check((value) => /^\s*\d+(\.\d+)?\s*$/.test(String(value)), 'Błędnie wypełnione pole.'),
    v.check(
      (value) => Number(value) >= least && Number(value) <= most,
      `Podaj wartość w zakresie ${least}-${most}.`,
    ),
  );

/**
 * The 9 to 20 characters include the plus sign and spaces, not just digits.
 */
const phone = v.pipe(
  v.string(),
  v.regex(/^[+0-9 ]{9,20}$/, 'Numer telefonu zawiera niedozwolone znaki'),
);

/**
 * Height and weight are stored in the form they were sent: '67.5' lies within 18 to 200 and stays
 * a string. A decimal comma, as in '67,5', is refused.
 */
const Questionnaire = v.partial(
  v.object({
    name: firstName,
    surname: v.pipe(v.string(), v.trim(), v.maxLength(60)),
    gender: v.picklist(['female', 'male']),
    birthday: v.pipe(v.string(), v.isoDate('Proszę podać datę urodzenia.')),
    height: typedNumber(100, 250),
    weight: typedNumber(18, 200),
    goal: v.picklist(['build_mass', 'build_muscle', 'lose_weight', 'gain_strength']),
    activity: v.picklist(['0', '1', '2', '3', '4', 0, 1, 2, 3, 4]),
    complete: v.union([v.literal(1), v.literal(true), v.literal('1')]),
  }),
);

const Settings = v.partial(
  v.object({ studio_terms: v.boolean(), studio_no_objections: v.boolean(), studio_phone: phone }),
);

/**
 * The pattern wants two letters or digits first, and then a letter or digit after every hyphen:
 * 'ab-c' passes, while 'a-bc', 'ab--c' and 'abc-' do not.
 */
const Login = v.object({
  login: v.pipe(
    v.string(),
    v.minLength(3, 'Twoj login musi mieć minimum 3 znaki.'),
    v.maxLength(16, 'Maksmylana długość loginu to 16 znaków'),
    v.regex(/^[a-z0-9]{2}(?:-?[a-z0-9])+$/i, 'Login zawiera niedozwolone znaki'),
  ),
});

/** The profile and the changes that answer with it. */
export function registerProfile(service: DemoService): void {
  const { accounts, api, pictures } = service;

  api.get('/user/profile', ({ account }) => ({ User: service.userOf(account) }));

  api.post('/user/profile/questionnaire', async (call) => {
    const { user } = call.account;
    const { name, surname, goal, activity, complete, ...body } = await call.read(Questionnaire);
    // The schema drops unknown keys and the line above takes out the nested ones, so only gender,
    // birthday, height and weight can land on the user here.
    Object.assign(user, body);
    if (name !== undefined) user.personal.name = name;
    if (surname !== undefined) user.personal.surname = surname;
    if (goal !== undefined) user.profile.user_goal = goal;
    if (activity !== undefined) user.profile.user_activity = activity;
    // Completion can only be switched on: 1, true and '1' are all stored as 1, and leaving it out
    // never resets it.
    if (complete) user.profile.user_complete = 1;
    return { User: service.userOf(call.account) };
  });

  api.post('/user/profile/settings', async (call) => {
    const { user } = call.account;
    const { studio_phone, ...studio } = await call.read(Settings);
    Object.assign(user.studio, studio);
    if (studio_phone !== undefined) user.personal.phone = studio_phone;
    return { User: service.userOf(call.account) };
  });

  api.post('/user/profile/marketing', async (call) => {
    const consents = await call.read(v.object({ email: v.boolean(), phone: v.boolean() }));
    call.account.user.marketingEmail = consents.email;
    call.account.user.marketingPhone = consents.phone;
    return { User: service.userOf(call.account) };
  });

  api.post('/user/profile/phone', async (call) => {
    call.account.user.personal.phone = (await call.read(v.object({ phone }))).phone;
    return { User: service.userOf(call.account) };
  });

  api.post('/user/profile/login', async (call) => {
    const { account } = call;
    const { login } = await call.read(Login);
    // Sending the current login again is no change and uses up none of the allowed ones.
    if (login !== account.user.user_display) {
      if (account.user.can_change_login < 1) {
        return fail(
          errorCodes.refused,
          'Wykorzystano już wszystkie możliwe zmiany nazwy użytkownika.',
        );
      }
      // Finding nobody falls back to the account itself, so a free login and one that leads to the
      // caller both pass; only somebody else's is refused.
      if ((accounts.find(login) ?? account) !== account) {
        return fail(errorCodes.refused, 'Podany login jest już zajęty.');
      }
      account.user.user_display = login;
      // Counted after both checks, so a refused login costs nothing. With 1 left this makes 0, and
      // the next change is turned down.
      account.user.can_change_login -= 1;
      // Referral links are made of the login.
      account.user.partner_tracking_cookie = login;
    }
    return { User: service.userOf(account) };
  });

  api.post('/user/profile/avatar', async (call) => {
    const { image } = await call.read(v.object({ image: v.string() }));
    const { profile } = call.account.user;
    const earlier = profile.user_avatar;
    // An empty image clears the avatar without adding a picture. The new picture is added before
    // the earlier one is removed, so if adding throws, the old avatar is still there.
    profile.user_avatar = image && pictures.add(image, call);
    pictures.remove(earlier);
    return { User: service.userOf(call.account) };
  });
}
