/*
 * Lists the slots of one diary day with the energy logged in each, and logs a plan meal into the
 * slot that is pressed. The rows come from mealsSchema and the sums from the store, so a slot with
 * nothing in it still gets a row. A press builds a request from the meal, the day and the slot's
 * lp and dispatches it inside save.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { addProduct } from '@/features/dietLog/actions/changeEntry';
import { planMealRequest } from '@/features/dietLog/planMealRequest';
import { getMealsByDate } from '@/features/dietLog/selectors';
import { mealsSchema } from '@/features/dietLog/tables';
import { LoadingLayer } from '../../parts/LoadingLayer';
import type { PlanMeal } from '../../records';
import { useSaving } from '../useSaving';
import { DiarySlot } from './DiarySlot';

type Props = {
  meal: PlanMeal;
  /** The day of the diary. */
  day: string;
  onClose: () => void;
};

/** The slots of a diary day: a press logs the meal there. */
export function DiarySlots({ meal, day, onClose }: Props) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The sums are keyed by the slot's lp. A slot without a key reads as 0 in the rows, not as an
  // empty label.
  const { meals: energyBySlot } = useAppSelector((state) => getMealsByDate(state, day));
  // The press handler doesn't close anything itself: onClose is left to useSaving, since a failed
  // save has to leave the modal open.
  const { isSaving, save } = useSaving(onClose);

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
            onPress={() => save(() => dispatch(addProduct(planMealRequest(meal, day, lp))))}
          />
        ))}
      </View>
      {isSaving && <LoadingLayer />}
    </>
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
}));
