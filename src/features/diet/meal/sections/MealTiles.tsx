/*
 * Draws one picture per meal, side by side, and reports a press with that meal's id. It keeps no
 * selection of its own: the caller passes `selectedID`, and the matching tile gets a tint, a check
 * mark and the selected state for screen readers. A press therefore moves the mark only once the
 * caller passes a new `selectedID`.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMeal } from '../../records';

type Props = {
  meals: PlanMeal[];
  /** The one to mark. */
  selectedID?: string;
  onChoose: (id: string) => void;
};

/** A row of meals, as their pictures. */
export function MealTiles({ meals, selectedID, onChoose }: Props) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {meals.map(({ id, title, img }) => {
        // An undefined `selectedID` marks no meal, which lets a caller with two rows mark a meal
        // in just one of them.
        const selected = id === selectedID;
        return (
          <PressableOpacity
            key={id}
            accessibilityRole="tab"
            accessibilityLabel={title}
            aria-selected={selected}
            onPress={() => onChoose(id)}
            style={[styles.tile, selected && styles.selected]}
          >
            <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
            {selected && (
              <View style={styles.mark}>
                <Icon name="checkmark-circle" size={18} color="#000" />
              </View>
            )}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The row's margin of -4 cancels the tiles' padding of 4, so the outer pictures line up with what
 * is around the row, while neighbouring pictures stay 8 apart.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', marginHorizontal: -4 },
  tile: {
    flex: 1,
    justifyContent: 'center',
    maxWidth: 130, // a day of one meal
    minHeight: 48,
    padding: 4,
    borderRadius: 10,
  },
  selected: { backgroundColor: theme.mode === 'light' ? '#f7f8f9' : theme.bgLightSecond },
  picture: { width: '100%', aspectRatio: 1.5, borderRadius: 8 },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderRadius: 10,
    backgroundColor: '#fff',
  },
}));
