import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getFavoritesExercises } from '../selectors';
import { ExercisesList } from './ExercisesList';

/** The exercises that the user has marked. */
export function FavoritesScreen() {
  const styles = useStyles();
  const items = useAppSelector(getFavoritesExercises);
  if (items.length > 0) return <ExercisesList items={items} />;
  return (
    <View style={styles.empty}>
      <TextSemiBold style={styles.title}>Tu pojawią się Twoje ulubione ćwiczenia.</TextSemiBold>
      <Text style={styles.text}>
        {'Przeglądaj atlas ćwiczeń i oznacz te ćwiczenia,\nna których Ci najbardziej zależy.'}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 24,
    backgroundColor: theme.bg,
  },
  title: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
