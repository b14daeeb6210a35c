/*
 * Renders a centred title and, if given, a smaller text below it. The two have no wrapper of their
 * own, so the space between them comes from the parent, such as the gap of CentredColumn.
 */
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** A large text with a smaller one under it. */
export function Notice({ title, text }: { title: string; text?: string }) {
  const styles = useStyles();
  return (
    <>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      {text && <Text style={styles.text}>{text}</Text>}
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { fontSize: 22, lineHeight: 28, textAlign: 'center', color: theme.colorPrimary },
  text: { marginBottom: 8, fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
}));
