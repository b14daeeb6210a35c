/*
 * Lists the slots of `mealsSchema` with the energy logged in each on the given day, and logs the
 * plan's meal in the one that is pressed. The energy comes from the store, while `useLoadedDiary`
 * tells whether it is known yet. A press goes from `DiarySlot` through the one-press hook to
 * `add`, which dispatches the request, closes and then calls `RequestInAppReview`. The key and the
 * unseen additions are fixed at mount, so a separate addition needs a new mount.
 */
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
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import type { PlanMeal } from '../records';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useIfThere } from '@/core/useIfThere';
import { uuidv4 } from '@/core/uuidv4';
import { addOnce, unseenAdditions } from '@/features/dietLog/actions/addOnce';
import { useState } from 'react';
import { RequestInAppReview } from './requestInAppReview';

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
  // The initializer runs at mount only, so presses within one mount share this key, whichever slot
  // they are on.
  const [key] = useState(uuidv4);
  // The function itself is passed, not its result: this too is taken once at mount and stays the
  // same through later renders.
  const [unseen] = useState(unseenAdditions);
  const { meals: energyBySlot } = useAppSelector((state) => getMealsByDate(state, day));
  const close = useIfThere(onClose);
  // Separates an empty slot from one not read yet: a known diary without an entry for the slot
  // gives 0, an unknown one gives undefined.
  const { isKnown } = useLoadedDiary();
  // The order matters: if the dispatch rejects, neither the closing nor the review call is
  // reached. The review call isn't awaited, so the promise of `add` doesn't wait for it.
  const add = async (lp: number) => {
    await dispatch(addOnce(key, planMealRequest(meal, day, lp), unseen));
    close();
    void RequestInAppReview();
  };

  return (
    <OnePressAtATime covers>
      <Text accessibilityRole="header" style={styles.title}>
        {'Oznacz ten posiłek jako zjedzony \nw dzienniku dietetycznym.'}
      </Text>
      <View style={styles.slots}>
        {mealsSchema.map(({ lp, name }) => (
          <DiarySlot
            key={lp}
            name={name}
            energy={isKnown ? (energyBySlot[lp] ?? 0) : undefined}
            add={() => add(lp)}
          />
        ))}
      </View>
    </OnePressAtATime>
  );
}

type DiarySlotProps = {
  name: string;
  /** kcal logged there so far, once the diary was read. */
  energy: number | undefined;
  add: () => Promise<void>;
};

function DiarySlot({ name, energy, add }: DiarySlotProps) {
  const styles = useStyles();
  const theme = useTheme();
  // The test is for undefined and not for a falsy value, as 0 must still give a text. While this
  // is empty, the spoken label is the slot's name alone.
  const logged = energy === undefined ? '' : `${toHundredths(energy)} kcal`;
  const { press } = useOnePressAtATime(add);
  return (
    <PressableOpacity
      accessibilityLabel={logged ? `${name}, ${logged}` : name}
      onPress={press}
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

/**
 * The name takes the free width, which pushes the energy and the plus sign to the right edge.
 */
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
