/*
 * Draws one meal as a card with its picture, energy, hours and title, and turns presses into
 * navigation or a request to open a modal. The card holds no state: the list passes in whether the
 * meal is in the diary and receives an `OpenedModal` through `openModal`. Mode 'own' adds the swap
 * and diary controls, while 'partner' leaves just the two ways to the meal's own screen.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanMeal, PlanMode } from '../records';
import { DiaryControl, SwapControl } from './MealControls';

/** A modal for one of the day's meals. The meal stays while its modal closes. */
export type OpenedModal = { modal: 'diary' | 'swap' | null; meal: PlanMeal };

type Props = {
  /**
   * `memo` compares props by reference, so a changed meal must arrive as a new object; one altered
   * in place would leave the old card on screen.
   */
  meal: PlanMeal;
  mode: PlanMode;
  /** The diary holds this meal already. */
  inDiary?: boolean;
  /**
   * Takes the meal along with the modal's name, so one function serves all cards. It should keep
   * its identity between renders, or `memo` has no effect; `Meals` passes its state setter, which
   * does.
   */
  openModal: (opened: OpenedModal) => void;
};

/**
 * The card of one plan meal. The partner's can only be opened.
 *
 * `memo`, since React's compiler doesn't keep the cards of a list: so only the card whose meal changed is
 * drawn again.
 */
export const Meal = memo(function Meal({ meal, mode, inDiary = false, openModal }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, hours, label, title, img, replaced = false, nutritions } = meal;
  // Missing nutritions or a missing energy value are shown and spoken as 0 kcal.
  const energy = nutritions?.energy ?? 0;
  const isOwn = mode === 'own';
  // Shared by the card's body and the "Więcej" button, so both open the same screen. It hands over
  // the id and not the meal itself; hours "08:00" and label "Obiad" give the title "08:00 Obiad".
  const showMeal = () => navigate('DietPlanMeal', { id, title: `${hours} ${label}`, mode });

  return (
    <View style={styles.card}>
      <PressableOpacity
        accessibilityLabel={`${hours} ${label}, ${title}, ${energy} kcal`}
        onPress={showMeal}
        pressedOpacity={0.7}
        style={styles.body}
      >
        <View style={styles.pictureFrame}>
          <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
          <View style={styles.energyBadge}>
            <TextSemiBold style={styles.energy}>
              {energy} <Text style={styles.unit}>kcal</Text>
            </TextSemiBold>
          </View>
        </View>
        <View style={[styles.texts, isOwn && styles.belowSwap]}>
          <View style={styles.time}>
            <Icon name="time-outline" size={16} color={theme.colorSecondary} />
            <TextSemiBold style={styles.hours}>{hours}</TextSemiBold>
          </View>
          <Text style={styles.label}>{label}</Text>
          <TextSemiBold numberOfLines={2} style={styles.title}>
            {title}
          </TextSemiBold>
        </View>
      </PressableOpacity>
      {isOwn && (
        <SwapControl
          title={title}
          replaced={replaced}
          onPress={() => openModal({ modal: 'swap', meal })}
        />
      )}
      <View style={styles.footer}>
        <TextButton
          label="Więcej"
          spoken={`Więcej, ${title}`}
          icon="chevron-forward"
          iconSize={16}
          color={theme.colorPrimary}
          fontSize={15}
          onPress={showMeal}
          style={styles.more}
        />
        {isOwn && (
          <DiaryControl
            title={title}
            inDiary={inDiary}
            onPress={() => openModal({ modal: 'diary', meal })}
          />
        )}
      </View>
    </View>
  );
});

/**
 * `belowSwap` keeps the texts clear of the swap button, which lies over the card's corner. The
 * body's padding of 12 plus 36 starts them at 48, just where the button's touch area ends: 4 from
 * the top plus a height of 44. Change these numbers together with `touchArea` in the controls.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.bg,
  },
  body: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 12 },
  pictureFrame: { alignSelf: 'flex-start' },
  picture: { width: 150, aspectRatio: 1.4, borderRadius: 12, backgroundColor: '#d3d5e0' },
  energyBadge: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    paddingVertical: 1,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  energy: { fontSize: 16, lineHeight: 20, color: '#000' },
  unit: { fontSize: 12 },
  texts: { flex: 1 },
  belowSwap: { paddingTop: 36 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  hours: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  label: { fontSize: 14, lineHeight: 18, color: theme.inputPlaceholder },
  title: { marginTop: 4, fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    paddingTop: 8,
  },
  more: { gap: 4, minWidth: 44 },
}));
