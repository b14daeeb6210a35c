/*
 * Shows the meals of one day as rows of picture tiles and reports a pressed tile's id together
 * with the plan it came from. Both rows are read from the store for the same date, and the
 * partner's row with its heading is left out when that list is empty. The selection isn't kept
 * here: the mark follows the id and mode that the caller passes, so it moves when the page has
 * taken over the new meal.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { today } from '@/core/dates/day';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../parts/SectionTitle';
import type { PlanMeal, PlanMode } from '../records';
import { getDayDietPlanMeals } from '../selectors';

type Props = {
  /** The shown one. */
  meal: Partial<PlanMeal>;
  mode: PlanMode;
  /**
   * The mode goes along with the id because a press in the partner's row also changes whose plan
   * the page shows.
   */
  changeMeal: (id: string, mode: PlanMode) => void;
};

/** Pictures of all meals of the day; a press shows that meal on this page. */
export function OtherMeals({ meal: { id, date = today() }, mode, changeMeal }: Props) {
  const styles = useStyles();
  // A meal without a date, such as one still loading, falls back to today through the default in
  // the parameters.
  const ownMeals = useAppSelector((state) => getDayDietPlanMeals(state, date, 'own'));
  const partnerMeals = useAppSelector((state) => getDayDietPlanMeals(state, date, 'partner'));
  return (
    <View style={styles.section}>
      <SectionTitle>W tym dniu w Twojej diecie</SectionTitle>
      <MealTiles
        meals={ownMeals}
        selectedID={mode === 'own' ? id : undefined}
        onChoose={(chosen) => changeMeal(chosen, 'own')}
      />
      {partnerMeals.length > 0 && (
        <>
          <Heading size={15} style={styles.partner}>
            Posiłki partnera
          </Heading>
          <MealTiles
            meals={partnerMeals}
            selectedID={mode === 'partner' ? id : undefined}
            onChoose={(chosen) => changeMeal(chosen, 'partner')}
          />
        </>
      )}
    </View>
  );
}

type MealTilesProps = {
  meals: PlanMeal[];
  /** The one to mark. */
  selectedID?: string;
  onChoose: (id: string) => void;
};

/** A row of meals, as their pictures. */
function MealTiles({ meals, selectedID, onChoose }: MealTilesProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {meals.map(({ id, title, img }) => {
        // In the row of the plan that isn't shown, selectedID is undefined and equals no string
        // id, so no tile there is marked.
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
 * The row's margin of -4 cancels the tiles' padding of 4, so the outer pictures end where the
 * title and the section do. In a section 328 wide the row gets 336; three tiles take 112 each, and
 * their pictures are 104 wide and about 69 high.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: 8 },
  partner: { marginTop: 4, lineHeight: 20 },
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
