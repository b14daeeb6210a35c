/** What the app knows of physical activities. The demo service reads this file too. */

export type ActivityGroup = { id: string; title: string; group: string };

/**
 * One activity that can be logged. Older items stay in the list because entries logged with them
 * still need a title and a picture: ids 9 and 10 are of version '1' and 17 is of version '2',
 * while the other 98 are of the current version '3'. Items 9 and 10 have no `group`, so code that
 * reads it must cope with undefined. Pictures may be shared: the swimming styles all use
 * 'swimming'. `group` and `img` are plain strings, so the compiler won't notice a misspelt one.
 */
export type ActivityCatalogueItem = {
  /**
   * Logged entries refer to an activity by this number, so an id must keep its meaning: giving it
   * to another activity would rename what people logged earlier. The ids follow no order in the
   * list, which is arranged by group, and 52 is skipped. An entry may carry the id as text, such
   * as '24', so a strict comparison with this number isn't enough.
   */
  id: number;
  /**
   * Both shown and searched. Some titles hold a line break before the bracket, as in 'Jazda na
   * rowerze II \n(8.6-15km/h)', which puts the speed on a line of its own; whoever needs a single
   * line has to take it out. The details in brackets matter for the search as well: '8.6' finds
   * just that title, and '160+W' finds the exercise bike of id 101 but not the one with
   * '100-160W'. Rewording a title therefore changes what a query finds, and the tests count on
   * some of these numbers.
   */
  title: string;
  /** Kilocalories that somebody of the catalogue's `weight` burns in an hour. */
  hkcal: number;
  /** The picture is "activities_" and this. */
  img: string;
  /** The `group` of an `ActivityGroup`. */
  group?: string;
  /** Only those of the catalogue's own version are offered; older ones were logged before. */
  version: string;
};

/**
 * The headings under which the activities are offered. An item belongs to a group through the
 * `group` key, not through `id` or `title`: 'onFoot' joins the four walking activities to
 * 'Rekreacja piesza'. A title can thus be reworded freely as far as the link goes, but a changed
 * key has to be changed in each of its items too. The order here isn't the one shown: 'Kolarstwo'
 * stands first, yet the screen begins with 'Aerobic' and 'Biegi' and ends with 'Trening siłowy'.
 * Sizes vary widely, from two items in 'martial_arts' to 22 in 'water_sports', one of which is of
 * an older version.
 */
const groups: ActivityGroup[] = [
  { id: 'g1', title: 'Kolarstwo', group: 'bicycling' },
  { id: 'g2', title: 'Sztuki walki', group: 'martial_arts' },
  { id: 'g3', title: 'Sporty zimowe', group: 'winter_sports' },
  { id: 'g4', title: 'Sporty plażowe', group: 'beach_sports' },
  { id: 'g5', title: 'Sporty wodne oraz aktywności plażowe', group: 'water_sports' },
  { id: 'g6', title: 'Aerobic', group: 'aerobic' },
  { id: 'g7', title: 'Rekreacja piesza', group: 'onFoot' },
  { id: 'g8', title: 'Trening siłowy', group: 'strength' },
  { id: 'g9', title: 'Gry sportowe i rekreacyjne', group: 'sport_games' },
  { id: 'g10', title: 'Sporty indywidualne', group: 'individual_sports' },
  { id: 'g11', title: 'Biegi', group: 'runs' },
];

