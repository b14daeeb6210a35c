/*
 * Holds the prices, the promotions and the texts that describe an offer. A promotion is chosen by
 * a campaign's name or by the day of the year, and its discount then goes into the price list and
 * into the lookup of a single package. Both round through priceFor, so the price a buyer sees and
 * the price of the order agree when the discount is the same. A package travels as one key such as
 * all_12, built by packagesFor and taken apart by findOffer.
 */
import type { Clock } from '../../core/Clock';

/**
 * The first half of a package key. None may contain an underscore, because findOffer splits there.
 */
export type PlanPackage = 'all' | 'diet' | 'training';

interface Period {
  months: number;
  name: string;
  /** Days that a friend's link adds. */
  referralDays: number;
  /** Złoty, without a promotion. */
  prices: Record<PlanPackage, number>;
}

/**
 * Listed in the order in which the app receives them. Each number of months may stand here once,
 * as lookups take the first match.
 */
const periods: Period[] = [
  { months: 1, name: '1 miesiąc', referralDays: 7, prices: { all: 119, diet: 99, training: 89 } },
  {
    months: 3,
    name: '3 miesiące',
    referralDays: 21,
    prices: { all: 279, diet: 219, training: 199 },
  },
  {
    months: 6,
    name: '6 miesięcy',
    referralDays: 30,
    prices: { all: 499, diet: 399, training: 319 },
  },
  {
    months: 12,
    name: '12 miesięcy',
    referralDays: 90,
    prices: { all: 899, diet: 699, training: 499 },
  },
];

const packageTitles: Record<PlanPackage, string> = {
  all: 'Dieta + trening',
  diet: 'Dieta',
  training: 'Trening',
};

interface Promotion {
  key: string;
  name: string;
  title: string;
  /**
   * Percent off the list price.
   */
  discount: number;
  bg: string;
}

/** From the first to the last day of the year, "MM-DD". */
const seasons: (Promotion & { from: string; to: string })[] = [
  {
    from: '01-01',
    to: '01-20',
    key: 'noworoczny-start',
    name: 'Noworoczny start',
    title: 'Postanowienia, które zostają na dłużej',
    discount: 20,
    bg: '#0a7d5c',
  },
  {
    from: '03-20',
    to: '04-05',
    key: 'wiosenna-forma',
    name: 'Wiosenna forma',
    title: 'Lżej o każdy krok',
    discount: 15,
    bg: '#2f8f3a',
  },
  {
    from: '06-15',
    to: '07-01',
    key: 'wakacyjna-forma',
    name: 'Wakacyjna forma',
    title: 'Dieta, którą spakujesz do walizki',
    discount: 15,
    bg: '#d9541e',
  },
  {
    from: '09-01',
    to: '09-15',
    key: 'powrot-do-rutyny',
    name: 'Powrót do rutyny',
    title: 'Po wakacjach zaczynamy od nowa',
    discount: 15,
    bg: '#6a45c4',
  },
  {
    from: '11-20',
    to: '11-30',
    key: 'czarny-tydzien',
    name: 'Czarny tydzień',
    title: 'Najniższe ceny w roku',
    discount: 30,
    bg: '#1b1b22',
  },
];

/** For whoever comes by a link that names the campaign. */
const campaigns: Record<string, Promotion> = {
  metamorfoza: {
    key: 'metamorfoza',
    name: 'Twoja metamorfoza',
    title: 'Oferta tylko z tego linku',
    discount: 25,
    bg: '#c2185b',
  },
};

const MONTH_MS = 30 * 86_400_000;

/**
 * Takes a date, not the clock, so that priceOn can ask about past days. "2027-01-05" is cut to
 * "01-05" and compared as text, which works because months and days have two digits. Both ends
 * belong to the season, and from must not come after to, so a season cannot run over New Year.
 */
function seasonOn(date: string) {
  const day = date.slice(5, 10);
  return seasons.find(({ from, to }) => day >= from && day <= to);
}

