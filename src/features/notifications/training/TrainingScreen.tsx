import { useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { InputBasic } from '@/components/InputBasic';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { sendOnce } from '@/core/api/sendOnce';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { uuidv4 } from '@/core/uuidv4';
import { updateConfig } from '../actions';
import { days, pushBeforeIntervals } from '../categories';
import { InputSelect } from '../parts/InputSelect';
import { InputTime } from '../parts/InputTime';
import type { TrainingReminderConfig } from '../records';
import { getAllAPI } from '../requests';
import { getNotificationTraining } from '../selectors';
import { timeFieldsByType } from '../timeFieldsByType';
import { nextTrainingTime } from './nextTrainingTime';
import { removeEmojis } from './removeEmojis';

const MOST_CHARACTERS = 24;

const validators = v.looseObject({
  label: v.pipe(v.string(), v.nonEmpty('Proszę podać nazwę treningu.')),
});

const shownFields = ['label', 'day_of_week', 'hours_from', 'minutes_from', 'push_before'] as const;

/** Adds a reminder of a training, or changes one. */
export default function TrainingScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const id = useRouteParams('NotificationsTraining')?.id;
  const stored = useAppSelector((state) => getNotificationTraining(state, id));
  const [defaultValues] = useState((): TrainingReminderConfig => ({
    label: '',
    ...nextTrainingTime(new Date()),
    push_before: 30,
    active: true,
    ...stored,
  }));

  const [key] = useState(uuidv4);
  const sendForm = async (values: TrainingReminderConfig) => {
    const reminder = { ...values, category: 'trainings', active: true };
    const isSame = (other: TrainingReminderConfig) =>
      shownFields.every((field) => other[field] === reminder[field]);
    const save = async (reminderId = id) => {
      await dispatch(updateConfig(reminder, reminderId));
      return reminder;
    };
    if (id !== undefined) await save();
    else {
      await sendOnce(key, {
        change: 'nothing to correct',
        send: () => save(),
        find: async () => {
          const { notifications } = await getAllAPI();
          const trainings =
            notifications && 'trainings' in notifications && notifications.trainings;
          const reminders = ((trainings && trainings.configs) || []) as TrainingReminderConfig[];
          const found = reminders.find(isSame);
          // Sent once more with its id, it is there once, and the list hears of it.
          return found?.id === undefined ? undefined : save(found.id);
        },
      });
    }
    close();
  };

  const form = useAppForm({ defaultValues, rules: validators, onSubmit: sendForm });
  const label = useField(form, 'label');
  const hours = useField(form, 'hours_from');
  const minutes = useField(form, 'minutes_from');
  const day = useField(form, 'day_of_week');
  const pushBefore = useField(form, 'push_before');

  return (
    <FormScroll
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={<SubmitButton form={form} label="Gotowe" />}
    >
      <InputBasic
        autoFocus
        touched
        label="Nazwa treningu"
        maxLength={MOST_CHARACTERS}
        value={label.value}
        error={label.error}
        onChange={(text) => label.onChange(removeEmojis(text))}
      />
      <View style={styles.rows}>
        <InputTime
          label="Godzina treningu"
          hour={hours.value}
          minute={minutes.value}
          handleChange={(hour, minute, field) => {
            const time = timeFieldsByType(hour, minute, field);
            hours.onChange(time.hours_from!);
            minutes.onChange(time.minutes_from!);
          }}
        />
        <InputSelect
          label="Dzień tygodnia"
          variants={days}
          selected={day.value}
          handleChange={(_field, value) => day.onChange(value)}
          height={450}
        />
        <InputSelect
          last
          label="Przypomnij wcześniej o"
          variants={pushBeforeIntervals}
          selected={pushBefore.value}
          handleChange={(_field, value) => pushBefore.onChange(value)}
          height={350}
        />
      </View>
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingVertical: 16, gap: 4 },
  rows: { marginHorizontal: 40 }, // as the text of the field above
}));
