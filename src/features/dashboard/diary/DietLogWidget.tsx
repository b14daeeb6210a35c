/*
 * Shows the calories and nutrients eaten on the given day, and a foldable list of meals whose rows
 * open the form for adding to that meal. The widget waits for the remembered folding and for the
 * diary; then the summary toggles `expanded`, which drives the list, the chevron and the rows'
 * pop-in. Summary and meals both read `getStatsByDate` for the same date, so the total and the
 * rows come from the same figures. The target is loaded separately, and its absence doesn't hold
 * up the rest.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getMacroFromDate, getStatsByDate } from '@/features/dietLog/selectors';
import { mealsSchema } from '@/features/dietLog/tables';
import { NutritionsColors } from '@/features/products/tables';
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import { useLoadedTargets } from '@/features/dietLog/useLoadedTargets';
import { WidgetLink } from '../WidgetLink';
import { useExpanded } from './useExpanded';

/**
 * Taken from the schema once; its order is the order of the rows, and its length also sets the
 * reserved height and the last row's corners.
 */
const slots = mealsSchema.map(({ lp, name }) => ({ lp, name }));
/**
 * The frame has at least this height from the start, so what stands below doesn't jump when the
 * summary appears.
 */
const SUMMARY_HEIGHT = 150;
const MEAL_HEIGHT = 52;

/** What was eaten on a day against what should be, and the way to each meal's entries. */
export function DietLogWidget({ date }: { date: string }) {
  const styles = useStyles();
  // Its `isKnown` decides below whether the meals are shown, so that they don't list zeros for a
  // diary that hasn't been read.
  const diary = useLoadedDiary();
  const { expanded, toggle } = useExpanded();
  // How it was folded is read before anything is drawn, so nothing folds by itself.
  const isReady = expanded !== undefined;
  // Mostly below the first sight, so the summary doesn't wait for them.
  const hasMeals = useDeferredValue(true, false);

  return (
    <View style={styles.widget}>
      <View style={styles.frame}>
        {isReady && (
          <Loaded of={diary} small>
            <Summary date={date} expanded={expanded} toggle={toggle} />
          </Loaded>
        )}
      </View>
      {isReady && diary.isKnown && (
        <Collapsible isOpen={expanded}>
          <View style={styles.meals}>{hasMeals && <Meals date={date} expanded={expanded} />}</View>
        </Collapsible>
      )}
      <WidgetLink
        label="Otwórz dziennik dietetyczny"
        image="navDietLog"
        handlePress={() => navigate('Diet', { screen: 'DietLog', initial: false })}
      />
    </View>
  );
}

type SummaryProps = { date: string; expanded: boolean; toggle: () => void };

/**
 * The whole card is one button that folds and unfolds the list. Its spoken label therefore carries
 * both the total and what a press will do.
 */
function Summary({ date, expanded, toggle }: SummaryProps) {
  const styles = useStyles();
  const theme = useTheme();
  // `grams` is everything but the total; the footer picks the three nutrients out of it by the
  // keys in `macros`.
  const { total, ...grams } = useAppSelector((state) => getStatsByDate(state, date));
  return (
    <PressableOpacity
      accessibilityLabel={`Spożyte kalorie: ${total} kcal. ${expanded ? 'Zwiń' : 'Uzupełnij'}`}
      accessibilityState={{ expanded }}
      pressedOpacity={0.7}
      onPress={toggle}
      style={styles.summary}
    >
      <View style={styles.top}>
        <View>
          <TextSemiBold style={styles.title}>Spożyte kalorie</TextSemiBold>
          <View style={styles.total}>
            <TintedImage image="icns_kcal" size={28} color={theme.colorPrimary} />
            <TextBlack style={styles.totalValue}>
              {total} <Text style={styles.totalUnit}>kcal</Text>
            </TextBlack>
          </View>
        </View>
        <RecommendedKcal date={date} total={total} />
      </View>
      <View style={styles.footer}>
        <View style={styles.macros}>
          {macros.map(({ key, letter }) => (
            <TextSemiBold key={key} style={{ fontSize: 15, color: NutritionsColors[key] }}>
              <TextBlack>{letter}</TextBlack>
              {`${grams[key]} g`}
            </TextSemiBold>
          ))}
        </View>
        <ToggleLabel expanded={expanded} />
      </View>
    </PressableOpacity>
  );
}

