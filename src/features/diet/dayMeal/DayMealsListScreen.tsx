/*
 * Lists the recipes of all days held in the store, each as a row that opens its recipe. The rows
 * follow the store's order; nothing is sorted or filtered here. Loaded stands around the list and
 * gets the loading state, so waiting and failure are not handled in the rows. Each row prints its
 * day twice, in digits and as a phrase that depends on the current time and therefore has to be
 * worked out again as time passes.
 */
import { formatRelative } from 'date-fns/formatRelative';
import { pl } from 'date-fns/locale/pl';
import { ScrollView, View } from 'react-native';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { parseDate } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { DayMeal } from '../records';
import { hasEnergy } from './hasEnergy';
import { useLoadedDayMeals } from './useLoadedDayMeals';
import { Loaded } from '@/components/Loaded';

/** The recipes of all days. */
export default function DayMealsListScreen() {
  const styles = useStyles();
  const meals = useLoadedDayMeals();
  const days = useAppSelector(({ diet }) => diet.dayMeals.days);
  // The date is the key, so the days have to differ from one another. The last row is found by its
  // index and goes without a line below.
  return (
    <Loaded of={meals}>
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
    </Loaded>
  );
}

type DayMealItemProps = {
  /** "YYYY-MM-DD" */
  date: string;
  title: string;
  /** The address of the film's picture. */
  thumbnail?: string;
  /**
   * Shown, and read aloud, whenever hasEnergy accepts it, 0 included.
   */
  energy: DayMeal['energy'];
  /** The list ends here: no line below. */
  last: boolean;
};

/** One day's recipe in the list of all. */
function DayMealItem({ date, title, thumbnail, energy, last }: DayMealItemProps) {
  const styles = useStyles();
  // useEveryMinute is a hook although it is called amid the markup, so it must not be put under a
  // condition. It is needed because relativeDay reads the clock: the same date is "Dzisiaj" before
  // midnight and "Wczoraj" after it, with no change in the props.
  return (
    <View style={[styles.item, !last && styles.ruled]}>
      <View style={styles.header}>
        <View style={styles.dateBox}>
          <TextSemiBold style={styles.date}>{formatDay(date, 'dd/MM')}</TextSemiBold>
        </View>
        <Text style={styles.day}>{useEveryMinute(() => relativeDay(date))}</Text>
      </View>
      <PressableOpacity
        accessibilityLabel={hasEnergy(energy) ? `${title}, ${energy} kcal` : title}
        onPress={() => navigate('DayMealModal', { date, title })}
        style={styles.body}
      >
        {thumbnail ? (
          <Picture uri={thumbnail} placeholder="meal_placeholder" style={styles.picture} />
        ) : (
          <View style={styles.picture} />
        )}
        <View style={styles.texts}>
          {hasEnergy(energy) && <Text style={styles.energy}>{energy} kcal</Text>}
          <TextSemiBold style={styles.title}>{title}</TextSemiBold>
        </View>
      </PressableOpacity>
    </View>
  );
}

/** "Dzisiaj", "Wczoraj", "Ostatni wtorek"; further away than a week the date in digits. */
function relativeDay(day: string): string {
  const date = parseDate(day);
  // A day that cannot be parsed gives no phrase; formatRelative would throw on an invalid date.
  if (!date) return '';
  // The phrase goes on with the time: "dzisiaj o 00:00".
  const [phrase = ''] = formatRelative(date, new Date(), { locale: pl }).split(' o ');
  // The locale's phrases begin in lower case. On 6 May 2026, '2026-05-03' gives "ostatnia
  // niedziela o 00:00", is cut at " o " and becomes "Ostatnia niedziela". '2026-04-22' gives
  // "22.04.2026", which has no " o " and passes through unchanged.
  return phrase.charAt(0).toUpperCase() + phrase.slice(1);
}

/**
 * In texts, flex: 1 takes the width the picture leaves, so long titles wrap beside it.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  item: { gap: 10, paddingVertical: 16 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dateBox: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
  date: { fontSize: 14, color: theme.colorPrimary },
  day: { fontSize: 16, color: theme.colorSecondary },
  body: { flexDirection: 'row', gap: 14 },
  picture: {
    width: '33.33%',
    aspectRatio: 1.25,
    borderRadius: 12,
    backgroundColor: theme.bgLightSecond,
  },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  energy: { fontSize: 14, color: theme.colorThird },
  title: { fontSize: 17, lineHeight: 22, color: theme.colorPrimary },
}));
