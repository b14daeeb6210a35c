/*
 * Shows the form of one training reminder, filled from the stored one or from a proposal near the
 * present time. Changes go from the inputs into the form's fields, and from there through
 * saveTraining to the service; once that succeeds, the screen closes. The stored reminder is read
 * by the id in the route's parameters, so the same screen serves for adding and for changing.
 */
import { View } from 'react-native';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { InputBasic } from '@/components/InputBasic';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { resting } from '@/components/forms/resting';
import { asText } from '@/core/api/asSent';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getAll } from '../actions';
import { days, pushBeforeIntervals } from '../categories';
import { InputSelect } from '../parts/InputSelect';
import { InputTime } from '../parts/InputTime';
import { getNotificationTraining } from '../selectors';
import { timeFieldsByType } from '../timeFieldsByType';
import { nextTrainingTime } from './nextTrainingTime';
import { removeEmojis } from './removeEmojis';
import { saveTraining, type TrainingValues } from './saveTraining';

/**
 * Text cut off at this length may end in half an emoji; removeEmojis, which runs on each change,
 * drops that half too.
 */
const MOST_CHARACTERS = 24;

/**
 * Only the label has a rule; looseObject lets the day, time and interval through unchecked.
 */
const validators = v.looseObject({
  label: v.pipe(v.string(), v.nonEmpty('Proszę podać nazwę treningu.')),
});

/** Adds a reminder of a training, or changes one. */
export default function TrainingScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // Without parameters or without an id, the screen adds a new reminder.
  const id = useRouteParams('NotificationsTraining')?.id;
  useUpToDate(getAll);
  const stored = useAppSelector((state) => getNotificationTraining(state, id));
  // On a Sunday at 23:58, 58 / 5 rounds to 12, so the minutes are set to 60 and the proposal is
  // Monday (1) at 0:00. It is worked out at each render, but its values count only while nothing
  // is stored.
  const proposal = { label: '', ...nextTrainingTime(new Date()), push_before: 30 };
  const { label: name, day_of_week, hours_from, minutes_from, push_before } = stored ?? proposal;
  // `follows` depends on there being a stored reminder, since the proposal moves with the clock
  // from one render to the next. The hour and the minute go together because one choice in
  // InputTime sets both.
  const form = useAppForm<TrainingValues>({
    defaultValues: { label: asText(name), day_of_week, hours_from, minutes_from, push_before },
    follows: stored !== null,
    together: ['hours_from', 'minutes_from'],
    rules: validators,
    // The key matters only when a reminder is added: saveTraining hands it to sendOnce then, and
    // changes an existing one without it.
    onSubmit: (values, key) => dispatch(saveTraining(values, id, key)),
    onSaved: close,
  });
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
        disabled={label.disabled}
        onChange={(text) => label.onChange(removeEmojis(text))}
      />
      <View style={[styles.rows, form.submitting && resting]}>
        <InputTime
          label="Godzina treningu"
          hour={hours.value}
          minute={minutes.value}
          handleChange={(hour, minute, field) => {
            // Needs 'from' as the field: for another one the result has no hours_from or
            // minutes_from, and `!` checks nothing when the app runs.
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
