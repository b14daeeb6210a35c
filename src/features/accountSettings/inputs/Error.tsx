/*
 * Shows a message under an input. It needs both `show` and a non-empty text; otherwise it draws
 * nothing and takes no space.
 */
import { ErrorText } from '@/components/ErrorText';
import { makeStyles } from '@/core/theme/makeStyles';

/** What is wrong with the value above. */
export function Error({ show, text }: { show: boolean; text?: string }) {
  const styles = useStyles();
  return show && text ? <ErrorText text={text} style={styles.text} /> : null;
}

const useStyles = makeStyles((theme) => ({
  text: { marginTop: 5, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.danger },
}));
