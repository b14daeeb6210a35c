import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { FailureNotice } from '@/components/FailureNotice';
import { Loading } from '@/components/Loading';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { KeepAwake } from '@/platform/KeepAwake';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { WorkoutStopwatch } from './clock/WorkoutStopwatch';
import { loadCurrentWorkout, loadFromTemplate, loadFromWorkouts } from './loadWorkout';
import { runningSaves } from './runningSaves';
import { WorkoutDate } from './sheets/WorkoutDate';
import { WorkoutDuration } from './sheets/WorkoutDuration';
import { useKeptWorkout } from './useKeptWorkout';
import { WorkoutContent } from './WorkoutContent';
import { createWorkoutForm, WorkoutFormContext, type WorkoutForm } from './workoutForm';
import { WorkoutHeader } from './WorkoutHeader';

/**
 * A workout from a template (`templateId`), a saved one to correct (`id`), or, without parameters,
 * the unfinished one. What it was opened with counts once: an open form is never replaced.
 */
export default function Tl23WorkoutScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { id, templateId } = useRouteParams('TrainingLog23Workout') ?? {};
  const store = useStore<RootState>();

  const close = useCloseScreen();
  const isResumed = (id ?? templateId ?? null) === null;

  const load = () => {
    const state = store.getState();
    if (isResumed) return loadCurrentWorkout(state);
    return id === undefined || id === null
      ? loadFromTemplate(state, templateId!)
      : loadFromWorkouts(state, id);
  };
  const open = () => {
    const workout = load();
    return workout && !runningSaves.find(workout) ? createWorkoutForm(workout) : null;
  };
  const [form, setForm] = useState(open);

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <KeepAwake />
      {form ? (
        <OpenWorkout form={form} />
      ) : (
        <Awaited
          retry={async () => {
            await runningSaves.find(load() ?? {})?.catch(() => undefined);
            const opened = open();
            setForm(opened);
            if (!opened && isResumed) close(); // it has just been saved
            return opened !== null || isResumed;
          }}
        />
      )}
    </View>
  );
}

function OpenWorkout({ form }: { form: WorkoutForm }) {
  useKeptWorkout(form);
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

/** Until the log has loaded, or the workout's save has ended. */
function Awaited({ retry }: { retry: () => Promise<boolean> }) {
  const theme = useTheme();
  const close = useCloseScreen();
  const [isMissing, setIsMissing] = useState(false);
  const isLoading = useLoadedPart(tl23Part, tl23GetAll);
  const look = useEffectEvent(() => retry().then((isThere) => setIsMissing(!isThere)));
  useEffect(() => {
    if (!isLoading) look();
  }, [isLoading]);

  if (!isMissing) return <Loading />;
  return (
    <FailureNotice
      text="Nie ma już tego treningu."
      color={theme.colorPrimary}
      backgroundColor="transparent"
      actionLabel="Wróć"
      handleAction={close}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
