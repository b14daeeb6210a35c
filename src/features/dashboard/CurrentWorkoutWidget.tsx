/*
 * Restores an unfinished workout into the store and offers it in a bar, to be resumed or given up.
 * The outer component dispatches the restoring and reads the result through a selector; only when
 * that yields a workout is `Offer` mounted, which then starts to load the log. Giving up passes
 * through a confirmation before the workout is handed to `tl23GiveUp`.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { tl23GetAll, tl23Part } from '@/features/trainingLog23/actions/tl23GetAll';
import { tl23GiveUp, tl23RestoreWorkouts } from '@/features/trainingLog23/actions/workouts';
import type { Tl23CurrentWorkout } from '@/features/trainingLog23/records';
import { tl23Unfinished } from '@/features/trainingLog23/selectors';
import { clearStopwatchNotification } from '@/features/trainingLog23/workout/clock/stopwatchNotification';
import { showAlert } from '@/platform/showAlert';

/** Brings an unfinished workout back, for whoever was interrupted: by a call, a dead battery. */
export function CurrentWorkoutWidget() {
  const dispatch = useAppDispatch();
  const workout = useAppSelector(tl23Unfinished);
  const userEmail = useAppSelector(({ auth }) => auth.userEmail);
  // `userEmail` isn't used inside, but has to be a dependency: after a change of account the
  // restoring must run again for the new one.
  useEffect(() => {
    // A failed restoring stays silent, and the bar then depends on what the store already holds.
    dispatch(tl23RestoreWorkouts()).catch(() => undefined);
  }, [dispatch, userEmail]);
  // `Offer` is a component of its own so that its loading hook runs only while there is something
  // to offer; a hook can't be called conditionally here.
  return workout && <Offer workout={workout} />;
}

function Offer({ workout }: { workout: Tl23CurrentWorkout }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Whoever goes on needs the log only at the end: the offer doesn't wait for it.
  useLoadedPart(tl23Part, tl23GetAll, checkAuthError);

  // Reached only through the confirming button. The notification is cleared without waiting for
  // the dispatch.
  const abandon = () => {
    dispatch(tl23GiveUp(workout));
    void clearStopwatchNotification();
  };
  // The title is empty and the question is the message. "Nie" has no handler, so it leaves the
  // workout as it is.
  const askToAbandon = () =>
    showAlert(
      '',
      'Czy na pewno chcesz zrezygnować z dokończenia tego treningu? utracisz wszystkie wprowadzone w nim dane.',
      [
        { text: 'Nie', style: 'cancel' },
        { text: 'Tak, rezygnuję!', style: 'destructive', onPress: abandon },
      ],
    );

  // A workout without an id opens the screen with no params at all, instead of an `id` that is
  // undefined.
  const { id } = workout;
  const resume = () => navigate('TrainingLog23Workout', id ? { id } : undefined);

  return (
    <View style={styles.bar}>
      <PressableOpacity onPress={resume} style={styles.resume}>
        <View style={styles.texts}>
          <TextSemiBold style={styles.call}>Kliknij i dokończ trening</TextSemiBold>
          <Text numberOfLines={1} style={styles.title}>
            {workout.title ?? 'Brak tytułu'}
          </Text>
        </View>
        <Icon name="hourglass" size={32} color="#fff" />
      </PressableOpacity>
      <View style={styles.divider} />
      <IconButton
        icon="close"
        label="Zrezygnuj z treningu"
        size={60}
        iconSize={32}
        color="#fff"
        action={askToAbandon}
      />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#00aaba' },
  resume: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingVertical: 6,
    paddingHorizontal: 16,
  },
  texts: { flex: 1 },
  call: { fontSize: 16, color: '#fff' },
  title: { fontSize: 14, color: '#fff' },
  divider: { width: 1, height: 40, backgroundColor: '#fff' },
}));
