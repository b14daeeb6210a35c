/*
 * Opens a workout and shares it with the parts of the screen as a form in a context. The route's
 * parameters decide where it is loaded from, and a form is made only if no save of that workout is
 * running. With a form, `OpenWorkout` shows it and watches the store for corrections made
 * elsewhere; without one, `Awaited` waits for the log and for a running save, then tries again.
 * The form's `key` is also the React key, so a form with another key mounts everything beneath it
 * anew.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { isOnItsWay, type LoadStatus } from '@/core/loading/useLoaded';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { KeepAwake } from '@/platform/KeepAwake';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { MissingWorkout } from '../parts/MissingWorkout';
import { WorkoutStopwatch } from './clock/WorkoutStopwatch';
import {
  loadCurrentWorkout,
  loadFromTemplate,
  loadFromWorkouts,
  savedText,
  wasCorrectedElsewhere,
} from './loadWorkout';
import { runningSaves } from './runningSaves';
import { WorkoutDate } from './sheets/WorkoutDate';
import { WorkoutDuration } from './sheets/WorkoutDuration';
import { useKeptWorkout } from './useKeptWorkout';
import { WorkoutContent } from './WorkoutContent';
import { createWorkoutForm, WorkoutFormContext, type WorkoutForm } from './workoutForm';
import { WorkoutHeader } from './WorkoutHeader';

/**
 * A workout from a template (`templateId`), a saved one to correct (`id`), or, without parameters, the
 * unfinished one. They are read once: only a correction on another screen makes the form anew.
 */
export default function Tl23WorkoutScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { id, templateId } = useRouteParams('TrainingLog23Workout') ?? {};
  const store = useStore<RootState>();

  // Reads the store at the moment of the call instead of subscribing to it, so a change in the log
  // does not by itself replace a form in use. `id` wins if both parameters are given.
  const load = () => {
    const state = store.getState();
    if (isPresent(id)) return loadFromWorkouts(state, id);
    return isPresent(templateId) ? loadFromTemplate(state, templateId) : loadCurrentWorkout(state);
  };
  // Null when the workout is not found or its save is still running. Either way `Awaited` takes
  // over, and it waits for the save to end before it calls this again.
  const open = () => {
    const workout = load();
    return workout && !runningSaves.find(workout) ? createWorkoutForm(workout) : null;
  };
  // Passed uncalled, so React runs it for the first render only. `openAnew` hands the same
  // function to `setForm`, which runs it as an updater and stores the fresh result.
  const [form, setForm] = useState(open);

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <KeepAwake />
      {form ? (
        <OpenWorkout key={form.get().key} form={form} openAnew={() => setForm(open)} />
      ) : (
        <Awaited
          runningSave={() => runningSaves.find(load() ?? {})}
          open={() => {
            // Called here rather than inside `setForm`, because `Awaited` needs to know at once
            // whether a workout was found.
            const opened = open();
            setForm(opened);
            return opened !== null;
          }}
        />
      )}
    </View>
  );
}

/**
 * Compares with undefined and null instead of testing for truth, so an id of 0 would count as
 * given.
 */
const isPresent = (id: RecordId | null | undefined): id is RecordId =>
  id !== undefined && id !== null;

type OpenProps = { form: WorkoutForm; openAnew: () => void };

function OpenWorkout({ form, openAnew }: OpenProps) {
  const store = useStore<RootState>();
  useKeptWorkout(form);
  useUpToDate(tl23GetAll);
  // The baseline for `look`: how the saved workout read when this form was mounted. It must stay
  // fixed, or a later correction would have nothing to differ from.
  const [saved] = useState(() => savedText(store.getState(), form.get()));
  const look = () => {
    if (wasCorrectedElsewhere(store.getState(), form.get(), saved)) openAnew();
  };
  useOnReturn(look);
  // The log may bring it from another phone, or as this form has just saved it.
  const now = useAppSelector((state) => savedText(state, form.get()));
  useReloadOnChange(now, () => {
    const workout = form.get();
    // A change that arrives while this workout's save is running, or after it is over, may be the
    // work of that very save, so it must not replace the form.
    if (!runningSaves.find(workout) && !runningSaves.isOver(workout)) look();
  });
  return (
    <WorkoutFormContext value={form}>
      <WorkoutHeader />
      <WorkoutContent />
      <WorkoutStopwatch />
      <WorkoutDate />
      <WorkoutDuration />
    </WorkoutFormContext>
  );
}

type AwaitedProps = {
  /**
   * The save of the awaited workout, or undefined if none is running.
   */
  runningSave: () => Promise<unknown> | undefined;
  /** False when there is no such workout. */
  open: () => boolean;
};

/** Until the log has loaded, or the workout's save has ended. */
function Awaited({ runningSave, open }: AwaitedProps) {
  const styles = useStyles();
  const close = useCloseScreen();
  const { status, reload } = useLoadedPart(tl23Part, tl23GetAll);
  const hasFailed = useAppSelector((state) => tl23Part(state).failed) || status === 'error';
  /** How the log stood when the workout was last looked for in vain. */
  const [missingIn, setMissingIn] = useState<LoadStatus>();

  // An effect event sees the latest `runningSave` and `open` without making them dependencies.
  // Both are new functions in each render of the screen, so as dependencies they would start the
  // search over and over.
  const look = useEffectEvent(async () => {
    const save = runningSave();
    // Waits until the save ends, whichever way. Without the catch, a failed save would reject here
    // and `open` would not be tried.
    await save?.catch(() => undefined);
    const isOpen = open();
    if (!isOpen && save) close(); // it has just been saved
    return isOpen;
  });
  useEffect(() => {
    // Keeps the status of the vain search instead of a plain flag. When a reload changes the
    // status, say from 'error', the two differ and the loading sign returns until the next search
    // has ended.
    if (!isOnItsWay(status)) void look().then((isOpen) => !isOpen && setMissingIn(status));
  }, [status]);

  return (
    <>
      <View style={styles.header}>
        <HeaderIconBtn icon="arrow-back" label="Wróć" handlePress={close} />
      </View>
      <View style={styles.screen}>
        {missingIn !== status ? (
          <Loading />
        ) : hasFailed ? (
          <LoadingError handleAction={reload} />
        ) : (
          <MissingWorkout />
        )}
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  header: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 8 },
}));
