/*
 * Shows a foldable section with the plan meals that a product was gathered for, and the swap below
 * them. The product's links are matched against the meals in the store by `getBySource`, which
 * also marks those that have changed since the list was made. A single marked meal is enough to
 * turn the swap off. `WithDietPlan` stands around all this and holds it back until the plan is
 * loaded, and because the meals are read through selectors, a plan loaded anew is matched again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon, type IconName } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isOnItsWay } from '@/core/loading/useLoaded';
import type { RecordId } from '@/core/RecordId';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { dietPlanMeals, dietPlanPartnerMeals } from '@/features/diet/selectors';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import { capitalised } from '../list/capitalised';
import type { ShoppingListsAnswer, ShoppingProduct } from '../records';
import { ReplaceWithButton } from './ReplaceWithButton';
import { getBySource, type SourceMeal } from './sourceMeals';

type Props = {
  product: ShoppingProduct;
  listId: RecordId;
  partnership: boolean;
  replaceSuccess: (answer: ShoppingListsAnswer, ingredientId: RecordId) => void;
};

/** The meals that a product is for, as they stand in the plan now, and the way to swap it there. */
export function SourceInfo({ product, listId, partnership, replaceSuccess }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const { in_meals, ingredient_id } = product;
  // Counted from the links and not from the matched meals, so the header has its number before the
  // plan is there. With three links of which the plan still has two, the title says 3 above two
  // rows.
  const myCount = Object.keys(in_meals?.my ?? {}).length;
  const partnerCount = Object.keys(in_meals?.partner ?? {}).length;

  // The links give the grams and `my_defaults` the recipe of that time. A meal is marked when the
  // ingredient is no longer in it, or when its recipe differs, such as 7 then and 8 now. A recipe
  // id missing on both sides counts as equal.
  const fromMyMeals = getBySource(
    useAppSelector(dietPlanMeals),
    in_meals?.my,
    ingredient_id,
    in_meals?.my_defaults,
  );
  // The same match with the partner's links and defaults. It runs for lists without a partner too,
  // where missing links simply give no meals.
  const fromPartnerMeals = getBySource(
    useAppSelector(dietPlanPartnerMeals),
    in_meals?.partner,
    ingredient_id,
    in_meals?.partner_defaults,
  );
  // Also true when no meals were matched, as `some` finds nothing in an empty array. Before the
  // plan has loaded this doesn't show, because the swap isn't drawn until then.
  const isCorrect = ![...fromMyMeals, ...fromPartnerMeals].some(({ incorrect }) => incorrect);

  return (
    <View style={styles.section}>
      <PressableOpacity
        aria-expanded={isExpanded}
        accessibilityLabel={`Występuje w posiłkach (${myCount + partnerCount})`}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.header}
      >
        <TextSemiBold style={styles.title}>
          {`Występuje w posiłkach (${myCount + partnerCount})`}
        </TextSemiBold>
        <Text style={styles.toggle}>{isExpanded ? 'ukryj' : 'pokaż'}</Text>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={18}
          color={theme.colorSecondary}
        />
      </PressableOpacity>
      <Collapsible isOpen={isExpanded}>
        <WithDietPlan>
          <MealsList title={`W Twojej diecie (${myCount})`} meals={fromMyMeals} />
          <MealsList title={`W diecie partnera (${partnerCount})`} meals={fromPartnerMeals} />
          <ReplaceWithButton
            isCorrect={isCorrect}
            product={product}
            listId={listId}
            partnership={partnership}
            replaceSuccess={replaceSuccess}
          />
        </WithDietPlan>
      </Collapsible>
    </View>
  );
}

