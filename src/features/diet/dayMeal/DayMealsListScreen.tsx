import { ScrollView } from 'react-native';
import { Loading } from '@/components/Loading';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { DayMealItem } from './DayMealItem';

/** The recipes of all days. They are loaded by the widget that leads here and stays beneath. */
export default function DayMealsListScreen() {
  const styles = useStyles();
  const { days, pending } = useAppSelector(({ diet }) => diet.dayMeals);
  if (days.length === 0 && pending) return <Loading />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {days.map(({ date, title, energy, video }, index) => (
        <DayMealItem
          key={date}
          date={date ?? ''}
          title={title}
          thumbnail={video?.thumbnail}
          energy={energy}
          last={index === days.length - 1}
        />
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
}));
