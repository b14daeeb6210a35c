/*
 * Shows the form for one activity on one day and saves, changes or removes it. The route's `id`
 * decides between a new entry and a logged one, and the form's `activity` between a catalogue
 * activity and one of the user's own. For the catalogue, calories are computed from the duration;
 * for one's own, title and calories are typed. Cover, similar activities and submit all read the
 * same form, so choosing a similar activity changes them together.
 */
import { useEffect, useRef } from 'react';
import { Image, Keyboard, View } from 'react-native';
import { useStore } from 'react-redux';
import * as v from 'valibot';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { FormButton } from '@/components/FormButton';
import { Heading } from '@/components/Heading';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import type { FieldScrollHandle } from '@/components/keyboard/FieldScroll';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { TextSemiBold } from '@/components/TextSemiBold';
import { FormInput } from '@/components/forms/FormInput';
import { NumberInput } from '@/components/forms/NumberInput';
import { resting } from '@/components/forms/resting';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { images } from '@/core/images';
import { findById } from '@/core/lists/findById';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { validators } from './validators';
import { addActivity, getAll, removeActivity } from './actions';
import { ActivityRow } from './ActivityRow';
import type { ActivityCatalogueItem } from './catalogue';
import { activityItems, getActivityById, getBurnedKcal, getSimilarActivities } from './selectors';

/**
 * Inputs deliver text, so numbers stay strings here and are converted on submit.
 */
type Values = {
  /** Of the catalogue; "0" for one of the user's own. */
  activity: string;
  title: string;
  duration: string;
  burned_calories: string;
};

const { title, duration, burned_calories } = validators;
/**
 * For a catalogue activity the title and calories have no input on the screen. Checking them
 * anyway could block saving with nothing there to correct.
 */
const rules = ({ activity }: Values) =>
  activity === '0' ? v.object({ title, duration, burned_calories }) : v.object({ duration });

/** Logs an activity on a day, or changes or removes a logged one. */
export default function ActivityScreen() {
  const styles = useStyles();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const page = useRef<FieldScrollHandle>(null);
  const params = useRouteParams('Activity');
  const { date, id = '' } = params;
  // Decides the button's label, the success message, and whether removal or the similar activities
  // are offered.
  const isNew = id === '';
  useUpToDate(getAll);
  // Undefined while the list holds no entry with this id. The defaults below then fall back to the
  // route's parameters, and finally to 45 minutes and 0 kcal.
  const entry = useAppSelector((state) => findById(activityItems(state), id));

  useHeader({ title: date });

  // Comes from the route alone, not from the logged entry, so whoever opens a logged catalogue
  // activity has to pass it along. Without it "0" stands for one of the user's own.
  const opened = String(params.activity?.id ?? 0);
  // `of` names what is being edited: "2020-02-29 24" for a new entry, the id for a logged one. It
  // uses the activity the screen was opened with, so choosing a similar one doesn't change it.
  // `follows` is false only for a logged entry the list doesn't hold.
  const form = useAppForm<Values>({
    of: isNew ? `${date} ${opened}` : id,
    defaultValues: {
      activity: opened,
      title: entry?.activity_title ?? params.title ?? '',
      duration: String(entry?.duration ?? params.duration ?? 45),
      burned_calories: String(entry?.burned_calories ?? params.calories ?? 0),
    },
    follows: isNew || entry !== undefined,
    rules,
    onSubmit: (values, key) => {
      // Looked up again from the submitted values, since the user may have switched to a similar
      // activity after opening.
      const activity = getActivityById(values.activity);
      const minutes = Number(values.duration);
      // Calories are computed from the store as it is at this moment, not from the number last
      // drawn on the cover. For one's own activity the typed number counts, and `activity_id` is
      // "0".
      const sent = {
        date,
        activity_id: values.activity,
        activity_title: values.title,
        duration: minutes,
        burned_calories: activity
          ? getBurnedKcal(store.getState(), activity.hkcal, minutes)
          : Number(values.burned_calories),
      };
      return dispatch(addActivity(sent, id, key));
    },
    onSaved: () => {
      notifySuccess(isNew ? 'Aktywność dodana!' : 'Zapisano pomyślnie!', 1500);
      close();
    },
  });
  const chosen = useField(form, 'activity');
  /** None for one of the user's own. */
  const activity = getActivityById(chosen.value);
  // The screen closes after the removal has been awaited; if that promise rejects, `close` is
  // never reached and the screen stays.
  const remove = async () => {
    Keyboard.dismiss();
    await dispatch(removeActivity(id));
    close();
  };
  // After the drawing, since a browser stops scrolling when the pressed row changes.
  useEffect(() => page.current?.scrollToTop(), [activity]);

  // Until the first attempt the save button can be pressed even with invalid values, so that
  // pressing it brings up the messages; afterwards it is disabled while any remain. Similar
  // activities are offered for new entries only.
  return (
    <FormScroll ref={page} style={styles.screen} contentContainerStyle={styles.content}>
      {activity ? (
        <Cover activity={activity} form={form} />
      ) : (
        <FormInput form={form} name="title" label="Nazwa aktywności" maxLength={32} />
      )}
      <NumberInput
        late
        form={form}
        name="duration"
        label="Czas trwania"
        units="min"
        maxLength={3}
      />
      {!activity && (
        <NumberInput
          late
          form={form}
          name="burned_calories"
          label="Spalone kalorie"
          units="kcal"
          maxLength={4}
        />
      )}
      <OnePressAtATime>
        <SubmitButton
          form={form}
          label={isNew ? 'Dodaj aktywność' : 'Zapisz zmiany'}
          icon="chevron-forward"
          disabled={form.tried && !form.valid}
        />
        {!isNew && (
          <FormButton label="Usuń aktywność" icon="trash" color="#e00735" btnAction={remove} />
        )}
      </OnePressAtATime>
      {isNew && activity && (
        <View style={form.submitting && resting}>
          <ActivitiesSimilar
            chosen={activity}
            onChoose={(similar) => chosen.onChange(String(similar.id))}
          />
        </View>
      )}
    </FormScroll>
  );
}

