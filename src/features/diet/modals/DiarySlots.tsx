import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { toHundredths } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { planMealRequest } from '@/features/dietLog/planMealRequest';
import { getMealsByDate } from '@/features/dietLog/selectors';
import { mealsSchema } from '@/features/dietLog/tables';
import { useAddProduct } from '@/features/dietLog/useAddProduct';
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import { LoadingLayer } from '@/components/LoadingLayer';
import type { PlanMeal } from '../records';
import { useSaving } from './useSaving';

type Props = {
  meal: PlanMeal;
  /** The day of the diary. */
  day: string;
  onClose: () => void;
};

/** The slots of a diary day: a press logs the meal there. */
export function DiarySlots({ meal, day, onClose }: Props) {
  const styles = useStyles();
  const addProduct = useAddProduct();
  const { meals: energyBySlot } = useAppSelector((state) => getMealsByDate(state, day));
  const { isSaving, save } = useSaving(onClose);
  useLoadedDiary();

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {'Oznacz ten posiłek jako zjedzony \nw dzienniku dietetycznym.'}
      </Text>
      <View style={styles.slots}>
        {mealsSchema.map(({ lp, name }) => (
          <DiarySlot
            key={lp}
            name={name}
            energy={energyBySlot[lp] ?? 0}
            onPress={() => save(() => addProduct(planMealRequest(meal, day, lp)))}
          />
        ))}
      </View>
      {isSaving && <LoadingLayer />}
    </>
  );
}

type DiarySlotProps = {
  name: string;
  /** kcal logged there so far. */
  energy: number;
  onPress: () => void;
};

function DiarySlot({ name, energy, onPress }: DiarySlotProps) {
  const styles = useStyles();
  const theme = useTheme();
  const logged = `${toHundredths(energy)} kcal`;
  return (
    <PressableOpacity
      accessibilityLabel={`${name}, ${logged}`}
      onPress={onPress}
      style={styles.slot}
    >
      <TextSemiBold style={styles.name}>{name}</TextSemiBold>
      <Text style={[styles.energy, energy === 0 && styles.nothing]}>{logged}</Text>
      <View style={styles.circle}>
        <Icon name="add" size={20} color={theme.colorPrimary} />
      </View>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  title: {
    paddingTop: 12,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  slots: { paddingHorizontal: 16, paddingBottom: 8 },
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  name: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  energy: { fontSize: 16, color: theme.colorPrimary },
  nothing: { color: theme.inputPlaceholder },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
  },
}));
