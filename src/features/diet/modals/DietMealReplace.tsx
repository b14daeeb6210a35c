import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanMeal } from '../records';
import { MealProposals } from './mealReplace/MealProposals';
import { Selected } from './proposals/Selected';

type Props = { isOpen: boolean; onClose: () => void; meal: PlanMeal };

/** Swaps a meal of the user's own plan for another one that the service proposes. */
export function DietMealReplace({ isOpen, onClose, meal }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { img, hours, label, title } = meal;
  return (
    <ModalCard label="Wymiana posiłku" isOpen={isOpen} onClose={onClose} tall>
      {/* Lives as long as one opening. A leaving card hides it anyway. */}
      {isOpen && (
        <>
          <Selected
            picture={<Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />}
          >
            <View style={styles.time}>
              <Icon name="time-outline" size={18} color={theme.colorThird} />
              <Text style={styles.timeText}>
                {hours} {label}
              </Text>
            </View>
            <TextSemiBold style={styles.title}>{title}</TextSemiBold>
          </Selected>
          <MealProposals meal={meal} onClose={onClose} />
        </>
      )}
    </ModalCard>
  );
}

const useStyles = makeStyles((theme) => ({
  picture: { width: 120, aspectRatio: 1.5, borderRadius: 8, backgroundColor: '#d3d5e0' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  timeText: { flex: 1, fontSize: 14, color: theme.colorThird },
  title: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
}));
