/** A plain action: every one reaches every slice. */
export type StoreAction = { type: string; data?: unknown };
