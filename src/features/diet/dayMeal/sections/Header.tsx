/*
 * Draws the top of a recipe: its title, then a row of facts, each an icon with a short text.
 * Energy is left out when the service gives none, while time and difficulty keep their places. The
 * difficulty number becomes a word through a lookup table.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { DayMeal } from '../../records';
import { hasEnergy } from '../hasEnergy';

/** The label of difficulty level L is at L - 1. */
const DIFFICULTIES = ['łatwe', 'średnie', 'trudne', 'bardzo trudne', 'awykonalne'];

type Props = {
  title: string;
  /** Minutes. */
  duration?: DayMeal['prepare_time'];
  /**
   * Goes through `Number` before the lookup, so a numeric string works as well: level 2 reads
   * index 1, "średnie".
   */
  level?: DayMeal['difficulty_level'];
  energy?: DayMeal['energy'];
};

/**
 * The default of 1 covers only an undefined level. `hasEnergy` gives a real boolean, so an energy
 * of 0 is drawn as "0 kcal"; testing the number itself would hide that fact.
 */
export function Header({ title, duration, level = 1, energy }: Props) {
  const styles = useStyles();
  const theme = useTheme();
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
 * Pairs an icon with its text so that both wrap to the next line together when the row of facts is
 * too narrow.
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

const useStyles = makeStyles((theme) => ({
  header: { gap: 12 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: theme.colorPrimary },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  factText: { fontSize: 16, color: theme.colorSecondary },
  flame: { width: 20, height: 20 },
}));
