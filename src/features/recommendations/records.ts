/** A page of advice around the plan, and whom it is for. */
export type RecommendationPageItem = {
  id: number | string;
  title: string;
  /** A whole document with its own styles and scripts. */
  html?: string;
  /** Its place in menus. */
  order: number;
  acl?: { gender?: string[]; package?: unknown[] };
};
