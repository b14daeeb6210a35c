/*
 * Shows a red bar while the store holds an unfinished workout, with one button to go on and one to
 * give it up. Mounting dispatches the action that initialises the current training, and the bar
 * then follows whatever the selector returns. Giving up needs a confirmation and saves null in
 * place of the workout.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { askToRemove } from '@/components/alerts/askToRemove';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { Tl_initCurrentTraining, Tl_saveCurrentTraining } from '../actions';
import { getCurrentTraining } from '../selectors';

/** Offers to go on with the workout that was left unfinished. */
export function TlCurrentTraining() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const current = useAppSelector(getCurrentTraining);
  // Runs on mounting, as dispatch stays the same. A failure is swallowed here: the bar goes on
  // showing what the store has, and no unhandled rejection is left.
  useEffect(() => {
    dispatch(Tl_initCurrentTraining()).catch(() => undefined);
  }, [dispatch]);

  // Comes after the hooks, which must run in each render, with or without a workout.
  if (!current) return null;
  // The question is awaited, so nothing is dispatched until the user has answered; a refusal
  // leaves the workout as it was.
  const abandon = async () => {
    const isMeant = await askToRemove(
      'Czy na pewno chcesz zrezygnować z dokończenia tego treningu? utracisz wszystkie wprowadzone w nim dane.',
      { yes: 'Tak, rezygnuję!' },
    );
    if (isMeant) dispatch(Tl_saveCurrentTraining(null));
  };
  // Resuming passes getCurrent in place of an id, unlike editing a saved training, which passes
  // its trainingID.
  return (
    <View style={styles.bar}>
      <PressableOpacity
        accessibilityLabel={`Dokończ trening ${current.title}`}
        onPress={() => navigate('TrainingLogWorkout', { getCurrent: true })}
        style={styles.resume}
      >
        <Icon name="play" size={40} color="#fff" />
        <View style={styles.texts}>
          <Text style={styles.label}>Dokończ trening</Text>
          <TextBlack numberOfLines={1} style={styles.title}>
            {current.title}
          </TextBlack>
        </View>
      </PressableOpacity>
      <PressableOpacity
        accessibilityLabel="Zrezygnuj z treningu"
        onPress={() => void abandon()}
        style={styles.close}
      >
        <Icon name="close-circle" size={40} color="#fff" />
      </PressableOpacity>
    </View>
  );
}

/**
 * The colours don't depend on the theme. The closing part is as wide as the bar's minimum height,
 * 64, and stretches with it; its thin black, 31 of 255, darkens the red by about 12 percent.
 */
const useStyles = makeStyles(() => ({
  bar: { flexDirection: 'row', minHeight: 64, backgroundColor: '#d41313' },
  resume: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, minWidth: 0 },
  label: { fontSize: 12, textTransform: 'uppercase', color: '#fff' },
  title: { fontSize: 18, color: '#fff' },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    backgroundColor: '#0000001f',
  },
}));