/**
 * `as const` keeps the keys literal, which lets TypeScript check them as keys of both the
 * statistics and the colours.
 */
const macros = [
  { key: 'proteins', letter: 'B. ' },
  { key: 'fats', letter: 'T. ' },
  { key: 'carbohydrates', letter: 'W. ' },
] as const;

/**
 * The track, the fill and the calculation of the shift share this width; the shift is right only
 * while they agree.
 */
const BAR_WIDTH = 80;

/** Nothing stands here on a day that has no target. */
function RecommendedKcal({ date, total }: { date: string; total: number }) {
  const styles = useStyles();
  const theme = useTheme();
  useLoadedTargets();
  const { energy } = useAppSelector((state) => getMacroFromDate(state, date));
  // The fill is as wide as the track and is slid out to the left. With 500 of 2000 kcal it stands
  // at -(80 - 20) = -60, so 20 of 80 points show. Beyond the target it stops at 0, a full bar.
  const left = energy ? -Math.max(0, BAR_WIDTH - (BAR_WIDTH * total) / energy) : 0;
  // Starts at the present position, so the bar moves only when the total, the target or the day
  // changes.
  const [shift] = useState(() => new Animated.Value(left));
  useEffect(() => {
    Animated.timing(shift, { toValue: left, duration: 300, ...animationDriver }).start();
  }, [shift, left]);
  // Comes after the hooks, which React needs in the same order on each render, and before the
  // division by `energy`, which must not be zero.
  if (!energy) return null;

  // Unlike the bar, the percentage isn't capped: 2500 of 2000 kcal reads 125%. `Number` removes
  // the zeros that `toFixed` leaves, so "25.00" becomes 25.
  return (
    <View style={styles.target}>
      <TextSemiBold style={styles.targetTitle}>Zalecane do spożycia</TextSemiBold>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, { transform: [{ translateX: shift }] }]} />
      </View>
      <View style={styles.targetRow}>
        <TintedImage image="icns_kcal" size={18} color={theme.colorPrimary} />
        <TextSemiBold style={styles.targetValue}>{energy} kcal</TextSemiBold>
      </View>
      <Text style={styles.share}>{Number(((total / energy) * 100).toFixed(2))}%</Text>
    </View>
  );
}

function ToggleLabel({ expanded }: { expanded: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const [turn] = useState(() => new Animated.Value(expanded ? 1 : 0));
  const [beats, setBeats] = useState({ expanded, count: 0 });
  // Counts a beat when `expanded` differs from the last one seen. The first render counts none, as
  // the state starts with the same value, and storing the new one keeps this from repeating.
  if (beats.expanded !== expanded) setBeats({ expanded, count: beats.count + 1 });
  useEffect(() => {
    const toValue = expanded ? 1 : 0;
    Animated.timing(turn, { toValue, duration: 250, ...animationDriver }).start();
  }, [turn, expanded]);
  // The chevron points down while the list is folded and half a turn further, up, while it is
  // open.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View style={styles.toggle}>
      <Pulse beats={beats.count} growMs={150}>
        <TextSemiBold style={styles.toggleLabel}>{expanded ? 'Zwiń' : 'Uzupełnij'}</TextSemiBold>
      </Pulse>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon name="chevron-down" size={20} color={theme.colorPrimary} />
      </Animated.View>
    </View>
  );
}

/**
 * Goes by the slots and not by what was eaten, so a meal without entries still has a row, with 0
 * kcal, and can be added to. `lp` links a slot to its figures and to the form.
 */
function Meals({ date, expanded }: { date: string; expanded: boolean }) {
  const { meals, fromDiet } = useAppSelector((state) => getStatsByDate(state, date));
  return slots.map(({ lp, name }, index) => (
    <Meal
      key={lp}
      index={index}
      name={name}
      calories={meals[lp] ?? 0}
      fromDiet={fromDiet[lp] ?? false}
      expanded={expanded}
      handleAdd={() => navigate('DietLogAdd', { lp, title: name, date })}
    />
  ));
}

type MealProps = {
  index: number;
  name: string;
  calories: number;
  fromDiet: boolean;
  expanded: boolean;
  handleAdd: () => void;
};

