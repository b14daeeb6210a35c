/*
 * Builds an SVG drawing for each activity by joining string fragments: emoji placed through a few
 * fixed-position helpers, hand-drawn pieces from the props module, and a coloured label for speed
 * or level. SVG paints later elements over earlier ones, so the order of the operands decides what
 * stands in front: `props.sand + running` puts the runner on the sand, while `emoji(...) +
 * props.waves` sinks the figure into the water. All strings are made once, when the module loads,
 * and the map at the end turns them into the exported group.
 */
import { emoji } from '../emoji';
import type { PictureGroup } from '../picture';
import { colors, rect, text } from '../shapes';
import * as props from './activityProps';

/** The sport itself, drawn large. */
const main = (name: string, flip = false) => emoji(name, 46, 50, 84, { flip });
/** What tells this sport from its neighbours, drawn small in the lower right corner. */
const beside = (name: string, size = 40) => emoji(name, 78, 76, size);
/** The same in the upper right corner, for sun, kites and flags. */
const above = (name: string, size = 36) => emoji(name, 80, 20, size);

/** From easy to hard; speeds and levels of one sport share a motif and differ by this mark. */
const effortColors = [
  '#2fae6b',
  '#3fa7d6',
  '#2f6fd0',
  '#7a55d6',
  '#e08a00',
  '#ef6a3a',
  '#e0344a',
] as const;
/**
 * Covers exactly the seven indexes of `effortColors`, so the lookup in `mark` cannot miss. A
 * colour added to or removed from the array needs the same change here.
 */
type Effort = 0 | 1 | 2 | 3 | 4 | 5 | 6;

/**
 * Draws a pill whose right edge stays at x = 98 while its left edge moves with the length of the
 * label. '10' gives a width of 18 + 2 * 11.5 = 41, so the pill runs from 57 to 98 with its text at
 * 77.5; '22,5' gives 64 and starts at 34. The white pill is 2 units larger on each side than the
 * coloured one, which leaves an outline against the drawing beneath, so `mark` belongs last in the
 * sum. Seven characters would already pass the left edge of the square. It fills the same corner
 * as `beside`, and no entry uses both.
 */
function mark(label: string, effort: Effort) {
  const width = 18 + label.length * 11.5;
  return (
    rect(98 - width, 70, width, 28, 14, '#fff') +
    rect(100 - width, 72, width - 4, 24, 12, effortColors[effort]) +
    text(label, 98 - width / 2, 91.5, 22, { color: '#fff' })
  );
}

/**
 * Shared by `bike10`, `bike20` and the `bicycling_` entries that carry a speed, so a change here
 * alters them all and only their marks tell them apart.
 */
const cycling = main('person-biking');
/**
 * Sits at the fixed place and size of `main`. Entries where the runner must stand higher or
 * smaller, as on the trampoline or the stairs, call `emoji` directly with their own numbers and do
 * not follow a change made here.
 */
const running = main('person-running-facing-right');
/**
 * Its three levels take efforts 0, 4 and 6, not 0, 1 and 2, which sets their colours well apart.
 * The effort is chosen by hand for each entry and not derived from the label: 'II' is 4 here but 5
 * for `poledance_vigorous`.
 */
const gym = main('person-lifting-weights');
/**
 * Used by the `iceskating_` entries only; the activity with the key `skating` draws a roller skate
 * instead.
 */
const skating = main('ice-skate');

