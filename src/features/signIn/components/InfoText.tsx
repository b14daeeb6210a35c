/*
 * Puts its children into one themed text block, so strings and nested texts flow as a single
 * paragraph, with the same side margins as the links.
 */
import type { ReactNode } from 'react';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** What a screen has to say above its form. */
export function InfoText({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <Text style={styles.text}>{children}</Text>;
}

const useStyles = makeStyles((theme) => ({
  text: {
    marginHorizontal: 25,
    marginVertical: 10,
    fontSize: 16,
    lineHeight: 22,
    color: theme.colorSecondary,
  },
}));
