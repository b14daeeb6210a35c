/*
 * Shows the meal to be replaced and, under it, the meals that the service proposes for the same
 * place in the plan. `MealProposals` gives `Proposals` a loader, which asks by date and number,
 * and a renderer, which turns each option into a `MealProposal`. Choosing one sends the change
 * through `save`, which awaits the dispatched `replaceMeal` and then closes the modal.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { replaceMeal } from '../actions/changeMeal';
import type { PlanMeal, PlanMealReplacementOption } from '../records';
import { getMealPlanReplaceMealAPI } from '../requests';
import { ChooseBtn, DefaultBadge, Proposals, Selected } from './Proposals';

type Props = { isOpen: boolean; onClose: () => void; meal: PlanMeal };

/** Swaps a meal of the user's own plan for another one that the service proposes. */
export function DietMealReplace({ isOpen, onClose, meal }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { img, hours, label, title } = meal;
  return (
    <ModalCard label="Wymiana posiłku" isOpen={isOpen} onClose={onClose} tall>
      {/* Made anew at each opening. While the card closes it hides this anyway. */}
      {isOpen && (
        <>
          <Selected
            picture={
              <Picture uri={img} placeholder="meal_placeholder" style={styles.chosenPicture} />
            }
          >
            <View style={styles.time}>
              <Icon name="time-outline" size={18} color={theme.colorThird} />
              <Text style={styles.timeText}>
                {hours} {label}
              </Text>
            </View>
            <TextSemiBold style={styles.chosenTitle}>{title}</TextSemiBold>
          </Selected>
          <MealProposals meal={meal} onClose={onClose} />
        </>
      )}
    </ModalCard>
  );
}

type MealProposalsProps = { meal: PlanMeal; onClose: () => void };

/** The meals that may take the place of this one. */
function MealProposals({ meal: { date, num }, onClose }: MealProposalsProps) {
  // `date` and `num` stand for the place in the plan. The request and the replacement must use the
  // same pair, or the chosen meal would land elsewhere than where it was proposed for.
  const dispatch = useAppDispatch();
  // An option is the default one when its id is this place's date and number joined by an
  // underscore: for `num` 2, the date followed by "_2". `save` takes a function and not a promise,
  // so the dispatch starts only when `save` runs it.
  return (
    <Proposals
      load={() => getMealPlanReplaceMealAPI(date, num)}
      renderProposal={(option, save) => (
        <MealProposal
          meal={option}
          isDefault={option.id === `${date}_${num}`}
          onChoose={() => save(() => dispatch(replaceMeal(option, date, num)))}
        />
      )}
      notice={<Notice />}
      onClose={onClose}
    />
  );
}

/** Keeps its size whatever the phone's letters are: larger, it would leave no room for the meals. */
function Notice() {
  // JSX drops line breaks of the source, so the blank lines between the paragraphs have to be
  // written as strings. Font scaling is turned off on the outer text and on the bold part alike.
  const styles = useStyles();
  return (
    <Text allowFontScaling={false} style={styles.notice}>
      Wymieniony posiłek nie zostanie uwzględniony w poprzednio wygenerowanych listach zakupowych.
      Po dokonaniu zmian prosimy o ponowne utworzenie listy.{'\n\n'}
      <TextSemiBold allowFontScaling={false}>
        Proponowane posiłki mają zbliżoną kaloryczność do dania z planu. Pamiętaj jednak, że zbyt
        częsta ich wymiana może wpływać na znaczącą zmianę rozkładu makroskładników i wiązać się z
        mniejszą efektywnością przygotowanego planu dietetycznego.
      </TextSemiBold>
      {'\n\n'}Jeżeli dany posiłek lub rodzaj posiłku Ci nie odpowiada napisz do nas poprzez kontakt
      z ekspertem.
    </Text>
  );
}

type MealProposalProps = {
  meal: PlanMealReplacementOption;
  /** The plan itself had this meal here. */
  isDefault: boolean;
  /**
   * The promise settles after the change and the closing. `ChooseBtn` passes this function to its
   * one-press hook, so the promise must be returned and not dropped.
   */
  onChoose: () => Promise<void>;
};

/** A meal to choose. */
function MealProposal({ meal, isDefault, onChoose }: MealProposalProps) {
  const styles = useStyles();
  // Without ingredients the whole line is left out, its bold heading included; otherwise the
  // labels are joined, as in "jajko, masło".
  const { title, img, ingredients = [] } = meal;
  // The title grows with the phone's letters by a tenth at most, from 15 to 16.5, as it has to
  // share the row with a picture of 100 and the button.
  return (
    <View style={styles.meal}>
      <View style={styles.main}>
        <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
        <View style={styles.texts}>
          <TextSemiBold maxFontSizeMultiplier={1.1} style={styles.title}>
            {title}
          </TextSemiBold>
          {isDefault && <DefaultBadge>Posiłek domyślny</DefaultBadge>}
        </View>
        <ChooseBtn name={title} onPress={onChoose} />
      </View>
      {ingredients.length > 0 && (
        <Text style={styles.ingredients}>
          <TextSemiBold>Składniki w posiłku:</TextSemiBold>{' '}
          {ingredients.map(({ label }) => label).join(', ')}
        </Text>
      )}
    </View>
  );
}

/**
 * A width with the aspect ratio of 1.5 fixes the height before a picture has loaded: 120 gives 80,
 * and 100 gives about 67. The rows keep their height when the pictures arrive.
 */
const useStyles = makeStyles((theme) => ({
  chosenPicture: { width: 120, aspectRatio: 1.5, borderRadius: 8, backgroundColor: '#d3d5e0' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  timeText: { flex: 1, fontSize: 14, color: theme.colorThird },
  chosenTitle: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  notice: { fontSize: 12, lineHeight: 14, color: theme.colorSecondary },
  meal: { gap: 8, paddingVertical: 12 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 100, aspectRatio: 1.5, borderRadius: 8, backgroundColor: '#d3d5e0' },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  ingredients: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
}));
