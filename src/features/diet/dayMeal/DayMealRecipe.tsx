/*
 * Lays out the written part of a recipe: title and key facts, ingredients, steps and tips, in that
 * order. DayMealRecipe takes the record apart and gives each section just the fields it needs, so
 * a section can be changed without knowing the rest. The sections return siblings without a common
 * box, which leaves the gaps between them to the parent. Absent lists count as empty or are passed
 * on as they are, and the headings stand even when there is nothing under them.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { SectionTitle } from '../parts/SectionTitle';
import { Steps } from '../parts/Steps';
import type { DayMeal } from '../records';
import { hasEnergy } from './hasEnergy';

/** What stands under a recipe's film. */
export function DayMealRecipe({ meal }: { meal: DayMeal }) {
  return (
    <>
      <Header
        title={meal.title}
        duration={meal.prepare_time}
        level={meal.difficulty_level}
        energy={meal.energy}
      />
      <Ingredients ingredients={meal.ingredients} servings={meal.servings} />
      <Preparation steps={meal.prepare_methods} />
      <Clues items={meal.clues} />
    </>
  );
}

/** The label of difficulty level L is at L - 1. */
const DIFFICULTIES = ['łatwe', 'średnie', 'trudne', 'bardzo trudne', 'awykonalne'];

type HeaderProps = {
  title: string;
  /** Minutes. */
  duration?: DayMeal['prepare_time'];
  /**
   * From 1 to 5, as a number or as a string of digits.
   */
  level?: DayMeal['difficulty_level'];
  energy?: DayMeal['energy'];
};

/**
 * Only a level left undefined becomes 1, "łatwe"; the default does not replace null.
 */
function Header({ title, duration, level = 1, energy }: HeaderProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Number() lets a level of '5' work like 5: 5 - 1 gives index 4, "awykonalne". A level outside
  // the list finds no label, and the icon stands alone. An absent duration likewise leaves just
  // "min".
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.facts}>
        {hasEnergy(energy) && (
          <Fact icon={<Image source={images.icns_kcal} style={styles.flame} />}>{energy} kcal</Fact>
        )}
        <Fact icon={<Icon name="timer" size={20} color={theme.colorThird} />}>{duration} min</Fact>
        <Fact icon={<Icon name="layers" size={20} color={theme.colorThird} />}>
          {DIFFICULTIES[Number(level) - 1]}
        </Fact>
      </View>
    </View>
  );
}

/**
 * The children may be several pieces, such as a number and its unit; one Text around them keeps
 * them on one line of text.
 */
function Fact({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      {icon}
      <Text style={styles.factText}>{children}</Text>
    </View>
  );
}

type IngredientsProps = {
  ingredients?: DayMeal['ingredients'];
  /** For how many people, in the service's words. */
  servings?: DayMeal['servings'];
};

function Ingredients({ ingredients = [], servings }: IngredientsProps) {
  const styles = useStyles();
  // Spaces inside a weight are removed, so '1 000 g' reads "1000g"; an ingredient without a weight
  // shows its name alone. The index serves as key because names may repeat and the rows hold no
  // state.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionTitle>Składniki</SectionTitle>
        <Text style={styles.servings}>{servings}</Text>
      </View>
      {ingredients.map(({ name, weight = '' }, index) => (
        <Text key={index} style={styles.ingredient}>
          <TextSemiBold style={styles.weight}>{weight.replace(/\s/g, '')}</TextSemiBold> {name}
        </Text>
      ))}
    </View>
  );
}

/**
 * Steps gets the list as it came, undefined included.
 */
function Preparation({ steps }: { steps?: string[] }) {
  const styles = useStyles();
  return (
    <View style={styles.preparation}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      <Steps steps={steps} />
    </View>
  );
}

/** The service breaks tips into lines as they stood in its own layout. */
const asOneLine = (clue: string) => clue.trim().replace(/\s*[\r\n]+\s*/g, ' ');

function Clues({ items = [] }: { items?: string[] }) {
  const styles = useStyles();
  // asOneLine trims the ends first, so a closing line break leaves no space behind. It then turns
  // each run of breaks, with the blanks around it, into one space: 'Podaj \nz chlebem.\n' becomes
  // "Podaj z chlebem."
  return (
    <View style={styles.clues}>
      <SectionTitle>Wskazówki</SectionTitle>
      {items.map((clue, index) => (
        <View key={index} style={styles.clue}>
          <Icon name="star" size={20} color="#f5a623" />
          <Text style={styles.clueText}>{asOneLine(clue)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * One sheet serves all the sections above. In clueText, flex: 1 holds a long tip to the width
 * beside the star, where it wraps instead of running past the edge.
 */
const useStyles = makeStyles((theme) => ({
  header: { gap: 12 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: theme.colorPrimary },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  factText: { fontSize: 16, color: theme.colorSecondary },
  flame: { width: 20, height: 20 },
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  servings: { fontSize: 16, color: theme.colorThird },
  weight: { color: theme.colorPrimary },
  ingredient: { fontSize: 16, lineHeight: 22, color: theme.colorSecondary },
  preparation: { gap: 12 },
  clues: { gap: 12 },
  clue: { flexDirection: 'row', gap: 12 },
  clueText: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.colorSecondary },
}));
