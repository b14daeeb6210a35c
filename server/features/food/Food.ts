/** kcal, and grams of the three macronutrients. */
export type Nutrients = readonly [
  energy: number,
  proteins: number,
  fats: number,
  carbohydrates: number,
];

export interface Food {
  /** Food that is weighed before peeling has the ids by which the app says so. */
  id: number;
  name: string;
  /** Where it stands in a shop or on a menu: the title of its table. */
  group: string;
  per100Grams: Nutrients;
  /** Household measures and the grams in one of them; the first is the usual one. */
  measures: Readonly<Record<string, number>>;
  /** What its picture shows, "" when it has none. */
  picture: string;
  /** Only packaged food has one: EAN-13, or EAN-8 on small things. */
  barcode?: string;
}
