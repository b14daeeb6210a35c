/*
 * Sets a section's title as a heading of size 20, with a line height of 26 for titles that wrap.
 */
import { Heading } from '@/components/Heading';
import { makeStyles } from '@/core/theme/makeStyles';

export function SectionTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Heading size={20} style={styles.title}>
      {children}
    </Heading>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { lineHeight: 26 },
}));