/** One drawing on a square of 100 x 100 for each activity, in the order of the registry. */
const activities: Record<string, string> = {
  aerobics: main('woman-cartwheeling') + emoji('sparkles', 20, 20, 32),
  babington: main('badminton'),
  box: main('boxing-glove'),
  golf: main('person-golfing') + beside('flag-in-hole'),
  yoga: main('woman-in-lotus-position'),
  horse: main('horse-racing'),
  skateboarding: main('skateboard'),
  skating: main('roller-skate'),
  bowling: main('bowling'),
  bike10: cycling + mark('10', 0),
  bike20: cycling + mark('20', 3),
  basketball: main('person-bouncing-ball') + beside('basketball', 36),
  pilates: props.mat + main('person-in-lotus-position') + above('lotus'),
  pingpong: main('ping-pong'),
  swimming: main('person-swimming'),
  squash: props.squash,
  football: main('soccer-ball'),
  handball: main('person-playing-handball'),
  volleyball: main('volleyball'),
  tennis: main('tennis'),
  rowing: main('person-rowing-boat'),
  climbing: main('person-climbing'),
  zumba: main('woman-dancing') + above('maracas'),
  trainingPlan: main('clipboard') + beside('person-lifting-weights', 54),
  walking: main('person-walking-facing-right'),
  briskWalking: main('woman-walking-facing-right') + props.speedLines,
  gym_1: gym + mark('I', 0),
  gym_2: gym + mark('II', 4),
  gym_3: gym + mark('III', 6),
  jogging: running + beside('leaf-fluttering-in-wind', 34),
  joggingInPlace: running + props.spot,
  joggingOnMiniTramp: props.trampoline + emoji('person-running-facing-right', 50, 38, 72),
  running_6_4_kmph: running + mark('6,4', 0),
  running_8_0_kmph: running + mark('8,0', 1),
  running_8_4_kmph: running + mark('8,4', 3),
  running_9_7_kmph: running + mark('9,7', 4),
  running_10_8_kmph: running + mark('10,8', 6),
  runningCrossCountry: emoji('evergreen-tree', 80, 46, 62) + running,
  runningStairsUp: props.stairs + emoji('person-running-facing-right', 42, 36, 68),
  runningPushingWheelchairOrBabyCarrier:
    props.stroller + emoji('woman-running-facing-right', 32, 46, 72),
  own: main('running-shoe') + above('star'),
  nordic_walking: props.poles + main('man-walking-facing-right'),
  aqua_aerobic: emoji('person-raising-hand', 50, 40, 76) + props.waves,
  backpacking_hiking: emoji('snow-capped-mountain', 62, 34, 68) + emoji('hiking-boot', 38, 68, 60),
  beach_handball: main('person-playing-handball') + above('beach-with-umbrella', 42),
  beach_running: props.sand + running + above('sun'),
  beach_volleyball: main('volleyball') + beside('beach-with-umbrella', 50),
  beach_walking: props.sand + main('woman-walking-facing-right') + above('sun'),
  bicycling_8_5_kmph: cycling + mark('8,5', 0),
  bicycling_15_0_kmph: cycling + mark('15', 1),
  bicycling_20_kmph: cycling + mark('20', 2),
  bicycling_22_5_kmph: cycling + mark('22,5', 3),
  bicycling_25_7_kmph: cycling + mark('25,7', 4),
  bicycling_30_5_kmph: cycling + mark('30,5', 5),
  bicycling_30_6_kmph: cycling + mark('30+', 6),
  bicycling_pleasure: main('bicycle') + above('sun-behind-small-cloud'),
  bodyweight_home: emoji('house', 58, 40, 76) + emoji('flexed-biceps', 34, 70, 54),
  calisthenics_light: props.pullUp(colors.mint) + mark('I', 0),
  calisthenics_moderate: props.pullUp(colors.violet) + mark('II', 4),
  calisthenics_vigorous: props.pullUp(colors.coral) + mark('III', 6),
  crossfit: props.kettlebell + above('fire', 44),
  gymnastics: main('person-cartwheeling'),
  hockey_speedskating: main('ice-hockey') + beside('ice-skate', 48),
  ice_dancing: main('woman-dancing') + beside('ice-skate', 46),
  iceskating_general: skating,
  iceskating_less9kmph: skating + mark('<14', 0),
  iceskating_more9mph: skating + mark('>14', 5),
  kayaking: main('canoe') + props.wave,
  kitesurfing: main('person-surfing') + above('kite', 44),
  martial_arts: main('martial-arts-uniform'),
  mountain_bicycling: emoji('mountain', 66, 32, 66) + emoji('person-biking', 42, 60, 70),
  mountain_race: main('person-mountain-biking') + above('chequered-flag'),
  paddleboarding: props.paddle + emoji('person-standing', 48, 42, 74) + props.board,
  poledance_light: props.pole + main('woman-dancing') + mark('I', 0),
  poledance_vigorous: props.pole + main('woman-dancing') + mark('II', 5),
  rowing_ergometer: props.ergometer,
  sailing: main('sailboat'),
  scuba_diving: main('diving-mask') + beside('tropical-fish'),
  step_aerobic: props.step + emoji('woman-running-facing-right', 46, 40, 72),
  surfing: main('person-surfing'),
  tabata: main('stopwatch') + beside('person-lifting-weights', 54),
  water_skiing: emoji('speedboat', 66, 30, 56) + emoji('skis', 38, 64, 62),
  windsurfing: props.sail + emoji('person-surfing', 42, 56, 74),
  soccer_goalkeeper: main('goal-net') + beside('gloves', 50),
  snowboard: main('snowboarder'),
  skiing_slalom: main('skier') + above('triangular-flag'),
  skiing_offroad: emoji('evergreen-tree', 78, 40, 58) + main('skier'),
  skiing_downhill: emoji('snow-capped-mountain', 66, 32, 66) + emoji('skier', 42, 60, 72),
  skiing_cross: main('skis') + above('snowflake'),
  ski_jump: props.ramp + emoji('skier', 58, 34, 64, { rotate: -24 }),
  bike_stat_30: props.stationaryBike(colors.mint) + mark('30W', 0),
  bike_stat_100: props.stationaryBike(colors.sun) + mark('100W', 4),
  bike_stat_160: props.stationaryBike(colors.coral) + mark('160W', 6),
};

/**
 * Turns each entry of the map into a picture, so `yoga` gets the key `activities_yoga`; renaming
 * an entry therefore renames its picture. `Object.entries` keeps the written order for names like
 * these, but a key that is a plain whole number would jump to the front and break the order of the
 * registry. Each drawing gets the same view, so its fragments must all be placed on the 100 x 100
 * square.
 */
export const activityPictures: PictureGroup = {
  folder: 'activities',
  pictures: Object.entries(activities).map(([name, svg]) => ({
    key: `activities_${name}`,
    view: [100, 100],
    pixels: 240,
    svg,
  })),
};
