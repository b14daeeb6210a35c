/*
 * Lists the plan's meals for one date and lets each be logged into the slot lp. The account
 * decides first: without an available diet service the placeholder appears, whatever the store
 * holds. Otherwise meals found in the store are shown directly, and only an empty day asks the
 * state of the plan's loading what to display. A row has two targets, its body for the meal's
 * details and the add button for logging.
 */
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlanDietService } from '@/features/account/selectors';
import { PlanStatusModal } from '@/features/diet/planStatus/PlanStatusModal';
import type { PlanMeal } from '@/features/diet/records';
import { getDayDietPlanMeals } from '@/features/diet/selectors';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import { AddEntry } from '../parts/AddCircle';
import { planMealRequest } from '../planMealRequest';
import { Loaded } from '@/components/Loaded';
import { OnePressAtATime } from '@/components/OnePressAtATime';

type Props = {
  date: string;
  lp: number;
  /** A meal was logged. */
  onSuccess: () => void;
  /** While one is being logged, the others wait. */
  oneAtATime?: boolean;
};

/** The day's meals of the diet plan, each to be logged with one press. */
export function DietMeals({ date, lp, onSuccess, oneAtATime = false }: Props) {
  const styles = useStyles();
  const { available } = useAppSelector(getPlanDietService);
  // Called ahead of the early returns below, as React needs the same hooks in the same order on
  // each render.
  const plan = useLoadedDietPlan();
  const meals = useAppSelector((state) => getDayDietPlanMeals(state, date));

  if (!available) return <NoDietPlaceholder />;
  // An empty selection can also mean that the plan is not loaded yet, so the message sits inside
  // Loaded, which tells the cases apart. With meals at hand the list stays visible while the plan
  // is read again.
  if (meals.length === 0) {
    return (
      <Loaded of={plan}>
        <NoMeals />
      </Loaded>
    );
  }
  // The index serves only to find the last row, which goes without a line beneath it; the key is
  // the meal's own id.
  const rows = meals.map((meal, index) => (
    <Meal
      key={meal.id}
      data={meal}
      last={index === meals.length - 1}
      date={date}
      lp={lp}
      onSuccess={onSuccess}
    />
  ));
  // The wrapper goes around all rows together, since the presses to hold back are those of the
  // other meals.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {oneAtATime ? <OnePressAtATime>{rows}</OnePressAtATime> : rows}
    </ScrollView>
  );
}

/**
 * Locking concerns the list as a whole, so a row is not told about it.
 */
type MealProps = Omit<Props, 'oneAtATime'> & { data: PlanMeal; last: boolean };

function Meal({ data, last, date, lp, onSuccess }: MealProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, hours, label, title, img, nutritions } = data;
  // Gives '13:00 Obiad', for example, which is shown in the row, read out by screen readers and
  // passed on as the title of the meal's screen.
  const time = `${hours} ${label}`;
  // Meals without nutrition data show 0 kcal instead of breaking the row.
  const energy = nutritions?.energy ?? 0;
  // The add button stands beside the pressable body, not inside it, so that logging a meal does
  // not open it as well. The body's label joins time, title and energy into one phrase for screen
  // readers.
  return (
    <View style={[styles.row, !last && styles.ruled]}>
      <PressableOpacity
        accessibilityLabel={`${time}, ${title}, ${energy} kcal`}
        onPress={() => navigate('DietPlanMeal', { id, title: time, goBack: true })}
        style={styles.body}
      >
        <View style={styles.texts}>
          <TextSemiBold style={styles.time}>{time}</TextSemiBold>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <View style={styles.energyRow}>
            <Icon name="flame" size={16} color={theme.colorPrimary} />
            <TextSemiBold style={styles.time}>{energy} kcal</TextSemiBold>
          </View>
        </View>
        <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
      </PressableOpacity>
      <AddEntry name={title} request={planMealRequest(data, date, lp)} onSuccess={onSuccess} />
    </View>
  );
}

/**
 * Rendered only through Loaded, so it can state plainly that the day has no meals.
 */
function NoMeals() {
  const styles = useStyles();
  return (
    <View style={styles.noMeals}>
      <TextSemiBold style={styles.noMealsTitle}>Brak posiłków w tym dniu!</TextSemiBold>
      <Text style={styles.title}>Jeśli to błąd, prosimy o kontakt</Text>
    </View>
  );
}

/** Without a running diet there is nothing to log; the modal offers the way to one. */
function NoDietPlaceholder() {
  // The slogan is positioned over the picture, which is pushed to the bottom edge; the modal is
  // mounted along with them.
  const styles = useStyles();
  return (
    <View style={styles.noDiet}>
      <TextBlack style={styles.slogan}>{'Tu pojawią się posiłki \nz Twojej diety!'}</TextBlack>
      <Picture placeholder="promo_diet_btn_1" style={styles.promo} />
      <PlanStatusModal />
    </View>
  );
}

/**
 * Some styles serve twice: time also sets the energy text, and title the line under the empty
 * day's heading, so a change reaches both. A picture 105 wide with a ratio of 1.5 comes out 70
 * high.
 */
const useStyles = makeStyles((theme) => ({
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  time: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  title: { fontSize: 15, lineHeight: 20, color: theme.inputPlaceholder },
  energyRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 105, aspectRatio: 1.5, borderRadius: 10 },
  noMeals: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  noMealsTitle: { fontSize: 22, textAlign: 'center', color: theme.colorPrimary },
  noDiet: { flex: 1, overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: '#000' },
  slogan: {
    position: 'absolute',
    zIndex: 1,
    top: 24,
    left: 0,
    right: 0,
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
    color: '#fff',
  },
  promo: { width: '100%', aspectRatio: 1 },
}));
