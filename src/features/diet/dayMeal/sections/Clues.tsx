/*
 * Draws a recipe's tips under a heading, one starred row per string in the order given. Each
 * string is first flattened to a single line, so the screen's own width decides where it wraps.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../../parts/SectionTitle';

/** The service breaks tips into lines as they stood in its own layout. */
const asOneLine = (clue: string) => clue.trim().replace(/\s*[\r\n]+\s*/g, ' ');

/**
 * With no items the heading still stands, above nothing. A tip such as "Dodaj sól \n i wymieszaj"
 * is drawn as "Dodaj sól i wymieszaj", since the spaces around the break go with it.
 */
export function Clues({ items = [] }: { items?: string[] }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle>Wskazówki</SectionTitle>
      {items.map((clue, index) => (
        <View key={index} style={styles.clue}>
          <Icon name="star" size={20} color="#f5a623" />
          <Text style={styles.text}>{asOneLine(clue)}</Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  section: { gap: 12 },
  clue: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.colorSecondary },
}));
