import { keyValueStore } from '@/platform/keyValueStore';

/** By whose link or by which campaign the user came: at most one of the two. */
export type PromoData = { nick: string | null; timestamp: number; campaign: string | null };

const KEY = '@promoData';
const VALID_SECONDS = 10 * 24 * 60 * 60;
const NOTHING: PromoData = { nick: null, timestamp: 0, campaign: null };

const nowInSeconds = () => Math.round(Date.now() / 1000);
const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

/** What was kept in the last ten days. Whatever else lies there counts as nothing. */
export async function getPromoData(): Promise<PromoData> {
  const { nick, timestamp, campaign } = { ...(await keyValueStore.getJson<PromoData>(KEY)) };
  const isValid = typeof timestamp === 'number' && nowInSeconds() - timestamp < VALID_SECONDS;
  return isValid ? { nick: textOrNull(nick), timestamp, campaign: textOrNull(campaign) } : NOTHING;
}

/** A nick beats a campaign; each of them begins ten new days, and two empty ones change nothing. */
export async function savePromoData(nick?: string | null, campaign?: string | null): Promise<void> {
  const given = { nick: nick || null, campaign: (!nick && campaign) || null };
  const isNew = given.nick !== null || given.campaign !== null;
  await keyValueStore.setJson(
    KEY,
    isNew ? { ...given, timestamp: nowInSeconds() } : await getPromoData(),
  );
}

/** An order is paid, so what led to it has done its work. One that is given up leaves it to the next. */
export const removePromoData = () => keyValueStore.remove(KEY);
