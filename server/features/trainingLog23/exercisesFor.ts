import type { Account } from '../../core/Account';

/** The plans name exercises of the men's atlas; these are their likes in the women's. */
const womens: Record<number, number> = {
  1832: 6052,
  1864: 6043,
  1893: 6095,
  1895: 6001,
  1896: 6003,
  1941: 6002,
  1943: 6047,
  1946: 6040,
  1947: 6041,
  1961: 6060,
  2034: 6050,
  2041: 6055,
  2057: 6083,
  5592: 6001,
  5689: 6100,
  5691: 6053,
  5697: 6108,
  5698: 6046,
  5701: 6081,
  5800: 6300,
  5812: 6317,
  5814: 6327,
};

/**
 * The plan or log as the account's person sees it: `state: { atlas: { isWomens: true } }`
 * shows women.
 */
export const exercisesFor = <Plan>({ startingState }: Account, plan: Plan): Plan =>
  (startingState.atlas as { isWomens?: boolean } | undefined)?.isWomens
    ? JSON.parse(JSON.stringify(plan), (key, value) =>
        key === 'exerciseId' ? (womens[value] ?? value) : value,
      )
    : plan;
