/*
 * Draws its children as a semi-bold heading in the theme's primary colour, with the header role
 * that lets screen readers jump from section to section.
 */
import type { ReactNode } from 'react';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

export function SectionTitle({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <TextSemiBold accessibilityRole="header" style={styles.title}>
      {children}
    </TextSemiBold>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
}));
