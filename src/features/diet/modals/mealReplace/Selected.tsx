/*
 * Shows the meal about to be replaced: its picture, the time and label of its place in the day,
 * and its title. It only reads the meal and offers nothing to press.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanMeal } from '../../records';

/** The meal that is being replaced. */
export function Selected({ meal }: { meal: Partial<PlanMeal> }) {
  // The meal is partial, so any field may be absent. React draws nothing for undefined: a meal
  // with a title alone keeps the clock icon, with no hours or label beside it.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.selected}>
      <Picture uri={meal.img} placeholder="meal_placeholder" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.time}>
          <Icon name="time-outline" size={18} color={theme.colorThird} />
          <Text style={styles.timeText}>
            {meal.hours} {meal.label}
          </Text>
        </View>
        <TextSemiBold style={styles.title}>{meal.title}</TextSemiBold>
      </View>
    </View>
  );
}

/**
 * A picture 120 wide at a ratio of 1.5 is 80 high. The texts take the remaining width, so a long
 * title wraps instead of pushing the picture aside.
 */
const useStyles = makeStyles((theme) => ({
  selected: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  picture: { width: 120, aspectRatio: 1.5, borderRadius: 8, backgroundColor: '#d3d5e0' },
  texts: { flex: 1, gap: 4 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  timeText: { flex: 1, fontSize: 14, color: theme.colorThird },
  title: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
}));