// One activity a line, however long its title.
// prettier-ignore
const items: ActivityCatalogueItem[] = [
  { id: 9, title: 'Jazda na rowerze (10 km/h)', hkcal: 300, img: 'bike10', version: '1' },
  { id: 10, title: 'Jazda na rowerze (20 km/h)', hkcal: 600, img: 'bike20', version: '1' },
  { id: 40, title: 'Rekreacyjna jazda rowerowa po górach', hkcal: 680, img: 'mountain_bicycling', group: 'bicycling', version: '3' },
  { id: 41, title: 'Kolarstwo górskie', hkcal: 1120, img: 'mountain_race', group: 'bicycling', version: '3' },
  { id: 42, title: 'Jazda na rowerze – rekreacja', hkcal: 320, img: 'bicycling_pleasure', group: 'bicycling', version: '3' },
  { id: 43, title: 'Jazda na rowerze I \n(<8.5km/h)', hkcal: 280, img: 'bicycling_8_5_kmph', group: 'bicycling', version: '3' },
  { id: 44, title: 'Jazda na rowerze II \n(8.6-15km/h)', hkcal: 464, img: 'bicycling_15_0_kmph', group: 'bicycling', version: '3' },
  { id: 45, title: 'Jazda na rowerze III \n(15.1-20km/h)', hkcal: 544, img: 'bicycling_20_kmph', group: 'bicycling', version: '3' },
  { id: 46, title: 'Jazda na rowerze IV \n(20.1-22.5km/h)', hkcal: 640, img: 'bicycling_22_5_kmph', group: 'bicycling', version: '3' },
  { id: 47, title: 'Jazda na rowerze V \n(22.6-25.7km/h)', hkcal: 800, img: 'bicycling_25_7_kmph', group: 'bicycling', version: '3' },
  { id: 48, title: 'Jazda na rowerze VI \n(25.8-30.5km/h)', hkcal: 960, img: 'bicycling_30_5_kmph', group: 'bicycling', version: '3' },
  { id: 49, title: 'Jazda na rowerze VII \n(>30.6km/h)', hkcal: 1264, img: 'bicycling_30_6_kmph', group: 'bicycling', version: '3' },
  { id: 50, title: 'Sztuki walki (Judo, Jujitsu, Karate, Kick boxing, Taekwondo, Tai-bo, Muay Thai)', hkcal: 824, img: 'martial_arts', group: 'martial_arts', version: '3' },
  { id: 3, title: 'Boks', hkcal: 651, img: 'box', group: 'martial_arts', version: '3' },
  { id: 51, title: 'Taniec na lodzie', hkcal: 1120, img: 'ice_dancing', group: 'winter_sports', version: '3' },
  { id: 53, title: 'Jazda na łyżwach w tempie 14,5 km/h (4:08 min/km) lub wolniej', hkcal: 440, img: 'iceskating_less9kmph', group: 'winter_sports', version: '3' },
  { id: 54, title: 'Jazda na łyżwach – ogólnie', hkcal: 560, img: 'iceskating_general', group: 'winter_sports', version: '3' },
  { id: 55, title: 'Jazda na łyżwach w tempie powyżej 14,5km/h', hkcal: 720, img: 'iceskating_more9mph', group: 'winter_sports', version: '3' },
  { id: 56, title: 'Hokej/Łyżwiarstwo szybkie', hkcal: 1064, img: 'hockey_speedskating', group: 'winter_sports', version: '3' },
  { id: 83, title: 'Narciarstwo zjazdowe', hkcal: 424, img: 'skiing_downhill', group: 'winter_sports', version: '3' },
  { id: 84, title: 'Narciarstwo (slalom)', hkcal: 640, img: 'skiing_slalom', group: 'winter_sports', version: '3' },
  { id: 85, title: 'Narciarstwo biegowe', hkcal: 880, img: 'skiing_cross', group: 'winter_sports', version: '3' },
  { id: 86, title: 'Narciarstwo pozatrasowe', hkcal: 760, img: 'skiing_offroad', group: 'winter_sports', version: '3' },
  { id: 87, title: 'Snowboard', hkcal: 384, img: 'snowboard', group: 'winter_sports', version: '3' },
  { id: 88, title: 'Skoki narciarskie', hkcal: 560, img: 'ski_jump', group: 'winter_sports', version: '3' },
  { id: 57, title: 'Siatkówka plażowa', hkcal: 640, img: 'beach_volleyball', group: 'beach_sports', version: '3' },
  { id: 58, title: 'Piłka ręczna plażowa', hkcal: 1000, img: 'beach_handball', group: 'beach_sports', version: '3' },
  { id: 59, title: 'Windsurfing', hkcal: 400, img: 'windsurfing', group: 'water_sports', version: '3' },
  { id: 60, title: 'Kitesurfing', hkcal: 880, img: 'kitesurfing', group: 'water_sports', version: '3' },
  { id: 61, title: 'Surfing', hkcal: 240, img: 'surfing', group: 'water_sports', version: '3' },
  { id: 62, title: 'Spacer po piasku', hkcal: 560, img: 'beach_walking', group: 'water_sports', version: '3' },
  { id: 63, title: 'Trucht po piasku', hkcal: 800, img: 'beach_running', group: 'water_sports', version: '3' },
  { id: 64, title: 'Kajakarstwo', hkcal: 400, img: 'kayaking', group: 'water_sports', version: '3' },
  { id: 65, title: 'Żeglarstwo', hkcal: 240, img: 'sailing', group: 'water_sports', version: '3' },
  { id: 66, title: 'Nurkowanie', hkcal: 560, img: 'scuba_diving', group: 'water_sports', version: '3' },
  { id: 67, title: 'Paddleboarding', hkcal: 480, img: 'paddleboarding', group: 'water_sports', version: '3' },
  { id: 68, title: 'Narciastwo wodne', hkcal: 480, img: 'water_skiing', group: 'water_sports', version: '3' },
  { id: 17, title: 'Pływanie', hkcal: 400, img: 'swimming', group: 'water_sports', version: '2' },
  { id: 21, title: 'Wiosłowanie', hkcal: 500, img: 'rowing', group: 'water_sports', version: '3' },
  { id: 89, title: 'Pływanie stylem zmiennym (50m w czasie krótszym niż 45 sekund)', hkcal: 784, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 90, title: 'Pływanie stylem zmiennym (50m w czasie krótszym niż 65 sekund)', hkcal: 464, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 91, title: 'Pływanie stylem grzbietowym (Wysoka intensywność)', hkcal: 760, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 92, title: 'Pływanie stylem grzbietowym (Niska intensywność)', hkcal: 384, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 93, title: 'Pływanie stylem klasycznym (Wysoka intensywność)', hkcal: 824, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 94, title: 'Pływanie stylem klasycznym (Niska intensywność)', hkcal: 424, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 95, title: 'Pływanie stylem motylkowym', hkcal: 1104, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 96, title: 'Pływanie kraulem (50m w czasie krótszym niż 45 sekund)', hkcal: 800, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 97, title: 'Pływanie kraulem (50m w czasie krótszym niż 65 sekund)', hkcal: 664, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 98, title: 'Pływanie rekreacyjne', hkcal: 480, img: 'swimming', group: 'water_sports', version: '3' },
  { id: 69, title: 'Aqua Aerobik', hkcal: 256, img: 'aqua_aerobic', group: 'aerobic', version: '3' },
  { id: 70, title: 'Step Aerobik', hkcal: 528, img: 'step_aerobic', group: 'aerobic', version: '3' },
  { id: 71, title: 'Tabata', hkcal: 640, img: 'tabata', group: 'aerobic', version: '3' },
  { id: 72, title: 'Gimnastyka', hkcal: 256, img: 'gymnastics', group: 'aerobic', version: '3' },
  { id: 1, title: 'Aerobik', hkcal: 550, img: 'aerobics', group: 'aerobic', version: '3' },
  { id: 5, title: 'Yoga', hkcal: 288, img: 'yoga', group: 'aerobic', version: '3' },
  { id: 13, title: 'Pilates', hkcal: 210, img: 'pilates', group: 'aerobic', version: '3' },
  { id: 23, title: 'Zumba', hkcal: 476, img: 'zumba', group: 'aerobic', version: '3' },
  { id: 99, title: 'Rowerek stacjonarny/Orbitrek (30-100W)', hkcal: 416, img: 'bike_stat_30', group: 'aerobic', version: '3' },
  { id: 100, title: 'Rowerek stacjonarny/Orbitrek (100-160W)', hkcal: 704, img: 'bike_stat_100', group: 'aerobic', version: '3' },
  { id: 101, title: 'Rowerek stacjonarny/Orbitrek (160+W)', hkcal: 960, img: 'bike_stat_160', group: 'aerobic', version: '3' },
  { id: 73, title: 'Nordic Walking', hkcal: 384, img: 'nordic_walking', group: 'onFoot', version: '3' },
  { id: 74, title: 'Spacer po górach', hkcal: 624, img: 'backpacking_hiking', group: 'onFoot', version: '3' },
  { id: 24, title: 'Spacer', hkcal: 200, img: 'walking', group: 'onFoot', version: '3' },
  { id: 25, title: 'Szybki marsz', hkcal: 300, img: 'briskWalking', group: 'onFoot', version: '3' },
  { id: 75, title: 'Crossfit', hkcal: 448, img: 'crossfit', group: 'strength', version: '3' },
  { id: 76, title: 'Ergometr wioślarski', hkcal: 480, img: 'rowing_ergometer', group: 'strength', version: '3' },
  { id: 77, title: 'Pole Dance II (wysoka intensywność)', hkcal: 424, img: 'poledance_vigorous', group: 'strength', version: '3' },
  { id: 78, title: 'Pole Dance I (niska intensywność)', hkcal: 352, img: 'poledance_light', group: 'strength', version: '3' },
  { id: 79, title: 'Kalistenika III (ćwiczenia intensywne)', hkcal: 640, img: 'calisthenics_vigorous', group: 'strength', version: '3' },
  { id: 80, title: 'Kalistenika II (średnio intensywnie)', hkcal: 304, img: 'calisthenics_moderate', group: 'strength', version: '3' },
  { id: 81, title: 'Kalistenika I (lekkie ćwiczenia)', hkcal: 224, img: 'calisthenics_light', group: 'strength', version: '3' },
  { id: 82, title: 'Ćwiczenia domowe z własną masą ciała', hkcal: 280, img: 'bodyweight_home', group: 'strength', version: '3' },
  { id: 22, title: 'Wspinaczka', hkcal: 560, img: 'climbing', group: 'strength', version: '3' },
  { id: 26, title: 'Siłownia I (lekkie ćwiczenia)', hkcal: 280, img: 'gym_1', group: 'strength', version: '3' },
  { id: 27, title: 'Siłownia II (średnio intensywnie)', hkcal: 560, img: 'gym_2', group: 'strength', version: '3' },
  { id: 28, title: 'Siłownia III (ćwiczenia intensywne)', hkcal: 680, img: 'gym_3', group: 'strength', version: '3' },
  { id: 2, title: 'Badminton', hkcal: 400, img: 'babington', group: 'sport_games', version: '3' },
  { id: 4, title: 'Golf', hkcal: 250, img: 'golf', group: 'sport_games', version: '3' },
  { id: 11, title: 'Kręgle', hkcal: 300, img: 'bowling', group: 'sport_games', version: '3' },
  { id: 12, title: 'Koszykówka', hkcal: 550, img: 'basketball', group: 'sport_games', version: '3' },
  { id: 14, title: 'Piłka nożna', hkcal: 630, img: 'football', group: 'sport_games', version: '3' },
  { id: 102, title: 'Piłka nożna (bramkarz)', hkcal: 281, img: 'soccer_goalkeeper', group: 'sport_games', version: '3' },
  { id: 15, title: 'Piłka ręczna', hkcal: 280, img: 'handball', group: 'sport_games', version: '3' },
  { id: 16, title: 'Ping-pong', hkcal: 280, img: 'pingpong', group: 'sport_games', version: '3' },
  { id: 18, title: 'Siatkówka', hkcal: 450, img: 'volleyball', group: 'sport_games', version: '3' },
  { id: 19, title: 'Squash', hkcal: 497, img: 'squash', group: 'sport_games', version: '3' },
  { id: 20, title: 'Tenis', hkcal: 450, img: 'tennis', group: 'sport_games', version: '3' },
  { id: 6, title: 'Jazda konna', hkcal: 650, img: 'horse', group: 'individual_sports', version: '3' },
  { id: 7, title: 'Jazda na deskorolce', hkcal: 371, img: 'skateboarding', group: 'individual_sports', version: '3' },
  { id: 8, title: 'Jazda na rolkach', hkcal: 400, img: 'skating', group: 'individual_sports', version: '3' },
  { id: 29, title: 'Trucht', hkcal: 560, img: 'jogging', group: 'runs', version: '3' },
  { id: 30, title: 'Trucht w miejscu', hkcal: 640, img: 'joggingInPlace', group: 'runs', version: '3' },
  { id: 31, title: 'Trucht na mini trampolinie', hkcal: 360, img: 'joggingOnMiniTramp', group: 'runs', version: '3' },
  { id: 32, title: 'Bieg w tempie I 6,4 km/h \n(9:22 min/km)', hkcal: 480, img: 'running_6_4_kmph', group: 'runs', version: '3' },
  { id: 33, title: 'Bieg w tempie II 8,0 km/h \n(7:29 min/km)', hkcal: 664, img: 'running_8_0_kmph', group: 'runs', version: '3' },
  { id: 34, title: 'Bieg w tempie III 8,4 km/h \n(7:08 min/km)', hkcal: 720, img: 'running_8_4_kmph', group: 'runs', version: '3' },
  { id: 35, title: 'Bieg w tempie IV 9,7 km/h \n(6:11 min/km)', hkcal: 784, img: 'running_9_7_kmph', group: 'runs', version: '3' },
  { id: 36, title: 'Bieg w tempie V 10,8 km/h \n(5:33 min/km)', hkcal: 840, img: 'running_10_8_kmph', group: 'runs', version: '3' },
  { id: 37, title: 'Bieg przełajowy', hkcal: 720, img: 'runningCrossCountry', group: 'runs', version: '3' },
  { id: 38, title: 'Bieg po schodach', hkcal: 1200, img: 'runningStairsUp', group: 'runs', version: '3' },
  { id: 39, title: 'Bieg z wózkiem (dziecięcym, inwalidzkim)', hkcal: 640, img: 'runningPushingWheelchairOrBabyCarrier', group: 'runs', version: '3' },
];

