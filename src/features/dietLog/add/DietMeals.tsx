import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlanDietService } from '@/features/account/selectors';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { PlanStatusModal } from '@/features/diet/planStatus/PlanStatusModal';
import type { PlanMeal } from '@/features/diet/records';
import { getDayDietPlanMeals } from '@/features/diet/selectors';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import { AddCircle } from '../parts/AddCircle';
import { useAdding } from '../parts/useAdding';
import { planMealRequest } from '../planMealRequest';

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
  const dispatch = useAppDispatch();
  const { available } = useAppSelector(getPlanDietService);
  const isLoading = isOnItsWay(useLoadedDietPlan().status);
  const isKnown = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  const meals = useAppSelector((state) => getDayDietPlanMeals(state, date));
  const running = useRef(false);
  const addOne = async (add: () => Promise<void>) => {
    if (running.current && oneAtATime) return;
    running.current = true;
    await add();
    running.current = false;
  };

  if (!available) return <NoDietPlaceholder />;
  if (meals.length === 0) {
    if (isLoading) return <Loading />;
    if (isKnown) return <NoMeals />;
    return <LoadingError handleAction={() => dispatch(getDietPlan()).catch(manageErrors)} />;
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {meals.map((meal, index) => (
        <Meal
          key={meal.id}
          data={meal}
          last={index === meals.length - 1}
          date={date}
          lp={lp}
          onSuccess={onSuccess}
          addOne={addOne}
        />
      ))}
    </ScrollView>
  );
}

type MealProps = Omit<Props, 'oneAtATime'> & {
  data: PlanMeal;
  last: boolean;
  addOne: (add: () => Promise<void>) => unknown;
};

function Meal({ data, last, date, lp, onSuccess, addOne }: MealProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { add, adding, added } = useAdding(onSuccess);
  const { id, hours, label, title, img, nutritions } = data;
  const time = `${hours} ${label}`;
  const energy = nutritions?.energy ?? 0;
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
      <AddCircle
        name={title}
        onPress={() => addOne(() => add(planMealRequest(data, date, lp)))}
        adding={adding}
        added={added}
      />
    </View>
  );
}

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
  const styles = useStyles();
  return (
    <View style={styles.noDiet}>
      <TextBlack style={styles.slogan}>{'Tu pojawią się posiłki \nz Twojej diety!'}</TextBlack>
      <Picture placeholder="promo_diet_btn_1" style={styles.promo} />
      <PlanStatusModal />
    </View>
  );
}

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
