/*
 * Lets the user pick a range of days in a calendar, and some options, and makes a shopping list of
 * them. The outer component owns the form and stays mounted while the card is closed; the parts
 * inside the card read and write the form's fields. A pressed day goes through pickRange, which
 * returns the new range and whether it had to be cut. Submitting dispatches the creation, and the
 * card closes on success as well as on failure.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { object } from 'valibot';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addDays, today } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { hasPartner } from '@/features/account/selectors';
import { tomorrowStartDate } from '@/features/diet/selectors';
import { showAlert } from '@/platform/showAlert';
import { createDietList } from './actions';
import { markDays } from '../generate/markDays';
import { daysUntil } from '../generate/pickDay';
import { pickRange } from './pickRange';

/** How far before and after today a list may reach. */
const REACH_DAYS = 14;

/**
 * Says that the chosen range was shortened, so it belongs after a cut range has been stored, not
 * before.
 */
const showRangeInfo = () =>
  showAlert(
    '',
    'Lista zakupowa z diety może zostać wygenerowana na maksymalnie 14 dni. Zmniejszyliśmy wybrany przez Ciebie zakres. Utwórz listę lub edytuj zakres dat.',
  );

/**
 * The days are texts, compared as such; a single day has from equal to to.
 */
type Choice = { range: { from: string; to: string }; exchangers: boolean; partnership: boolean };

/** Makes a list from all meals of some days of the diet plan. The choice outlasts its card. */
export function DietGenerate({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const planStart = useAppSelector(tomorrowStartDate);
  const isPartner = useAppSelector(hasPartner);
  const day = useCurrentDay();
  // If the plan's start equals today, the next day is proposed, otherwise today itself: with today
  // 2030-05-10 and the same planStart, both ends begin as 2030-05-11.
  const proposed = planStart === day ? addDays(day, 1) : day;
  const form = useAppForm<Choice>({
    // Nothing is proposed for good: the card may open again after midnight.
    defaultValues: {
      range: { from: proposed, to: proposed },
      exchangers: true,
      partnership: isPartner,
    },
    rules: object({}),
    // The key comes from the form at submitting and is handed on with the choice; it is no part of
    // Choice.
    onSubmit: ({ range, exchangers, partnership }, key) =>
      dispatch(createDietList(key, range, exchangers, partnership)),
    onSaved: onClose,
    // The error is reported first, then the card closes. The form lives outside the card, so the
    // choice is not lost with it.
    onFailure: (failure) => {
      manageErrors(failure);
      onClose();
    },
  });
  // The form stays when its card closes, and the next list may be for the same days.
  const beginAnew = useEffectEvent(() => {
    // Resetting to the values the form already holds keeps the chosen days and options. A form
    // that still goes on is left untouched.
    if (!form.goesOn()) form.reset(form.getValues());
  });
  // Runs when isOpen changes, and acts on opening only. As an effect event, beginAnew sees the
  // latest form without being a dependency; with the form listed there, a new form object could
  // reset it while the card is open.
  useEffect(() => {
    if (isOpen) beginAnew();
  }, [isOpen]);
  return (
    <ModalCard isOpen={isOpen} onClose={onClose} label="Wygeneruj listę z diety" tall>
      <RangeChoice form={form} isPartner={isPartner} />
      <SubmitButton form={form} label="Utwórz listę" />
    </ModalCard>
  );
}

function RangeChoice({ form, isPartner }: { form: AppForm<Choice>; isPartner: boolean }) {
  const styles = useStyles();
  // The function is passed uncalled, so React runs it once, at mounting. Marks, limits and the
  // first month shown thus rest on the same day, even past midnight: 2030-05-10 gives a calendar
  // from 2030-04-26 to 2030-05-24.
  const [day] = useState(today); // at this opening of the card
  const range = useField(form, 'range');
  const exchangers = useField(form, 'exchangers');
  const partnership = useField(form, 'partnership');
  const { from, to } = range.value;

  // isTooLong is split off so that only from and to reach the form. The range is stored before the
  // message appears, so the calendar already has the shortened days behind it.
  const pick = (pressed: string) => {
    const { isTooLong, ...picked } = pickRange(range.value, pressed);
    range.onChange(picked);
    if (isTooLong) showRangeInfo();
  };
  // The calendar marks single days, so the range is spread out by daysUntil first. Without a
  // partner the second option is not drawn, and its field keeps the value it has.
  return (
    <>
      <MonthCalendar
        marks={markDays(daysUntil(from, to), day, '#16a3fb')}
        onDayPress={pick}
        firstDay={addDays(day, -REACH_DAYS)}
        lastDay={addDays(day, REACH_DAYS)}
        initialDay={day}
      />
      <View style={styles.range}>
        <Text style={styles.rangeLabel}>Wybrany zakres</Text>
        <TextSemiBold style={styles.rangeText}>
          {from === to ? from : `${from} - ${to}`}
        </TextSemiBold>
      </View>
      <View style={styles.options}>
        <Option
          label="Uwzględnij wymienniki"
          active={exchangers.value}
          change={exchangers.onChange}
        />
        {isPartner && (
          <Option
            label="Dieta partnerska"
            active={partnership.value}
            change={partnership.onChange}
          />
        )}
      </View>
    </>
  );
}

type OptionProps = { label: string; active: boolean; change: (active: boolean) => void };

/**
 * Keeps no state of its own: a press passes on the opposite of active, and the tick changes once
 * the form's field has.
 */
function Option({ label, active, change }: OptionProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: active }}
      onPress={() => change(!active)}
      style={styles.option}
    >
      <Icon
        name={active ? 'checkbox-outline' : 'square-outline'}
        size={22}
        color={theme.colorPrimary}
      />
      <TextSemiBold style={styles.optionText}>{label}</TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * The options wrap onto a second line when both don't fit beside each other.
 */
const useStyles = makeStyles((theme) => ({
  range: {
    alignItems: 'center',
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  rangeLabel: { fontSize: 13, color: theme.colorSecondary },
  rangeText: { fontSize: 17, color: theme.colorPrimary },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  optionText: { fontSize: 15, color: theme.colorPrimary },
}));