/** Shows what rests on the diet plan once that is there, and lets it be loaded anew. */
function WithDietPlan({ children }: { children: React.ReactNode }) {
  const styles = useStyles();
  // `checkAuthError` is handed over as the handler of failures; other errors show up as the status
  // below.
  const plan = useLoadedDietPlan(checkAuthError);
  // Shared by the error state and the loaded state, which differ just in its label: both load the
  // plan again. The promise is dropped on purpose with `void`, since the outcome is read from
  // `plan.status`.
  const button = (label: string, icon: IconName) => (
    <TextButton
      label={label}
      icon={icon}
      iconSize={20}
      isThin
      fontSize={15}
      onPress={() => void plan.reload()}
      style={styles.reload}
    />
  );
  // The children are not rendered at all in this state, so what they hold, such as the open card
  // of `ReplaceWithButton`, is lost when a loading starts that ends up here.
  if (isOnItsWay(plan.status)) {
    return (
      <View style={styles.state}>
        <Loading />
        <Text style={styles.stateText}>Trwa pobieranie diety</Text>
      </View>
    );
  }
  // The children are left out here too, so no swap can be started from a plan that failed to load.
  if (plan.status === 'error') {
    return (
      <View style={styles.state}>
        <Icon name="alert-circle" size={30} color={RED} />
        <Text style={styles.stateText}>Błąd pobierania diety</Text>
        {button('Pobierz ponownie', 'refresh-circle')}
      </View>
    );
  }
  // Loading anew stays possible beside the meals, as a fresher plan can change which of them are
  // marked and with that whether the swap is offered.
  return (
    <View style={styles.content}>
      {children}
      {button('Odśwież dietę', 'refresh-circle')}
    </View>
  );
}

/**
 * The title is drawn even when there are no meals, so a list without a partner still has the
 * partner's heading, with a 0.
 */
function MealsList({ title, meals }: { title: string; meals: SourceMeal[] }) {
  const styles = useStyles();
  return (
    <View style={styles.meals}>
      <TextSemiBold style={styles.mealsTitle}>{capitalised(title)}</TextSemiBold>
      {meals.map((meal, index) => (
        <MealItem key={meal.id} meal={meal} last={index === meals.length - 1} />
      ))}
    </View>
  );
}

/**
 * One meal with its day and hours, and the grams it takes of the product. A changed meal gets an
 * icon as well as the colour, so the mark doesn't rest on colour alone.
 */
function MealItem({ meal, last }: { meal: SourceMeal; last: boolean }) {
  const styles = useStyles();
  // `sourceAmount` is what the list's link says, not what the meal holds in the plan today.
  const { label, date, hours, img, title, sourceAmount, incorrect } = meal;
  return (
    <View style={[styles.meal, !last && styles.ruled]}>
      <View style={styles.mealTop}>
        <Text style={styles.small}>{capitalised(label)}</Text>
        <Text style={styles.small}>
          {capitalised(`${formatDay(date, 'eeee, dd MMMM yyyy')} - ${hours}`)}
        </Text>
      </View>
      <View style={styles.mealRow}>
        <IngredientPicture img={img || null} size={40} />
        <Text numberOfLines={2} style={styles.mealTitle}>
          {title}
        </Text>
        {incorrect && <Icon name="alert-circle" size={18} color={RED} />}
        <TextSemiBold style={[styles.grams, incorrect && { color: RED }]}>
          {`${sourceAmount} g`}
        </TextSemiBold>
      </View>
    </View>
  );
}

/**
 * May stand below the components that use it, because they read it when they render, after the
 * module has been evaluated.
 */
const RED = '#e00735';

/**
 * `minWidth: 0` lets the title shrink beside the toggle and the icon, and `flexWrap` lets the date
 * drop below a long meal label.
 */
const useStyles = makeStyles((theme) => ({
  section: { marginHorizontal: 20, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 52 },
  title: { flex: 1, minWidth: 0, fontSize: 16, color: theme.colorPrimary },
  toggle: { fontSize: 14, color: theme.colorSecondary },
  content: { gap: 12, paddingBottom: 8 },
  state: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  stateText: { fontSize: 15, color: theme.colorSecondary },
  reload: { justifyContent: 'center' },
  meals: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLightSecond,
  },
  mealsTitle: { fontSize: 15, color: theme.colorPrimary },
  meal: { gap: 6, paddingVertical: 10 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  mealTop: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  small: { fontSize: 12, color: theme.colorSecondary },
  mealRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  mealTitle: { flex: 1, fontSize: 14, lineHeight: 18, color: theme.colorPrimary },
  grams: { fontSize: 14, color: theme.colorPrimary },
}));
