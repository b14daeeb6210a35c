import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getDayMeal } from '../selectors';
import { DayMealPreview, PREVIEW_RATIO } from './DayMealPreview';
import { useLoadedDayMeals } from './useLoadedDayMeals';

/** The recipe of the day, or the latest one there is, and the way to the others. */
export function DayMealWidget() {
  const styles = useStyles();
  const theme = useTheme();
  const day = useCurrentDay();
  const isLoading = useLoadedDayMeals(day);
  const isPending = useAppSelector(({ diet }) => diet.dayMeals.pending); // for another widget
  const meal = useAppSelector((state) => getDayMeal(state, day));
  const isAwaited = meal.date === null && (isLoading || isPending);

  return (
    <View style={styles.widget}>
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        Posiłek dnia
      </TextSemiBold>
      <Text style={styles.date}>{formatDay(meal.date ?? '', 'EEEE, d MMMM yyyy')}</Text>
      {isAwaited ? (
        <View style={styles.awaited}>
          <Loading />
        </View>
      ) : (
        <DayMealPreview meal={meal} />
      )}
      <PressableOpacity
        // The list lives in the Diet tab, which may not have been opened yet.
        onPress={() => navigate('Diet', { screen: 'DayMealsList', initial: false })}
        style={styles.others}
      >
        <Icon name="restaurant" size={18} color={theme.colorPrimary} />
        <TextSemiBold style={styles.othersLabel}>Zobacz pozostałe posiłki</TextSemiBold>
        <Icon name="chevron-forward" size={18} color={theme.colorPrimary} />
      </PressableOpacity>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  widget: { padding: 16 },
  title: { fontSize: 22, lineHeight: 28, color: theme.colorPrimary },
  date: { marginBottom: 12, fontSize: 15, lineHeight: 20, color: theme.colorThird },
  awaited: { aspectRatio: PREVIEW_RATIO },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 12,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 24,
    backgroundColor: theme.bgLight,
  },
  othersLabel: { fontSize: 16, color: theme.colorPrimary },
}));
