import { existsSync } from 'node:fs';

const origin = [
  /^https:\/\/[^/\s]+$/,
  'must begin with "https://" and have no "/" behind the host',
];
const folder = [/^https:\/\/\S+[^/\s]$/, 'must begin with "https://" and end without "/"'];
const page = [/^https:\/\/\S+$/, 'must begin with "https://"'];
const file = [{ test: existsSync }, 'names a file that is not there'];
const text = [/\S/, 'is blank'];

/** What a release can't do without: it would show people invented addresses, or reach nobody. */
const NEEDED = {
  EXPO_PUBLIC_SERVICE_ORIGIN: origin,
  EXPO_PUBLIC_SITE_ORIGIN: origin,
  EXPO_PUBLIC_PARTNER_EMAIL: [/^\S+@\S+\.\S+$/, 'must be an e-mail address'],
  EXPO_PUBLIC_REGISTERED_ADDRESS: text,
  EXPO_PUBLIC_STUDIO_PLACE: text,
  EXPO_PUBLIC_STUDIO_POSITION: [/^-?[\d.]+,-?[\d.]+$/, 'must be "latitude,longitude"'],
  GOOGLE_SERVICES_JSON: file,
  GOOGLE_SERVICE_PLIST: file,
};
const NEEDED_FOR_CRASH_REPORTS = {
  SENTRY_ORG: text,
  SENTRY_PROJECT: text,
  SENTRY_AUTH_TOKEN: text,
};

/** A blank one counts as not given. */
const OPTIONAL = {
  EXPO_PUBLIC_CONTENT_BASE: [/^https:\/\/\S+\/v1\/$/, 'must begin with "https://", end in "/v1/"'],
  EXPO_PUBLIC_STATIC_ORIGIN: folder,
  EXPO_PUBLIC_APP_PAGE: page,
  EXPO_PUBLIC_SENTRY_DSN: page,
};

/** Who gives none at all builds for the demo service. */
export const isForRelease = Object.keys({ ...NEEDED, ...OPTIONAL }).some(
  (name) => process.env[name],
);

/** What is wrong with the settings for a release, a line each. */
export function checkSettings() {
  const given = process.env;
  const needed = { ...NEEDED, ...(given.EXPO_PUBLIC_SENTRY_DSN && NEEDED_FOR_CRASH_REPORTS) };
  const optional = Object.entries(OPTIONAL).filter(([name]) => given[name]);
  return [...Object.entries(needed), ...optional].flatMap(([name, [rule, fault]]) => {
    if (given[name] === undefined) return `${name} is missing`;
    if (!given[name].trim()) return `${name} is blank`;
    return rule.test(given[name]) ? [] : `${name} ${fault}`;
  });
}
