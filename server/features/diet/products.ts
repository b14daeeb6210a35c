/** Per 100 g: kcal, and grams of the three macronutrients. */
type Per100Grams = readonly [energy: number, proteins: number, fats: number, carbohydrates: number];

/** Products of one group can stand in for each other in a dish. */
export type ProductGroup =
  | 'pieczywo'
  | 'płatki'
  | 'kasze, ryż i makarony'
  | 'warzywa'
  | 'owoce'
  | 'mięso'
  | 'wędliny'
  | 'ryby'
  | 'sery'
  | 'mleko i jogurty'
  | 'tłuszcze'
  | 'orzechy i nasiona'
  | 'strączkowe'
  | 'jaja'
  | 'dodatki';

/**
 * What the table states about one food, except its name: that is the key in products and is joined
 * on when the lookup map is built. Keeping the name out of the row means it is written once and
 * cannot differ from its key.
 */
interface Row {
  id: number;
  /**
   * Uses the same fifteen names as the keys of exchangeGroups, but no type links the two lists, so
   * a renamed group has to be changed in both. exchangeGroupOf goes by the product's name and not
   * by this field; moving a food to another group therefore also takes an edit in each place. Some
   * products, such as 'Baton owsiany z żurawiną', have a group here and are in no exchange group.
   */
  group: ProductGroup;
  /** A food icon's name. */
  icon: string;
  /**
   * The order matters, because the numbers are read by position: energy first, then proteins, fats
   * and carbohydrates. Energy is stated on its own and not worked out from the rest. For Banan, 4,
   * 9 and 4 kcal per gram would give 4 + 2.7 + 94 = 100.7, while the row says 97. Exchanges divide
   * by the energy of the new food, so it has to be above zero.
   */
  per100Grams: Per100Grams;
  /** Household measures and the grams in one of them; the first is the usual one in recipes. */
  measures: Record<string, number>;
  /** Only packaged products have one. */
  barcode?: string;
}

/**
 * Lets the table hold one compact call per food instead of an object with repeated field names.
 * Arguments go by position, so a barcode can only follow measures. Food without a household
 * measure, such as fillets or Kalafior, omits them and gets an empty object, a new one for each
 * call. measurePortion needs at least one measure in the food it receives. The order of the
 * measures carries meaning as well: Serek wiejski puts opakowanie before łyżka, while Skyr
 * naturalny has them the other way round.
 */
function row(
  id: number,
  group: ProductGroup,
  icon: string,
  per100Grams: Per100Grams,
  measures: Record<string, number> = {},
  barcode?: string,
): Row {
  // The barcode key is present on every row, with the value undefined where none was given. Test
  // the value and not the presence of the key. Codes are kept as strings because they are
  // identifiers: a number would lose leading zeros.
  return { id, group, icon, per100Grams, measures, barcode };
}

/**
 * The one table of food: the plan, the diary's search, barcodes and the exchangers all read it.
 * The low numbers belong to food that the app tells people to weigh before peeling.
 */
