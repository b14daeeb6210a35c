/*
 * Draws a calendar limited to the span of the loaded diet plans and keeps the choice in the form
 * it is given, not in local state, so the picks outlive this component when the screen swaps it
 * for the meal step. A press goes through `pickDay`, whose result is written to `selectedDates`.
 * The "Dalej" button turns those dates into `days`, and a `days` that is no longer null makes
 * GenerateFromDietScreen show the next step. The meals come from the store, and the refresh button
 * below reloads them in place.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { FormButton } from '@/components/FormButton';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { addDays } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useField } from '@/core/forms/useField';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { hasPartner } from '@/features/account/selectors';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import type { PlanMeal } from '@/features/diet/records';
import {
  dietPlanMeals,
  dietPlanPartnerMeals,
  getDietPlanMarkers,
  getDietPlanPartnerMarkers,
} from '@/features/diet/selectors';
import type { DietListForm } from './GenerateFromDietScreen';
import { markDays } from './markDays';
import { pickDay } from './pickDay';
import { BusyPressable } from '@/components/BusyPressable';

const showHint = (title: string) =>
  BaseNotify({ title, duration: 1500, componentProps: { type: 'info' } });

/**
 * Matches the date text exactly. A day without meals gives an empty array, for example a gap in
 * the plan that was filled in between two picked days.
 */
const mealsOn = (meals: readonly PlanMeal[], date: string) =>
  meals.filter((meal) => meal.date === date).map(({ id }) => id);

/** The first step: which days of the plan to shop for. */
export function CalendarPicker({ form }: { form: DietListForm }) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { value: pickedDays, onChange: setSelectedDates } = useField(form, 'selectedDates');
  const withPartner = useField(form, 'withPartner');
  const withExchangers = useField(form, 'withExchangers');
  const day = useCurrentDay();
  const isPartner = useAppSelector(hasPartner);
  const meals = useAppSelector(dietPlanMeals);
  const partnerMeals = useAppSelector(dietPlanPartnerMeals);
  // Both sets of days are merged before sorting, so the first and last entries span the two plans
  // together. The default sort compares text, which is date order for `YYYY-MM-DD`.
  const planDays = [
    ...useAppSelector(getDietPlanMarkers),
    ...useAppSelector(getDietPlanPartnerMarkers),
  ].sort();
  // Without a plan there is no day to press.
  const minDate = planDays[0] ?? addDays(day, 1);
  // With no plan days the limits are crossed: on 2026-03-20 the range starts on 03-21 and ends on
  // 03-20, so the filter below keeps no date.
  const maxDate = planDays.at(-1) ?? day;
  // A plan that was loaded anew may lack some of them.
  const selectedDates = pickedDays.filter((picked) => picked >= minDate && picked <= maxDate);

  // Starts from the filtered dates, not the raw form value, so the first press after the plan
  // shrank also removes the lost days from the form. The result is stored even when the limit was
  // hit: a range cut to 14 days stays picked.
  const updateDate = (pressed: string) => {
    const { picked, isTooLong } = pickDay(selectedDates, pressed);
    setSelectedDates(picked);
    if (isTooLong) showHint('Długość listy może mieć maksymalnie 14 dni');
  };

  // Returns before `form.change` if nothing is picked, so `days` stays null and the calendar stays
  // open.
  const selectDates = () => {
    if (selectedDates.length === 0) {
      return showHint('Wybierz dni na kalendarzu aby przejść do następnego kroku.');
    }
    // Picks are held in the order they were pressed, so 20 and then 10 is sorted to 10, 20 here.
    // Each day starts with all its meals chosen, and any earlier ticks from the meal step are
    // replaced.
    form.change(
      'days',
      [...selectedDates].sort().map((date) => ({
        meals: mealsOn(meals, date),
        partnerMeals: withPartner.value ? mealsOn(partnerMeals, date) : [],
        date,
      })),
    );
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <View style={styles.calendar}>
        <MonthCalendar
          marks={markDays(selectedDates, day)}
          onDayPress={updateDate}
          firstDay={minDate}
          lastDay={maxDate}
          initialDay={day}
        />
      </View>
      <ScrollView bounces={false} style={styles.below}>
        <View style={styles.options}>
          {isPartner && (
            <FormSwitch
              label="Dieta partnerska"
              value={withPartner.value}
              onSelect={withPartner.onChange}
            />
          )}
          <FormSwitch
            label="Uwzględnij wymienniki"
            value={withExchangers.value}
            onSelect={withExchangers.onChange}
          />
        </View>
        <FormButton label="Dalej" btnAction={selectDates} />
        <RefreshDiet />
      </ScrollView>
    </View>
  );
}

/**
 * Passes nothing back: the selectors in CalendarPicker take up the new plan from the store, and
 * the date limits follow it.
 */
function RefreshDiet() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const refresh = async () => {
    try {
      await dispatch(getDietPlan(true));
    } catch (failure) {
      // Must come before the notice, so that a failure `checkAuthError` reports as handled does
      // not show this message as well.
      if (checkAuthError(failure)) return;
      BaseNotify({
        title: 'Błąd pobierania diety',
        duration: 5000,
        componentProps: { type: 'error' },
      });
    }
  };
  return (
    <BusyPressable accessibilityLabel="Odśwież dietę" action={refresh} style={styles.refresh}>
      <Text style={styles.refreshText}>Odśwież dietę</Text>
      <Icon name="refresh-circle" size={22} color={theme.accent} />
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  calendar: { flex: 1, minHeight: 180 }, // in half a screen the rest scrolls below it
  below: { flexGrow: 0 },
  options: {
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 56,
  },
  refreshText: { fontSize: 16, color: theme.accent },
}));
