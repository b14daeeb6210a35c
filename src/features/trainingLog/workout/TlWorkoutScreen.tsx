/*
 * Opens a workout and lets it be carried out, timed and finished. The screen first tries to open
 * it from what the store already holds, and looks once more when the log has loaded; only then
 * does it count as missing. `Workout` takes the opened values into `useWorkout`, and passes its
 * actions to the exercises and the series sheet through a context. The date, the timer and the
 * break report back through callbacks.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { DateSheet } from '@/components/dateWheel/DateSheet';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { KeepAwake } from '@/platform/KeepAwake';
import { showAlert } from '@/platform/showAlert';
import { signals } from '@/platform/signals';
import { classicLogPart, Tl_getAll } from '../actions';
import { getTemplate } from '../selectors';
import { UpdateSeries, type SeriesSheet } from './UpdateSeries';
import { useWorkout } from './useWorkout';
import { WorkoutBreak } from './WorkoutBreak';
import { WorkoutExercises, type ExercisesHandle } from './WorkoutExercises';
import { WorkoutTimer } from './WorkoutTimer';
import { openWorkout, WorkoutSeriesContext, type WorkoutValues } from './workoutValues';

/**
 * A workout from a plan (`templateID`), a saved one to correct (`trainingID`), or the unfinished one
 * (`getCurrent`), which needs no connection.
 */
export default function TlWorkoutScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const store = useStore<RootState>();
  const params = useRouteParams('TrainingLogWorkout') ?? {};
  // The store is read once here without subscribing, so later changes of the log don't replace a
  // workout that is open.
  const [opened, setOpened] = useState(() => openWorkout(store.getState(), params));
  // An open workout can do without the log.
  const log = useLoadedPart(classicLogPart, Tl_getAll, opened ? checkAuthError : manageErrors);
  const [isMissing, setIsMissing] = useState(false);

  // State is set while rendering, which is allowed because it ends itself: afterwards either
  // `opened` or `isMissing` is set and the condition no longer holds. The store is read again,
  // since the first look may have come before the log was there.
  if (!opened && !isMissing && log.status === 'loaded') {
    const found = openWorkout(store.getState(), params);
    if (found) setOpened(found);
    else setIsMissing(true);
  }

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <KeepAwake />
      {isMissing ? (
        <Missing isPlan={params.trainingID === undefined} />
      ) : (
        <Loaded of={{ ...log, isKnown: opened !== null }}>
          {opened && <Workout opened={opened} />}
        </Loaded>
      )}
    </View>
  );
}

/** Somebody has removed it, perhaps on another phone. */
function Missing({ isPlan }: { isPlan: boolean }) {
  const close = useCloseScreen();
  // As an effect event it sees the current props without being a dependency, so the effect with
  // its empty list doesn't run again when the screen renders anew, and the alert isn't repeated.
  const leave = useEffectEvent(() => {
    showAlert('', isPlan ? 'Nie ma już tego planu.' : 'Nie ma już tego treningu.');
    close();
  });
  useEffect(() => leave(), []);
  return null;
}

function Workout({ opened }: { opened: WorkoutValues }) {
  const styles = useStyles();
  const { workout, set, change, series, finish, isFinishing } = useWorkout(opened);
  const { title, type, exercisesList, date, dateStart, duration, breakEnd } = workout;
  // The plan is taken from the store by the workout's own `templateID`, so this also works for the
  // unfinished workout and for a correction, where the route names no plan.
  const template = useAppSelector((state) => getTemplate(state, workout.templateID));
  const list = useRef<ExercisesHandle>(null);
  const sheet = useRef<SeriesSheet>(null);

  useHeader({
    title,
    headerRight: () => <HeaderBtn label="Zakończ trening" handlePress={finish} />,
  });

  // Opens the sheet for one series. An index past the end means a new one: with two series, index
  // 2 gives empty texts and the units of the second; without any series the units are "kg".
  const selectSeries = (exerciseIndex: number, seriesIndex: number, scroll = false) => {
    const exercise = exercisesList[exerciseIndex];
    if (!exercise) return;
    const last = exercise.series.at(-1);
    const { reps, value, units } = exercise.series[seriesIndex] ?? {
      reps: '',
      value: '',
      units: last?.units ?? 'kg',
    };
    // The sheet is filled by a call and gets the values as they are at this moment.
    sheet.current?.init({
      exerciseIndex,
      seriesIndex,
      lastExercise: exerciseIndex === exercisesList.length - 1,
      image: exercise.image,
      reps,
      value,
      units,
    });
    if (scroll) list.current?.scrollToExercise(exerciseIndex);
  };
  // A date starts a break and `null` ends it, each with its own sound. `skipped` leaves out the
  // sound only; the new end is stored in either case.
  const startBreak = (end: Date | null, skipped = false) => {
    if (!skipped) signals.play(end ? 'beep' : 'dbeep');
    change({ breakEnd: end });
  };

  // The sheet stands inside the context as well, next to the list, so both can reach the same
  // actions.
  return (
    <WorkoutSeriesContext value={{ ...series, selectSeries }}>
      {/* What is changed while the workout is on its way would be lost. */}
      <View style={[styles.workout, isFinishing && styles.untouchable]}>
        <View style={styles.bar}>
          <WorkoutDate date={date} handleUpdate={(day) => change({ date: day })} />
          <WorkoutTimer
            duration={duration}
            dateStart={dateStart}
            handleStartTimer={() => set({ dateStart: new Date() })}
            handleUpdate={(fixed) => set({ dateStart: null, duration: fixed })}
          />
          <WorkoutBreak breakEnd={breakEnd} startBreak={startBreak} />
        </View>
        <WorkoutExercises
          ref={list}
          exercises={exercisesList}
          template={template}
          title={title}
          type={type}
        />
      </View>
      <UpdateSeries ref={sheet} />
    </WorkoutSeriesContext>
  );
}

type WorkoutDateProps = { date: string; handleUpdate: (date: string) => void };

/**
 * Shows the day of the workout and opens the sheet to change it; the chosen day goes up to
 * `Workout`, and comes back as `date`.
 */
function WorkoutDate({ date, handleUpdate }: WorkoutDateProps) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <PressableOpacity
        accessibilityLabel={`Data treningu: ${date}`}
        onPress={() => sheet.current?.open()}
        style={styles.date}
      >
        <Icon name="calendar" size={18} color={theme.colorPrimary} />
        <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.dateText}>
          {date}
        </Text>
      </PressableOpacity>
      <DateSheet ref={sheet} day={date} onChange={handleUpdate} />
    </>
  );
}

/**
 * The date takes the room that the timer and the break leave in the bar, and may shrink, its text
 * being cut to one line. `untouchable` blocks touches without changing the look.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  workout: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  date: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
  },
  dateText: { flexShrink: 1, fontSize: 14, color: theme.colorPrimary },
}));
