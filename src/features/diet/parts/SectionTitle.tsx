import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

export function SectionTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <TextSemiBold accessibilityRole="header" style={styles.title}>
      {children}
    </TextSemiBold>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { fontSize: 20, lineHeight: 26, color: theme.colorPrimary },
}));