export const products = {
  Banan: row(2, 'owoce', 'banana', [97, 1, 0.3, 23.5], { sztuka: 120 }),
  Pomarańcza: row(5, 'owoce', 'tangerine', [47, 0.9, 0.2, 11.3], { sztuka: 240 }),
  Ziemniaki: row(6, 'kasze, ryż i makarony', 'potato', [79, 1.9, 0.1, 18.3], { sztuka: 90 }),
  Marchew: row(7, 'warzywa', 'carrot', [33, 1, 0.2, 8.7], { sztuka: 45 }),
  Awokado: row(11, 'tłuszcze', 'avocado', [169, 2, 15.3, 7.4], { sztuka: 140 }),
  Cebula: row(16, 'warzywa', 'onion', [33, 1.4, 0.4, 6.9], { sztuka: 100 }),
  Kiwi: row(17, 'owoce', 'kiwi-fruit', [60, 0.9, 0.5, 13.9], { sztuka: 75 }),
  Cytryna: row(28, 'dodatki', 'lemon', [40, 0.8, 0.3, 9.5], { sztuka: 80, plaster: 8 }),
  Burak: row(62, 'warzywa', 'roasted-sweet-potato', [44, 1.8, 0.1, 9.5], { sztuka: 120 }),
  Czosnek: row(72, 'dodatki', 'garlic', [152, 6.4, 0.5, 32.6], { ząbek: 5 }),
  Batat: row(79, 'kasze, ryż i makarony', 'roasted-sweet-potato', [86, 1.6, 0.1, 20.1], {
    sztuka: 200,
  }),
  Dynia: row(98, 'warzywa', 'jack-o-lantern', [33, 1.3, 0.3, 7.7], { szklanka: 120 }),

  'Chleb żytni razowy': row(901, 'pieczywo', 'bread', [229, 5.9, 1.7, 51.3], { kromka: 35 }),
  'Chleb graham': row(902, 'pieczywo', 'bread', [233, 8.3, 1.7, 49.5], { kromka: 35 }),
  'Bułka grahamka': row(903, 'pieczywo', 'baguette-bread', [258, 9, 1.7, 56], { sztuka: 70 }),
  'Tortilla pełnoziarnista': row(904, 'pieczywo', 'flatbread', [290, 8.5, 6.5, 46.5], {
    sztuka: 62,
  }),
  'Pieczywo chrupkie żytnie': row(905, 'pieczywo', 'bread', [365, 9.5, 2.1, 72], { kromka: 10 }),
  'Płatki owsiane': row(906, 'płatki', 'sheaf-of-rice', [366, 11.9, 7.2, 69.3], {
    łyżka: 10,
    szklanka: 100,
  }),
  'Płatki jaglane': row(907, 'płatki', 'sheaf-of-rice', [360, 10.5, 2.9, 71.6], { łyżka: 10 }),
  'Płatki żytnie': row(908, 'płatki', 'sheaf-of-rice', [343, 10.2, 2, 75.4], { łyżka: 10 }),
  'Musli bez cukru': row(909, 'płatki', 'bowl-with-spoon', [368, 10.8, 7.9, 60.2], { łyżka: 12 }),
  'Kasza gryczana': row(910, 'kasze, ryż i makarony', 'cooked-rice', [346, 12.6, 3.1, 69.3], {
    woreczek: 100,
  }),
  'Kasza jaglana': row(911, 'kasze, ryż i makarony', 'cooked-rice', [348, 10.5, 2.9, 71.6], {
    szklanka: 190,
  }),
  'Kasza bulgur': row(912, 'kasze, ryż i makarony', 'cooked-rice', [342, 12.3, 1.3, 75.9], {
    szklanka: 170,
  }),
  'Ryż brązowy': row(913, 'kasze, ryż i makarony', 'cooked-rice', [335, 7.1, 1.9, 76.8], {
    woreczek: 100,
  }),
  'Ryż basmati': row(914, 'kasze, ryż i makarony', 'cooked-rice', [349, 8, 0.7, 78.9], {
    woreczek: 100,
  }),
  'Makaron pełnoziarnisty': row(915, 'kasze, ryż i makarony', 'spaghetti', [348, 13.4, 2.5, 66.2], {
    szklanka: 80,
  }),
  'Kuskus pełnoziarnisty': row(916, 'kasze, ryż i makarony', 'cooked-rice', [350, 13, 1.9, 69], {
    szklanka: 180,
  }),
  'Mąka orkiszowa': row(917, 'dodatki', 'sheaf-of-rice', [338, 14.6, 2.4, 70.2], { łyżka: 12 }),
  'Kasza manna': row(918, 'płatki', 'sheaf-of-rice', [353, 8.7, 1.3, 76.7], { łyżka: 13 }),

  Pomidor: row(920, 'warzywa', 'tomato', [19, 0.9, 0.2, 4.1], { sztuka: 170 }),
  'Pomidorki koktajlowe': row(921, 'warzywa', 'tomato', [20, 0.9, 0.2, 3.9], { sztuka: 20 }),
  'Ogórek zielony': row(922, 'warzywa', 'cucumber', [14, 0.7, 0.1, 2.9], { sztuka: 180 }),
  'Ogórek kiszony': row(923, 'warzywa', 'cucumber', [12, 1, 0.1, 1.9], { sztuka: 60 }),
  'Papryka czerwona': row(924, 'warzywa', 'bell-pepper', [32, 1.3, 0.5, 6.6], { sztuka: 230 }),
  Sałata: row(925, 'warzywa', 'leafy-green', [16, 1.4, 0.2, 2.9], { liść: 5 }),
  Rukola: row(926, 'warzywa', 'leafy-green', [25, 2.6, 0.7, 3.7], { garść: 20 }),
  'Szpinak świeży': row(927, 'warzywa', 'leafy-green', [22, 2.6, 0.4, 3], { garść: 25 }),
  Brokuł: row(928, 'warzywa', 'broccoli', [31, 3, 0.4, 5.2], { sztuka: 500 }),
  Kalafior: row(929, 'warzywa', 'broccoli', [27, 2.4, 0.2, 5]),
  Cukinia: row(930, 'warzywa', 'cucumber', [21, 1.2, 0.1, 3.2], { sztuka: 300 }),
  Bakłażan: row(931, 'warzywa', 'eggplant', [26, 1.1, 0.1, 6.3], { sztuka: 250 }),
  Pieczarki: row(932, 'warzywa', 'brown-mushroom', [21, 2.7, 0.4, 2.6], { sztuka: 20 }),
  'Kapusta kiszona': row(933, 'warzywa', 'leafy-green', [16, 1.1, 0.2, 3.4], { szklanka: 140 }),
  'Kapusta biała': row(934, 'warzywa', 'leafy-green', [33, 1.7, 0.2, 7.4]),
  'Fasolka szparagowa': row(935, 'warzywa', 'pea-pod', [31, 2.4, 0.2, 7.6], { garść: 50 }),
  Rzodkiewka: row(936, 'warzywa', 'roasted-sweet-potato', [18, 1, 0.2, 4.4], { sztuka: 15 }),
  Por: row(937, 'warzywa', 'leafy-green', [29, 2.2, 0.3, 5.7], { sztuka: 140 }),
  'Korzeń pietruszki': row(938, 'warzywa', 'carrot', [49, 2.6, 0.5, 10.5], { sztuka: 80 }),
  'Groszek zielony mrożony': row(939, 'warzywa', 'pea-pod', [79, 5.4, 0.4, 14.2], { łyżka: 15 }),
  'Kukurydza konserwowa': row(940, 'warzywa', 'ear-of-corn', [102, 2.9, 1.2, 23.6], { łyżka: 15 }),
  'Pomidory krojone z puszki': row(941, 'warzywa', 'canned-food', [21, 1.2, 0.2, 3.5], {
    opakowanie: 400,
  }),
  'Passata pomidorowa': row(942, 'warzywa', 'tomato', [32, 1.4, 0.2, 5.3], { szklanka: 240 }),

  Jabłko: row(945, 'owoce', 'red-apple', [50, 0.4, 0.4, 12.1], { sztuka: 180 }),
  Gruszka: row(946, 'owoce', 'pear', [58, 0.6, 0.2, 14.4], { sztuka: 150 }),
  Truskawki: row(947, 'owoce', 'strawberry', [33, 0.7, 0.4, 7.2], { garść: 70 }),
  Borówki: row(948, 'owoce', 'blueberries', [57, 0.7, 0.3, 14.5], { garść: 50 }),
  'Maliny mrożone': row(949, 'owoce', 'strawberry', [43, 1.3, 0.3, 12], { garść: 60 }),
  Brzoskwinia: row(950, 'owoce', 'peach', [50, 1, 0.2, 11.9], { sztuka: 85 }),
  Winogrona: row(951, 'owoce', 'grapes', [73, 0.5, 0.2, 17.6], { garść: 70 }),
  'Śliwki suszone': row(952, 'owoce', 'grapes', [297, 3.5, 1.2, 68.9], { sztuka: 8 }),

  'Pierś z kurczaka': row(955, 'mięso', 'poultry-leg', [98, 21.5, 1.3, 0]),
  'Pierś z indyka': row(956, 'mięso', 'poultry-leg', [84, 19.2, 0.7, 0]),
  'Polędwiczka wieprzowa': row(957, 'mięso', 'cut-of-meat', [110, 21, 2.9, 0]),
  'Wołowina, udziec': row(958, 'mięso', 'cut-of-meat', [116, 21, 3.6, 0]),
  'Mielone mięso z indyka': row(959, 'mięso', 'meat-on-bone', [129, 19, 5.8, 0]),
  'Szynka z indyka': row(960, 'wędliny', 'bacon', [84, 17.2, 1.6, 0.4], { plaster: 15 }),
  'Polędwica sopocka': row(961, 'wędliny', 'bacon', [165, 18.8, 9.4, 1.6], { plaster: 12 }),
  'Schab pieczony': row(962, 'wędliny', 'bacon', [135, 22.5, 4.6, 0.9], { plaster: 15 }),
  Łosoś: row(963, 'ryby', 'fish', [201, 19.9, 13.6, 0]),
  Dorsz: row(964, 'ryby', 'fish', [78, 17.7, 0.7, 0]),
  'Pstrąg tęczowy': row(965, 'ryby', 'fish', [160, 18.6, 9.6, 0]),
  'Makrela wędzona': row(966, 'ryby', 'fish', [221, 20.7, 15.5, 0]),
  'Tuńczyk w sosie własnym': row(
    967,
    'ryby',
    'canned-food',
    [94, 21, 1, 0],
    { opakowanie: 120 },
    '5900000009674',
  ),
  Krewetki: row(968, 'ryby', 'fried-shrimp', [84, 18.2, 0.9, 0.8], { sztuka: 12 }),

  Jajko: row(970, 'jaja', 'egg', [140, 12.5, 9.7, 0.6], { sztuka: 56 }),
  'Mleko 2%': row(971, 'mleko i jogurty', 'glass-of-milk', [51, 3.4, 2, 4.9], { szklanka: 230 }),
  'Napój owsiany': row(972, 'mleko i jogurty', 'glass-of-milk', [46, 1, 1.5, 6.7], {
    szklanka: 230,
  }),
  'Jogurt naturalny 2%': row(
    973,
    'mleko i jogurty',
    'bowl-with-spoon',
    [60, 4.3, 2, 6.2],
    { łyżka: 25, opakowanie: 180 },
    '5900000009735',
  ),
  'Skyr naturalny': row(
    974,
    'mleko i jogurty',
    'bowl-with-spoon',
    [64, 12, 0, 4.1],
    { łyżka: 25, opakowanie: 150 },
    '5900000009742',
  ),
  'Kefir 2%': row(975, 'mleko i jogurty', 'glass-of-milk', [50, 3.4, 2, 4.7], { szklanka: 230 }),
  'Serek wiejski': row(
    976,
    'sery',
    'bowl-with-spoon',
    [97, 11, 5, 2],
    { opakowanie: 200, łyżka: 25 },
    '5900000009766',
  ),
  'Twaróg półtłusty': row(977, 'sery', 'cheese-wedge', [133, 18.7, 4.7, 3.7], { plaster: 30 }),
  Mozzarella: row(
    978,
    'sery',
    'cheese-wedge',
    [233, 18, 17, 1.5],
    { kulka: 125, plaster: 20 },
    '5900000009780',
  ),
  'Ser feta': row(979, 'sery', 'cheese-wedge', [215, 17, 16, 1], { kostka: 15 }),
  'Ser żółty gouda': row(980, 'sery', 'cheese-wedge', [316, 27.9, 22.9, 0.1], { plaster: 20 }),
  'Serek kozi': row(981, 'sery', 'cheese-wedge', [240, 14, 20, 1.5], { łyżka: 20 }),

  'Oliwa z oliwek': row(984, 'tłuszcze', 'olive', [882, 0, 99.6, 0.2], {
    łyżka: 10,
    łyżeczka: 5,
  }),
  'Olej rzepakowy': row(985, 'tłuszcze', 'olive', [884, 0, 100, 0], { łyżka: 10, łyżeczka: 5 }),
  Masło: row(986, 'tłuszcze', 'butter', [735, 0.7, 82.5, 0.7], { łyżeczka: 5 }),
  Oliwki: row(987, 'tłuszcze', 'olive', [125, 1.4, 12.7, 4.1], { sztuka: 3 }),

  'Orzechy włoskie': row(988, 'orzechy i nasiona', 'chestnut', [645, 16, 60.3, 18], { łyżka: 10 }),
  Migdały: row(989, 'orzechy i nasiona', 'chestnut', [572, 20, 52, 20.5], { łyżka: 15, sztuka: 1 }),
  'Pestki dyni': row(990, 'orzechy i nasiona', 'chestnut', [556, 24.5, 45.8, 18], { łyżka: 10 }),
  'Pestki słonecznika': row(991, 'orzechy i nasiona', 'chestnut', [561, 24.4, 43.7, 24.6], {
    łyżka: 10,
  }),
  'Nasiona chia': row(992, 'orzechy i nasiona', 'seedling', [444, 17, 31, 42], { łyżka: 10 }),
  'Masło orzechowe': row(
    993,
    'orzechy i nasiona',
    'peanuts',
    [598, 24, 49, 13],
    { łyżeczka: 10, łyżka: 25 },
    '5900000009933',
  ),

  Ciecierzyca: row(
    994,
    'strączkowe',
    'beans',
    [116, 7, 2.2, 16],
    { łyżka: 25, opakowanie: 240 },
    '5900000009940',
  ),
  'Fasola czerwona z puszki': row(995, 'strączkowe', 'beans', [98, 6.7, 0.6, 13], { łyżka: 25 }),
  'Soczewica czerwona': row(996, 'strączkowe', 'beans', [327, 25.4, 3, 57.5], { łyżka: 15 }),
  'Tofu naturalne': row(
    997,
    'strączkowe',
    'ice',
    [125, 13.5, 7, 1.5],
    { kostka: 180 },
    '5900000009971',
  ),
  Hummus: row(998, 'strączkowe', 'beans', [230, 7, 17, 11], { łyżka: 25 }, '5900000009988'),

  Miód: row(1000, 'dodatki', 'honey-pot', [324, 0.3, 0, 79.5], { łyżeczka: 12 }),
  'Kakao naturalne': row(1001, 'dodatki', 'chocolate-bar', [448, 18.5, 21.7, 50.7], {
    łyżeczka: 4,
  }),
  'Czekolada gorzka 70%': row(
    1002,
    'dodatki',
    'chocolate-bar',
    [570, 8, 42, 36],
    { kostka: 6 },
    '5900000010021',
  ),
  'Natka pietruszki': row(1003, 'dodatki', 'herb', [49, 4.4, 0.4, 9], { łyżka: 6 }),
  Koperek: row(1004, 'dodatki', 'herb', [28, 2.8, 0.4, 6.1], { łyżka: 4 }),
  Szczypiorek: row(1005, 'dodatki', 'herb', [33, 4.1, 0.8, 3.9], { łyżka: 5 }),
  'Bazylia świeża': row(1006, 'dodatki', 'herb', [29, 3.2, 0.6, 2.7], { liść: 1 }),
  'Sos sojowy': row(1007, 'dodatki', 'jar', [63, 8.1, 0.6, 4.9], { łyżka: 10 }),
  'Koncentrat pomidorowy': row(1008, 'dodatki', 'tomato', [98, 5.4, 0.4, 21.6], { łyżka: 20 }),
  'Musztarda sarepska': row(1009, 'dodatki', 'jar', [125, 5.7, 6.4, 12], { łyżeczka: 10 }),
  'Śmietana 12%': row(1010, 'dodatki', 'glass-of-milk', [133, 2.7, 12, 3.9], { łyżka: 18 }),
  'Chrzan tarty': row(1011, 'dodatki', 'jar', [81, 4.5, 0.6, 18.1], { łyżeczka: 8 }),
  'Sok z czarnej porzeczki': row(
    1012,
    'dodatki',
    'beverage-box',
    [54, 0.2, 0.1, 13],
    { szklanka: 230 },
    '5900000010120',
  ),
  'Baton owsiany z żurawiną': row(
    1013,
    'dodatki',
    'cookie',
    [405, 7.5, 14, 60],
    { sztuka: 40 },
    '5900000010137',
  ),
  'Odżywka białkowa waniliowa': row(
    1014,
    'dodatki',
    'cup-with-straw',
    [385, 76, 6, 7],
    { porcja: 30 },
    '5900000010144',
  ),
} satisfies Record<string, Row>;

