/*
 * Draws the hint for an empty list: an upward chevron, a title and a sentence on the two ways to
 * add a product, in one centred column with the caller's children last.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/** Leads to the search above an empty list; `children` may offer another way. */
export function NoProducts({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.place}>
      <Icon name="chevron-up-outline" size={40} color={theme.colorPrimary} />
      <TextSemiBold style={styles.title}>
        {'Dodaj pierwszy produkt\ndo listy zakupowej!'}
      </TextSemiBold>
      <Text style={styles.text}>
        {'Skorzystaj z wyszukiwarki lub dodaj produkt \nza pomocą skanera kodów kreskowych!'}
      </Text>
      {children}
    </View>
  );
}

/**
 * Both texts set textAlign besides the column's alignItems: the latter centres a text's box, not
 * the lines inside it, and these texts run over several lines.
 */
const useStyles = makeStyles((theme) => ({
  place: { alignItems: 'center', gap: 12, padding: 30 },
  title: { fontSize: 20, lineHeight: 28, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
