/*
 * Draws one row of the list of daily recipes: the day in digits and in words, above a pressable
 * picture with the energy and the title. The row keeps no state and takes plain values instead of
 * a whole record, so its parent decides what an absent date turns into. The date is printed in the
 * box, turned into a phrase by relativeDay, and sent along with the title when a press opens
 * DayMealModal.
 */
import { View } from 'react-native';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import type { DayMeal } from '../records';
import { hasEnergy } from './hasEnergy';
import { relativeDay } from './relativeDay';

type Props = {
  /** "YYYY-MM-DD" */
  date: string;
  title: string;
  /** The address of the film's picture. */
  thumbnail?: string;
  energy: DayMeal['energy'];
  /** The list ends here: no line below. */
  last: boolean;
};

/** One day's recipe in the list of all. */
export function DayMealItem({ date, title, thumbnail, energy, last }: Props) {
  const styles = useStyles();
  // hasEnergy guards both the spoken label and the printed line, so the two agree. A bare "energy
  // &&" would not do: 0 is falsy, and React Native does not accept a 0 rendered outside a Text.
  return (
    <View style={[styles.item, !last && styles.ruled]}>
      <View style={styles.header}>
        <View style={styles.dateBox}>
          <TextSemiBold style={styles.date}>{formatDay(date, 'dd/MM')}</TextSemiBold>
        </View>
        <Text style={styles.day}>{relativeDay(date)}</Text>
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

/**
 * The picture's box has the same size with or without an address, so the titles line up from row
 * to row. In a body 360 wide it is about 120 by 96.
 */
const useStyles = makeStyles((theme) => ({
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