/**
 * The head of a catalogue activity, with a calorie count that follows the duration as it is typed.
 */
function Cover({ activity, form }: { activity: ActivityCatalogueItem; form: AppForm<Values> }) {
  const styles = useStyles();
  // An empty duration gives NaN here, and the badge shows "-" when the result is NaN.
  const minutes = parseInt(useField(form, 'duration').value, 10);
  const kcal = useAppSelector((state) => getBurnedKcal(state, activity.hkcal, minutes));
  const picture = images[`activities_${activity.img}`];
  return (
    <View style={styles.cover}>
      {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
      <Heading size={20} numberOfLines={2} style={styles.title}>
        {activity.title}
      </Heading>
      <View style={styles.badge}>
        <Icon name="flame" size={18} color="#fff" />
        <TextSemiBold style={styles.kcal}>{Number.isNaN(kcal) ? '-' : kcal} kcal</TextSemiBold>
      </View>
    </View>
  );
}

type SimilarProps = {
  chosen: ActivityCatalogueItem;
  onChoose: (activity: ActivityCatalogueItem) => void;
};

/**
 * Lists the activities related to the chosen one. The row with the chosen id is marked and can't
 * be pressed, and a press on another hands the whole activity back to the screen, which writes its
 * id to the form.
 */
function ActivitiesSimilar({ chosen, onChoose }: SimilarProps) {
  const styles = useStyles();
  return (
    <>
      <Heading size={20} style={styles.heading}>
        Inne z tej kategorii
      </Heading>
      {getSimilarActivities(chosen.id).map((activity) => (
        <ActivityRow
          key={activity.id}
          activity={activity}
          isChosen={activity.id === chosen.id}
          onPress={() => onChoose(activity)}
        />
      ))}
    </>
  );
}

/**
 * The badge is positioned absolutely in the corner of the cover, so a longer calorie count doesn't
 * push the centred picture or title aside.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 16 },
  cover: {
    ...flatCard(theme),
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 25,
    marginBottom: 12,
    padding: 20,
  },
  picture: { width: 120, height: 120 },
  title: { lineHeight: 26, textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: '#000',
  },
  kcal: { fontSize: 15, color: '#fff' },
  heading: {
    marginTop: 24,
    marginBottom: 4,
    paddingHorizontal: 16,
  },
}));
