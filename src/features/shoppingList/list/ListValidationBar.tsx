/*
 * Compares the products of a shopping list with the diet plan in the store and draws a warning
 * that names those which no longer fit. The meals of each plan are indexed by id, and the meals
 * recorded in a product's `in_meals` are looked up there, the user's own in one index and the
 * partner's in the other. Nothing is drawn before the plan is loaded or when all products fit.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { createSelector } from 'reselect';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import type { RecordId } from '@/core/RecordId';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMeal } from '@/features/diet/records';
import { dietPlanMeals, dietPlanPartnerMeals } from '@/features/diet/selectors';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import type { ShoppingInMeals, ShoppingProduct } from '../records';
import type { ListData } from './useListData';

/**
 * The callback gets an ingredient's id, not the product's. A press on a product without one does
 * nothing.
 */
type Props = { data: ListData; scrollListToIngredient: (ingredientId: RecordId) => void };

/** Tells which products no longer match the diet plan; a press on one leads to it. For lists that follow it. */
export function ListValidationBar({ data, scrollListToIngredient }: Props) {
  const styles = useStyles();
  // Called for the loading alone; the meals themselves arrive through the selectors.
  useLoadedDietPlan(checkAuthError);
  // While the plan is loading, no product counts as outdated.
  const isPlanThere = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  // A hook, so it has to run before the early return. Its result means nothing until the plan is
  // there, since an empty index fails each product that has meals.
  const incorrect = useIncorrectProducts(data.products);
  if (!isPlanThere || incorrect.length === 0) return null;
  return (
    <View style={styles.bar}>
      <View style={styles.heading}>
        <Icon name="warning-outline" size={22} color={RED} />
        <TextSemiBold
          style={styles.title}
        >{`Lista zakupowa nieaktualna (${incorrect.length})`}</TextSemiBold>
      </View>
      <Text style={styles.text}>
        {
          'Dieta została zmodyfikowana. Prosimy o wygenerowanie nowej listy lub sprawdzenie następujących produktów: '
        }
        {incorrect.map(({ id, title, ingredient_id }, index) => (
          <Fragment key={id}>
            <TextSemiBold
              accessibilityRole="link"
              onPress={() => ingredient_id && scrollListToIngredient(ingredient_id)}
              style={styles.product}
            >
              {title}
            </TextSemiBold>
            {index < incorrect.length - 1 ? ', ' : '.'}
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

type PlanIndex = ReadonlyMap<string, PlanMeal>;

/**
 * Ids become text because the lookup uses `Object.keys`, which yields strings: a meal stored under
 * the number 7 would not be found as `'7'`.
 */
const indexMeals = (meals: readonly PlanMeal[]): PlanIndex =>
  new Map(meals.map((meal) => [String(meal.id), meal]));

/**
 * The index is rebuilt only when the selected meals change, not on each render.
 */
const ownIndex = createSelector([dietPlanMeals], indexMeals);
const partnerIndex = createSelector([dietPlanPartnerMeals], indexMeals);

/** Every meal still has the recipe of that time, and the product in it. */
const fits = (
  plan: PlanIndex,
  ingredientId: RecordId | undefined,
  amounts: ShoppingInMeals['my'],
  recipes: ShoppingInMeals['my_defaults'],
) =>
  Object.keys(amounts ?? {}).every((key) => {
    // A meal gone from the plan leaves this undefined, so the amount falls to 0 and the product
    // fails; an amount of `'0'` fails too. Recipe ids are compared as text, and two missing ones
    // count as equal.
    const meal = plan.get(key);
    const ingredient = meal?.ingredients?.find(({ id }) => String(id) === String(ingredientId));
    return (
      Boolean(Number(ingredient?.amount ?? 0)) &&
      String(meal?.meal_id ?? '') === String(recipes?.[key]?.meal_id ?? '')
    );
  });

/**
 * A product without partner meals passes the second check, as `every` is true for an empty list of
 * keys.
 */
const fitsBoth = (
  own: PlanIndex,
  partner: PlanIndex,
  { ingredient_id, in_meals }: ShoppingProduct,
) =>
  fits(own, ingredient_id, in_meals?.my, in_meals?.my_defaults) &&
  fits(partner, ingredient_id, in_meals?.partner, in_meals?.partner_defaults);

/**
 * Keeps the order of the list, so the names in the warning follow it.
 */
function useIncorrectProducts(products: readonly ShoppingProduct[]) {
  const own = useAppSelector(ownIndex);
  const partner = useAppSelector(partnerIndex);
  return products.filter((product) => !fitsBoth(own, partner, product));
}

const RED = '#e00735';

const useStyles = makeStyles((theme) => ({
  bar: {
    gap: 6,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: RED,
    borderRadius: 12,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, minWidth: 0, fontSize: 16, color: theme.colorPrimary },
  text: { fontSize: 14, lineHeight: 22, color: theme.colorSecondary },
  product: { color: theme.colorPrimary, textDecorationLine: 'underline' },
}));
