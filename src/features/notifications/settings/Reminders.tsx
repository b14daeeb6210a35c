/*
 * Draws the editors that open below a category's switch: one time span with an interval for
 * drinking, a fixed list of meals, and a list of trainings that can grow and shrink. They hold no
 * copy of the reminders; what they show comes in as `configs`, and each change is dispatched to
 * the store. Times are picked in sheets on the spot, whereas a training is added or edited on a
 * screen of its own.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { asText } from '@/core/api/asSent';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { changeIrrigation, changeMeal, removeConfig } from '../actions';
import { getDayByValue, getTimeFromNumbers, intervals } from '../categories';
import { InputSelect } from '../parts/InputSelect';
import { InputTime, TimeSheet } from '../parts/InputTime';
import type {
  IrrigationReminderConfig,
  MealReminderConfig,
  Reminder,
  TrainingReminderConfig,
} from '../records';
import { timeFieldsByType } from '../timeFieldsByType';

/**
 * Typed as plain reminders, since one table of editors serves all categories. Each editor casts to
 * its own shape, so it must be given the configs of its own category.
 */
type Props = { configs: Reminder[] };

/** The hours in which the phone reminds of drinking, and how often. */
export function Irrigation({ configs }: Props) {
  const dispatch = useAppDispatch();
  // Only the first config is used. With an empty list the times show as 0 and 0 and the interval
  // as 15, but nothing is saved until the user changes something.
  const config = configs[0] as IrrigationReminderConfig | undefined;
  // Serves both time inputs. The field tells them apart: the first input leaves it at the default
  // "from", the second passes "to".
  const saveTime = (hours: number, minutes: number, field: string) =>
    dispatch(changeIrrigation(timeFieldsByType(hours, minutes, field)));
  return (
    <>
      <InputTime
        label="Powiadomienia od godziny"
        hour={config?.hours_from ?? 0}
        minute={config?.minutes_from ?? 0}
        handleChange={saveTime}
      />
      <InputTime
        label="Do godziny"
        field="to"
        hour={config?.hours_to ?? 0}
        minute={config?.minutes_to ?? 0}
        handleChange={saveTime}
      />
      <InputSelect
        last
        label="Przypominaj co"
        variants={intervals}
        selected={config?.interval ?? 15}
        handleChange={(_field, interval) => dispatch(changeIrrigation({ interval }))}
        height={350}
      />
    </>
  );
}

/**
 * The last meal goes without a line below: of three meals, that is the one at index 2.
 */
export const Meals = ({ configs }: Props) =>
  (configs as MealReminderConfig[]).map((meal, index) => (
    <Meal key={String(meal.id)} data={meal} last={index === configs.length - 1} />
  ));

/**
 * Changes address the meal by its `order`, not by its id. The checkbox and the time are separate
 * targets in one row, so that either can be changed alone.
 */
function Meal({ data, last }: { data: MealReminderConfig; last: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // Each meal has a ref and a sheet of its own, so a press on its time opens the picker with that
  // meal's label and time.
  const sheet = useRef<BottomSheetHandle>(null);
  const label = asText(data.label);
  const { active, order, hours_from: hours, minutes_from: minutes } = data;
  const time = getTimeFromNumbers(hours, minutes);
  // The tick is changed by a function of the meal it is given, which flips that meal's `active`
  // rather than the value drawn here. The time needs no such look at the meal, as the picked hours
  // and minutes replace the old ones whatever they were.
  return (
    <View style={[styles.row, !last && styles.line]}>
      <BusyPressable
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        accessibilityState={{ checked: active }}
        action={() => dispatch(changeMeal(order, (meal) => ({ active: !meal.active })))}
        spinnerSize={24}
        style={styles.main}
      >
        {(spinner) => (
          <>
            {spinner ?? (
              <Icon
                name={active ? 'checkbox' : 'square-outline'}
                color={active ? theme.accent : theme.colorThird}
              />
            )}
            <Text style={styles.label}>{label}</Text>
          </>
        )}
      </BusyPressable>
      <PressableOpacity
        accessibilityLabel={`${label}, godzina ${time}`}
        onPress={() => sheet.current?.open()}
        style={styles.time}
      >
        <TextSemiBold style={styles.timeText}>{time}</TextSemiBold>
      </PressableOpacity>
      <TimeSheet
        ref={sheet}
        label={label}
        step={5}
        time={{ hours, minutes }}
        save={(picked) =>
          dispatch(
            changeMeal(order, () => ({ hours_from: picked.hours, minutes_from: picked.minutes })),
          )
        }
      />
    </View>
  );
}

/**
 * The row for adding stays below the list, also when there are no trainings yet. It opens the
 * training screen without parameters, and the missing id is what makes that screen add a reminder.
 */
export function Trainings({ configs }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      {(configs as TrainingReminderConfig[]).map((training) => (
        <Training key={String(training.id)} data={training} />
      ))}
      <PressableOpacity
        onPress={() => navigate('NotificationsTraining')}
        style={[styles.row, styles.add]}
      >
        <Icon name="add" color={theme.accent} />
        <TextSemiBold style={[styles.label, { color: theme.accent }]}>
          Dodaj godzinę treningu
        </TextSemiBold>
      </PressableOpacity>
    </>
  );
}

function Training({ data }: { data: TrainingReminderConfig }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const label = asText(data.label);
  const { id, day_of_week, hours_from, minutes_from } = data;
  // The same screen as for adding; the id makes it edit this reminder instead.
  const edit = () => navigate('NotificationsTraining', { id, title: 'Edytuj powiadomienie' });
  // Each training has a line below, the last one too, because the row for adding follows it. The
  // bin is 40 points in size with 4 more on each side for the finger, 48 in all.
  return (
    <View style={[styles.row, styles.line]}>
      <PressableOpacity onPress={edit} style={styles.training}>
        <TextSemiBold numberOfLines={1} style={styles.trainingLabel}>
          {label}
        </TextSemiBold>
        <Text style={styles.trainingTime}>
          {`${getDayByValue(day_of_week)} • ${getTimeFromNumbers(hours_from, minutes_from)}`}
        </Text>
      </PressableOpacity>
      <RoundButton
        icon="trash-outline"
        label={`Usuń: ${label}`}
        action={() => dispatch(removeConfig(id))}
        size={40}
        iconSize={19}
        hitSlop={4}
      />
    </View>
  );
}

/**
 * `row` is shared by meals, trainings and the row for adding. There `add` comes later in the style
 * array, so its minimum height of 54 replaces the 50 of `row`.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50 },
  line: { borderBottomWidth: 0.5, borderColor: theme.borderColorLight },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  label: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  time: { minHeight: 48, justifyContent: 'center', paddingLeft: 20 },
  timeText: { fontSize: 16, color: theme.colorPrimary },
  training: { flex: 1, minHeight: 56, justifyContent: 'center' },
  trainingLabel: { fontSize: 17, color: theme.colorPrimary },
  trainingTime: { fontSize: 14, color: theme.colorSecondary },
  add: { minHeight: 54 },
}));
