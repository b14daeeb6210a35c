import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import { keyValueStore } from '@/platform/keyValueStore';

/** By whose link or by which campaign the user came: at most one of the two. */
export type PromoData = { nick: string | null; timestamp: number; campaign: string | null };

/** Kept for the case that the order it was used for is given up. */
type Kept = PromoData & { usedBy?: RecordId };

const KEY = '@promoData';
const VALID_SECONDS = 10 * 24 * 60 * 60;
const NOTHING: PromoData = { nick: null, timestamp: 0, campaign: null };

const nowInSeconds = () => Math.round(Date.now() / 1000);
const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

/** What was kept in the last ten days. Whatever else lies there counts as nothing. */
export async function getPromoData(): Promise<PromoData> {
  const { nick, timestamp, campaign, usedBy } = { ...(await keyValueStore.getJson<Kept>(KEY)) };
  const isValid =
    typeof timestamp === 'number' &&
    nowInSeconds() - timestamp < VALID_SECONDS &&
    usedBy === undefined;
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

/** An order was made, so what led to it has done its work. */
export async function spendPromoData(order: RecordId): Promise<void> {
  const kept = await getPromoData();
  if (kept !== NOTHING) await keyValueStore.setJson(KEY, { ...kept, usedBy: order });
}

/** The order was given up unpaid: what led to it counts for the next one. */
export async function returnPromoData(order: RecordId): Promise<void> {
  const { usedBy, ...kept } = { ...(await keyValueStore.getJson<Kept>(KEY)) };
  if (isSameId(usedBy, order)) await keyValueStore.setJson(KEY, kept);
}

export const removePromoData = () => keyValueStore.remove(KEY);
