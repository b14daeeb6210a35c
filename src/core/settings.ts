import { serviceOrigin } from '@/platform/serviceOrigin';

const siteOrigin = process.env.EXPO_PUBLIC_SITE_ORIGIN || serviceOrigin;

/** What a build is configured with; `EXPO_PUBLIC_…` variables are read when the app is bundled. */
export const settings = {
  /** "" in a release that wasn't told. */
  serviceOrigin,
  /** Every REST path is relative to this. */
  restBase: `${serviceOrigin}/api/v1`,
  /** Article categories and motivations come from a service of their own. */
  contentBase: process.env.EXPO_PUBLIC_CONTENT_BASE || `${serviceOrigin}/v1/`,
  /** The maker's web site, without a closing "/": terms, contact, shop, survey, deep links. */
  siteOrigin,
  /** Where the site keeps its larger files, such as films and the shop window's pictures. */
  staticOrigin: process.env.EXPO_PUBLIC_STATIC_ORIGIN || siteOrigin,
  /** Partners who want their commission write here. */
  partnerEmail: process.env.EXPO_PUBLIC_PARTNER_EMAIL || 'partnerzy@tervanta.example',
  /** `siteOrigin` and `staticOrigin` as texts that ship with the app name them (core/siteAddresses.ts). */
  publicSite: 'https://tervanta.example',
  publicStatic: 'https://static.tervanta.example',
  /** Where people get the app who are invited to it. */
  appPage: process.env.EXPO_PUBLIC_APP_PAGE || `${siteOrigin}/aplikacja`,
  /** Where the maker is registered: the words that follow "z siedzibą" in the marketing consent. */
  registeredAddress: process.env.EXPO_PUBLIC_REGISTERED_ADDRESS || 'w Poznaniu przy ul. Lipowej 1',
  /** The word that stands for the studio in addresses of the maker's site. */
  studioPlace: process.env.EXPO_PUBLIC_STUDIO_PLACE || 'studio-poznan',
  /** Where maps look for the studio when the service doesn't say: "latitude,longitude". */
  studioPosition: process.env.EXPO_PUBLIC_STUDIO_POSITION || '52.4064,16.9252',
  /** Crash reports are sent only when this is set. */
  crashReportDsn: process.env.EXPO_PUBLIC_SENTRY_DSN || '',
};