/**
 * The exact union of the names above. This works because products is checked with satisfies, which
 * keeps the literal keys; annotating it as Record<string, Row> would turn this type into plain
 * string, and misspelt names would no longer be caught.
 */
export type ProductName = keyof typeof products;

/**
 * A row that knows its own name, so it can be passed around without its key. This is the shape
 * that findProduct and allProducts hand out, whereas the values of products themselves have no
 * name.
 */
export interface FoodProduct extends Row {
  name: ProductName;
}

/**
 * Filled once, when the module loads, and not exported, so other modules reach it through
 * allProducts and findProduct. Both hand out the same objects: a product found by id is identical
 * (===) to the one in the list, and a change made to it would show in both places.
 */
const byId = new Map<number, FoodProduct>();
// Follows the order of the table, which becomes the order of allProducts. Ids must be unique, and
// nothing checks this: with a repeated id the later product would take over the earlier one's
// place in the map. The earlier one would then be missing from the list and from lookups by id,
// although still present in products.
for (const [name, fields] of Object.entries(products)) {
  // Makes a new object for each product, but a shallow one: per100Grams and measures are still
  // those of the table. The entry for 901 becomes the fields of its row plus the name 'Chleb żytni
  // razowy'. The cast is needed because Object.entries gives keys back as plain strings.
  byId.set(fields.id, { ...fields, name: name as ProductName });
}

/**
 * Copied from the map after the loop has filled it; moved above the loop, it would be empty. The
 * list is a snapshot, so an entry added to the map later would be found by id but would not show
 * up here. The readonly type stops callers from sorting or extending the shared array in place.
 */
export const allProducts: readonly FoodProduct[] = [...byId.values()];

/**
 * Takes the id as a number or as text, for example when it was cut out of an address or a form. An
 * unknown id gives undefined and does not throw, so the caller decides what a missing product
 * means.
 */
export function findProduct(id: number | string): FoodProduct | undefined {
  // Map keys are compared without conversion, so the text '907' would miss the number 907; hence
  // Number. Text that is not a number becomes NaN, which matches no id and ends as undefined. The
  // conversion is lenient: '0907' and ' 907 ' both find product 907, so do not use a successful
  // lookup as proof that the text was in its usual form.
  return byId.get(Number(id));
}
