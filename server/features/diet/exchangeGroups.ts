import type { Food } from '../food/Food';

/**
 * The food of our recipes, in groups whose members can stand in for each other in a dish.
 */
const groups = {
  pieczywo: [
    'Chleb żytni razowy',
    'Chleb graham',
    'Bułka grahamka',
    'Tortilla pełnoziarnista',
    'Pieczywo chrupkie żytnie',
  ],
  płatki: ['Płatki owsiane', 'Płatki jaglane', 'Płatki żytnie', 'Musli bez cukru', 'Kasza manna'],
  'kasze, ryż i makarony': [
    'Ziemniaki',
    'Batat',
    'Kasza gryczana',
    'Kasza jaglana',
    'Kasza bulgur',
    'Ryż brązowy',
    'Ryż basmati',
    'Makaron pełnoziarnisty',
    'Kuskus pełnoziarnisty',
  ],
  warzywa: [
    'Marchew',
    'Cebula',
    'Burak',
    'Dynia',
    'Pomidor',
    'Pomidorki koktajlowe',
    'Ogórek zielony',
    'Ogórek kiszony',
    'Papryka czerwona',
    'Sałata',
    'Rukola',
    'Szpinak świeży',
    'Brokuł',
    'Kalafior',
    'Cukinia',
    'Bakłażan',
    'Pieczarki',
    'Kapusta kiszona',
    'Kapusta biała',
    'Fasolka szparagowa',
    'Rzodkiewka',
    'Por',
    'Korzeń pietruszki',
    'Groszek zielony mrożony',
    'Kukurydza konserwowa',
    'Pomidory krojone z puszki',
    'Passata pomidorowa',
  ],
  owoce: [
    'Banan',
    'Pomarańcza',
    'Kiwi',
    'Jabłko',
    'Gruszka',
    'Truskawki',
    'Borówki',
    'Maliny mrożone',
    'Brzoskwinia',
    'Winogrona',
    'Śliwki suszone',
  ],
  mięso: [
    'Pierś z kurczaka',
    'Pierś z indyka',
    'Polędwiczka wieprzowa',
    'Wołowina, udziec',
    'Mielone mięso z indyka',
  ],
  wędliny: ['Szynka z indyka', 'Polędwica sopocka', 'Schab pieczony'],
  ryby: [
    'Łosoś',
    'Dorsz',
    'Pstrąg tęczowy',
    'Makrela wędzona',
    'Tuńczyk w sosie własnym',
    'Krewetki',
  ],
  jaja: ['Jajko'],
  'mleko i jogurty': [
    'Mleko 2%',
    'Napój owsiany',
    'Jogurt naturalny 2%',
    'Skyr naturalny',
    'Kefir 2%',
  ],
  sery: [
    'Serek wiejski',
    'Twaróg półtłusty',
    'Mozzarella',
    'Ser feta',
    'Ser żółty gouda',
    'Serek kozi',
  ],
  tłuszcze: ['Awokado', 'Oliwa z oliwek', 'Olej rzepakowy', 'Masło', 'Oliwki'],
  'orzechy i nasiona': [
    'Orzechy włoskie',
    'Migdały',
    'Pestki dyni',
    'Pestki słonecznika',
    'Nasiona chia',
    'Masło orzechowe',
  ],
  strączkowe: [
    'Ciecierzyca',
    'Fasola czerwona z puszki',
    'Soczewica czerwona',
    'Tofu naturalne',
    'Hummus',
  ],
  /** What makes a dish taste as it should; nothing stands in for it. */
  dodatki: [
    'Cytryna',
    'Czosnek',
    'Mąka orkiszowa',
    'Miód',
    'Kakao naturalne',
    'Czekolada gorzka 70%',
    'Natka pietruszki',
    'Koperek',
    'Szczypiorek',
    'Bazylia świeża',
    'Sos sojowy',
    'Koncentrat pomidorowy',
    'Musztarda sarepska',
    'Śmietana 12%',
    'Chrzan tarty',
  ],
} as const;

/**
 * Derived from the keys, so renaming a group makes the compiler point at comparisons with the old
 * literal, such as those with 'warzywa' or 'dodatki'.
 */
export type ExchangeGroup = keyof typeof groups;

/** A name of the food catalogue that recipes may use. */
export type IngredientName = (typeof groups)[ExchangeGroup][number];

/**
 * The same object under a wider type: indexing with any group yields a plain list of names that
 * can be mapped without dealing with a separate tuple type for each group.
 */
export const exchangeGroups: Record<ExchangeGroup, readonly IngredientName[]> = groups;

/**
 * Gives undefined for food that is in no group, so callers have to handle that case.
 */
export function exchangeGroupOf({ name }: Food): ExchangeGroup | undefined {
  // Compares whole names, including case and Polish letters. Groups are tried in the order
  // written, so a name listed twice would belong to the first.
  const found = Object.entries(exchangeGroups).find(([, names]) =>
    (names as readonly string[]).includes(name),
  );
  // Object.entries widens keys to string; the cast restores the type.
  return found?.[0] as ExchangeGroup | undefined;
}