/**
 * The row is one button, so its label gathers the name, the energy and whether it comes from the
 * plan; the tick and the plus are just drawn.
 */
function Meal({ index, name, calories, fromDiet, expanded, handleAdd }: MealProps) {
  const styles = useStyles();
  const theme = useTheme();
  const scale = usePopIn(index, expanded);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <PressableOpacity
        accessibilityLabel={`${name}, ${calories} kcal${fromDiet ? ' z planu' : ''}, dodaj`}
        onPress={handleAdd}
        style={[
          styles.meal,
          index === 0 && styles.firstMeal,
          index === slots.length - 1 && styles.lastMeal,
        ]}
      >
        <Text style={styles.mealName}>{name}</Text>
        {fromDiet && <Icon name="checkmark-circle" size={24} color="#67cc0d" />}
        <TextSemiBold style={[styles.mealEnergy, calories === 0 && styles.nothing]}>
          {calories} kcal
        </TextSemiBold>
        <View style={styles.plus}>
          <Icon name="add" size={20} color={theme.colorPrimary} />
        </View>
      </PressableOpacity>
    </Animated.View>
  );
}

/** When the list unfolds its rows pop in one after another. */
function usePopIn(index: number, expanded: boolean) {
  // Full size from the start: a list that is already open when it mounts stands still.
  const [scale] = useState(() => new Animated.Value(1));
  // Once true it stays true. A list mounted open must be folded once before its rows pop in, while
  // one mounted folded does so at its first unfolding.
  const [wasFolded, setWasFolded] = useState(!expanded);
  if (!expanded && !wasFolded) setWasFolded(true);
  useEffect(() => {
    if (!expanded || !wasFolded) return;
    // Set just before the spring, so a folded row keeps its full size until the list opens again.
    scale.setValue(0.9);
    // Each row waits 50 ms longer than the one above: the first starts after 50 ms, the sixth
    // after 300 ms.
    const pop = Animated.spring(scale, {
      toValue: 1,
      delay: 50 + 50 * index,
      friction: 5,
      ...animationDriver,
    });
    pop.start();
    // Folding the list again or unmounting it cancels a spring that is still waiting or moving.
    return () => pop.stop();
  }, [scale, index, expanded, wasFolded]);
  return scale;
}

/**
 * Rows overlap by a hairline so that neighbouring borders look like one line. `meals` reserves
 * about the height of all rows, some 320 points for six, so the list has its size before the
 * deferred rows are drawn. `fill` must keep the track's width, and the track's `overflow:
 * 'hidden'` cuts off the part that is slid out.
 */
const useStyles = makeStyles((theme) => ({
  widget: { width: '100%' },
  frame: { ...raisedCard(theme), minHeight: SUMMARY_HEIGHT },
  summary: { flexGrow: 1, justifyContent: 'space-between', gap: 10, padding: 16 },
  // With large letters the second half takes a line of its own.
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 82,
  },
  title: { fontSize: 16, color: theme.colorPrimary },
  total: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
  totalValue: { fontSize: 32, color: theme.colorPrimary },
  totalUnit: { fontSize: 16, fontWeight: '400', color: theme.colorPrimary },
  target: { alignItems: 'flex-end', gap: 4, marginLeft: 'auto' },
  targetTitle: { fontSize: 12, color: theme.colorPrimary },
  targetRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  targetValue: { fontSize: 15, color: theme.colorPrimary },
  track: {
    width: BAR_WIDTH,
    height: 4,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: theme.mode === 'light' ? '#e9eff4' : theme.borderColorLight,
  },
  fill: { width: BAR_WIDTH, height: 4, backgroundColor: '#2d8dfd' },
  share: { fontSize: 13, color: theme.colorSecondary },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  macros: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto' },
  toggleLabel: { fontSize: 14, color: theme.colorPrimary },
  meals: { minHeight: 8 + slots.length * (MEAL_HEIGHT - StyleSheet.hairlineWidth) },
  meal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: MEAL_HEIGHT,
    marginTop: -StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  firstMeal: { marginTop: 8, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  lastMeal: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  mealName: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  mealEnergy: { fontSize: 15, color: theme.colorPrimary },
  nothing: { color: theme.mode === 'light' ? '#c7c7d1' : theme.inputPlaceholder },
  plus: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 16,
  },
}));
