/*
 * Shows a collapsible row for each day in the form's `days` and lets the user tick its meals on or
 * off. The store's plan decides which meals are offered and the form holds the chosen ids, so a
 * row compares the two to draw its ticks and counts. A press travels from `Meals` to `toggle`,
 * which rewrites the entry of that date in the form, and the new `days` comes back down as props.
 * The button at the top sets `days` to null, which takes the parent screen back to the calendar.
 */
import { memo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { hasPartner } from '@/features/account/selectors';
import type { PlanMeal } from '@/features/diet/records';
import { dietPlanMeals, dietPlanPartnerMeals } from '@/features/diet/selectors';
import { CheckIcon } from '../list/CheckIcon';
import type { ShoppingDietDay } from '../records';
import type { DietListForm } from './GenerateFromDietScreen';

/**
 * The names of the two id arrays in a `ShoppingDietDay`, so that one counter and one toggle serve
 * both the user's meals and the partner's.
 */
type Mode = 'meals' | 'partnerMeals';
/**
 * `days` is passed beside the form because the parent has already ruled out null; the form's own
 * value may still be null.
 */
type Props = { form: DietListForm; days: ShoppingDietDay[] };

/** The second step: which meals of the chosen days to shop for. */
export function DaysList({ form, days }: Props) {
  const styles = useStyles();
  const meals = useAppSelector(dietPlanMeals);
  const partnerMeals = useAppSelector(dietPlanPartnerMeals);
  // Decides only whether the partner's meals are drawn. Partner ids already in the form stay there
  // either way.
  const dietPartner = useAppSelector(hasPartner);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PillButton
        label="Powrót do kalendarza"
        icon="chevron-up"
        iconSize={18}
        isThin
        height={46}
        fontSize={15}
        disabled={form.submitting}
        onPress={() => form.change('days', null)}
        style={styles.back}
      />
      {days.map((day, index) => (
        <DaysListItem
          key={day.date}
          data={day}
          even={index % 2 === 1}
          dietMeals={meals}
          dietPartnerMeals={partnerMeals}
          dietPartner={dietPartner}
          change={form.change}
          getValues={form.getValues}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A row takes just the two form functions it calls, since passing a form object that is rebuilt on
 * a change would defeat `memo`. `even` is true for the second, fourth and later such rows, because
 * the index counts from 0.
 */
type DaysListItemProps = {
  data: ShoppingDietDay;
  even: boolean;
  dietMeals: readonly PlanMeal[];
  dietPartnerMeals: readonly PlanMeal[];
  dietPartner: boolean;
} & Pick<DietListForm, 'change' | 'getValues'>;

/**
 * `memo` can skip the rows of other days after a tick, as long as their props keep their identity.
 * An inline function or a freshly built array passed by the parent would make each row render
 * again.
 */
const DaysListItem = memo(function DaysListItem({
  data,
  even,
  dietMeals,
  dietPartnerMeals,
  dietPartner,
  change,
  getValues,
}: DaysListItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Kept in the row and not in the form, so rows start closed again after a trip back to the
  // calendar.
  const [isExpanded, setIsExpanded] = useState(false);
  const { date } = data;
  // All that the plan offers on this date, ticked or not. It is read from the store anew, so it
  // can differ from the meals that were there when `days` was built.
  const own = dietMeals.filter((meal) => meal.date === date);
  const partner = dietPartnerMeals.filter((meal) => meal.date === date);
  // Chosen out of offered: two ticked ids on a day with five meals give `2/5`. The left number
  // counts ids in the form, the right one meals in the plan.
  const count = (mode: Mode, items: readonly PlanMeal[]) => `${data[mode].length}/${items.length}`;

  // `change` takes the whole array while a row knows only its own day, so the other days are read
  // from the form at the moment of the press. The fallback to an empty array covers `days` being
  // null.
  const toggle = (mode: Mode) => (id: string) =>
    change(
      'days',
      (getValues().days ?? []).map((day) => {
        // Returning the same object for other dates is what lets `memo` leave their rows alone.
        if (day.date !== date) return day;
        // A chosen id is filtered out, another one is added at the end: pressing `b` turns `['a',
        // 'b']` into `['a']`, and pressing it again restores it. Both ways build a new array, so
        // the form's current value is not mutated.
        const chosen = day[mode];
        return {
          ...day,
          [mode]: chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id],
        };
      }),
    );

  return (
    <View style={[styles.day, even && styles.evenDay]}>
      <PressableOpacity
        aria-expanded={isExpanded}
        accessibilityLabel={`${formatDay(date, 'd MMMM yyyy, eeee')}, wybrane posiłki ${count('meals', own)}`}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.dayHeader}
      >
        <View style={styles.dayNumber}>
          <TextSemiBold style={styles.dayNumberText}>{formatDay(date, 'dd')}</TextSemiBold>
        </View>
        <View style={styles.dayTexts}>
          <TextSemiBold style={styles.dayName}>{formatDay(date, 'MMMM yyyy, eeee')}</TextSemiBold>
          {!isExpanded && (
            <Text style={styles.counts}>
              {`Twoje posiłki - ${count('meals', own)}`}
              {dietPartner && `   Posiłki partnera - ${count('partnerMeals', partner)}`}
            </Text>
          )}
        </View>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={20}
          color={theme.colorSecondary}
        />
      </PressableOpacity>
      <Collapsible isOpen={isExpanded}>
        <Meals
          title={`Twoje posiłki w diecie - ${count('meals', own)}`}
          items={own}
          selected={data.meals}
          toggle={toggle('meals')}
        />
        {dietPartner && (
          <Meals
            title={`Posiłki partnera - ${count('partnerMeals', partner)}`}
            items={partner}
            selected={data.partnerMeals}
            toggle={toggle('partnerMeals')}
          />
        )}
      </Collapsible>
    </View>
  );
});

/**
 * `items` is what the plan offers and `selected` the ids from the form. An id found only in
 * `selected` is not drawn, though it still counts in the title.
 */
type MealsProps = {
  title: string;
  items: readonly PlanMeal[];
  selected: readonly string[];
  toggle: (id: string) => void;
};

/**
 * Holds no state: the ticks follow from `selected` on each render, and a press only reports the
 * id. The circle alone is pressable, not the picture or the text.
 */
function Meals({ title, items, selected, toggle }: MealsProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.meals}>
      <TextSemiBold style={styles.mealsTitle}>{title}</TextSemiBold>
      {items.map(({ id, img, hours, title: name }) => {
        // Meals that are not chosen stay in the list, faded and struck through, so they can be
        // ticked again.
        const isSelected = selected.includes(id);
        return (
          <View key={id} style={styles.meal}>
            <PressableOpacity
              accessibilityRole="checkbox"
              accessibilityLabel={`${hours} ${name}`}
              accessibilityState={{ checked: isSelected }}
              onPress={() => toggle(id)}
              style={styles.check}
            >
              <CheckIcon checked={isSelected} />
            </PressableOpacity>
            <View style={!isSelected && styles.faded}>
              <IngredientPicture img={img || null} size={56} />
            </View>
            <View style={styles.mealTexts}>
              <View style={styles.time}>
                <Icon name="time-outline" size={14} color={theme.colorSecondary} />
                <Text style={styles.hours}>{hours}</Text>
              </View>
              <Text numberOfLines={2} style={[styles.mealTitle, !isSelected && styles.left]}>
                {name}
              </Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The tile with the day number keeps its dark ground and white text in both themes, while
 * `evenDay` picks its shade by `theme.mode`.
 */
const useStyles = makeStyles((theme) => ({
  content: { paddingBottom: 24 },
  back: { margin: 16 },
  day: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  evenDay: { backgroundColor: theme.mode === 'light' ? 'rgba(0, 0, 0, 0.03)' : '#1e2027' },
  dayHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingHorizontal: 16,
  },
  dayNumber: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#2d2f36',
  },
  dayNumberText: { fontSize: 17, color: '#fff' },
  dayTexts: { flex: 1, gap: 2 },
  dayName: { fontSize: 16, color: theme.colorPrimary },
  counts: { fontSize: 13, color: theme.colorSecondary },
  meals: { paddingHorizontal: 16, paddingBottom: 12 },
  mealsTitle: { marginVertical: 6, fontSize: 14, color: theme.colorPrimary },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  check: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
  mealTexts: { flex: 1, gap: 2 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  hours: { fontSize: 13, color: theme.colorSecondary },
  mealTitle: { fontSize: 15, lineHeight: 19, color: theme.colorPrimary },
  left: { textDecorationLine: 'line-through', opacity: 0.6, color: theme.colorSecondary },
}));
