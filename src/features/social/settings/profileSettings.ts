import * as v from 'valibot';
import { categoriesSocial } from '@/features/notifications/categories';
import type { SocialProfileSettings } from '../records';

/** What somebody who joins shows: nothing but the login. */
export const registerDefaultFields: Readonly<SocialProfileSettings> = {
  perm_login: true,
  perm_name: false,
  perm_avatar: false,
  perm_address_city: false,
  perm_age: false,
  perm_gender: false,
  perm_badges: false,
  perm_challenges: false,
  perm_weight: false,
  perm_favorite_articles: false,
  address_city: null,
  perm_search_name: false,
  perm_search_email: false,
  perm_search_phone: false,
  perm_search_address_city: false,
};

/** The form's values from the record as the service keeps it, where a switch may be 1, "1" or true. */
export function getUpdateFields(stored: Record<string, unknown> | null): SocialProfileSettings {
  if (!stored) return registerDefaultFields;
  const fields = Object.keys(registerDefaultFields).map((name) => {
    const value = stored[name];
    if (name === 'address_city') return [name, typeof value === 'string' && value ? value : null];
    return [name, name === 'perm_login' || value === true || Number(value) === 1];
  });
  return Object.fromEntries(fields) as SocialProfileSettings;
}

export const MOST_CITY_LETTERS = 100;

/** A city that others are to see has to be there. */
export const profileRules = ({ perm_address_city: showsCity }: SocialProfileSettings) =>
  v.object({
    perm_login: v.pipe(
      v.boolean(),
      v.check((isOn) => isOn, 'Twój login jest wymagany.'),
    ),
    address_city: v.pipe(
      v.nullable(v.string()),
      v.check(
        (city) => (city ?? '').length <= MOST_CITY_LETTERS,
        'Długość nazwy miasta powinna wynosić maksymalnie 100 znaków.',
      ),
      v.check((city) => !showsCity || Boolean(city), 'Uzupełnij nazwę miasta'),
    ),
  });

// The notifications of the community, which somebody who joins chooses too

const notifications = categoriesSocial.filter(({ type }) => type !== 'social_all');

export const getSocialNotificationFields = () =>
  notifications.map(({ type, label }) => ({ title: label, name: type }));

export const getSocialNotificationValues = (value = true): Record<string, boolean> =>
  Object.fromEntries(notifications.map(({ type }) => [type, value]));

export const getNotificationSettings = (values: Record<string, unknown>) =>
  notifications.map(({ type }) => ({ type, isActive: Boolean(values[type]) }));