/**
 * Binds the items to the figures they depend on. `weight` is the body weight for which each
 * `hkcal` holds, so changing it alone would shift every calculated result; the text in `info`
 * repeats the 80 and has to follow. `version` decides which items are offered: raised to '4' while
 * the items still say '3', it would leave none. `lastId` is the highest id in use. It can't be
 * replaced by the length of the list, which is 101 because 52 is skipped; an item numbered by the
 * length plus one would collide with 102.
 */
export const activitiesCatalogue = {
  groups,
  items,
  /** Kilograms. */
  weight: 80,
  info: 'results for person weights 80 kg',
  lastId: 102,
  version: '3',
};

/**
 * The divisor that turns a person's weight into a share of the catalogue's. Somebody of 60 kg
 * counts as 60 / 80 = 0.75, so 200 kcal an hour become 150, and 45 minutes of that make 112.5,
 * rounded to 113. With 65 kg, 550 kcal an hour and 30 minutes it is 0.8125 * 550 * 0.5 = 223.4, so
 * 223. The result grows evenly with weight and time, and a weight of 0 gives 0. The base itself
 * must not be 0, or the division would yield Infinity or NaN.
 */
export const getBaseWeight = (): number => activitiesCatalogue.weight;

/** Whole kilocalories, halves up. */
export const calculateBurnedKcal = (weight: number, hkcal: number, minutes: number): number =>
  Math.round((weight / getBaseWeight()) * hkcal * (minutes / 60));