/** The promotion that counts now: a campaign's before the season's. */
export function promotionAt(clock: Clock, campaign: string | null) {
  const now = clock.now();
  // Spaces around the name and capitals in it do not matter.
  const ofLink = campaigns[campaign?.trim().toLowerCase() ?? ''];
  const season = seasonOn(clock.day());
  const promotion = ofLink ?? season;
  if (!promotion) return null;

  // "01-20" becomes 1 and 20. Date counts months from zero, hence the minus one below, and the
  // season lasts until 23:59:59 of that day. At 10:00 on 5 January 1,346,399 seconds are left. A
  // campaign has no last day of its own: its end is set 30 days after the call, and hideDate is
  // true for it.
  const [month, date] = (season?.to ?? '').split('-').map(Number);
  const end = ofLink
    ? new Date(now.getTime() + MONTH_MS)
    : new Date(now.getFullYear(), month! - 1, date!, 23, 59, 59);
  const { key, name, title, discount, bg } = promotion;
  return {
    key,
    name,
    title,
    discount,
    bg,
    description:
      '* Najniższa cena z 30 dni przed obniżką. Promocja nie łączy się z innymi kodami rabatowymi.',
    img: '',
    hideDate: Boolean(ofLink),
    expireTime: Math.floor(end.getTime() / 1000),
    expireTimeInSec: Math.floor((end.getTime() - now.getTime()) / 1000),
  };
}

/**
 * Rounds to whole złoty: 279 less 15% is 237.15, so 237.
 */
const priceFor = (price: number, discount = 0) => Math.round(price * (1 - discount / 100));

/** The price list as the app shows it. */
export const packagesFor = (discount: number | undefined, hasPartner: boolean) =>
  periods.map(({ months, name, referralDays, prices }) => ({
    period: name,
    duration: months,
    extraDays: hasPartner ? referralDays : 0,
    packages: (Object.keys(prices) as PlanPackage[]).map((key) => {
      // oldPrice is present only with a discount, and monthlyPrice only for more than one month.
      // It has a decimal comma: 899 over 12 months gives "74,92".
      const price = priceFor(prices[key], discount);
      return {
        title: packageTitles[key],
        package: key,
        com_tn: `${key}_${months}`,
        currentPrice: price,
        ...(discount && { oldPrice: prices[key], isAsteriskOldPrice: true }),
        ...(months > 1 && { monthlyPrice: (price / months).toFixed(2).replace('.', ',') }),
      };
    }),
  }));

/** What a plan cost on that day, by the season's promotion. */
export const priceOn = (date: string, plan: PlanPackage, months: number): number =>
  findOffer(`${plan}_${months}`, seasonOn(date)?.discount)?.price ?? 0;

/** What a package key stands for, nothing when it is on no list. */
export function findOffer(com_tn: string, discount?: number) {
  const [key = '', months] = com_tn.split('_');
  // Compared as text, so "all_12" finds the year but "all_012" or a key without an underscore
  // finds nothing.
  const period = periods.find((one) => String(one.months) === months);
  if (!period || !(key in period.prices)) return undefined;
  const plan = key as PlanPackage;
  return {
    package: plan,
    months: period.months,
    price: priceFor(period.prices[plan], discount),
    referralDays: period.referralDays,
  };
}

/**
 * The longer titles, for the description of an order and its payment page; the price list uses
 * packageTitles.
 */
const fullTitles: Record<PlanPackage, string> = {
  all: 'Komplet (dieta + plan treningowy)',
  diet: 'Indywidualny plan dietetyczny',
  training: 'Indywidualny plan treningowy',
};

/**
 * A number of months that is not in the list leaves nothing after the comma.
 */
export const describeOffer = (plan: PlanPackage, months: number): string =>
  `${fullTitles[plan]}, ${periods.find((period) => period.months === months)?.name ?? ''}`;
