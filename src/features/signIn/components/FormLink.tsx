/*
 * Shows a centred text button in line with the form's margins. The result of `handlePress` is
 * dropped, so an async handler must deal with its own failures.
 */
import { TextButton } from '@/components/TextButton';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { text: string; handlePress: () => unknown };

export function FormLink({ text, handlePress }: Props) {
  const styles = useStyles();
  return (
    <TextButton label={text} hitSlop={2} onPress={() => void handlePress()} style={styles.link} />
  );
}

const useStyles = makeStyles((theme) => ({
  link: { justifyContent: 'center', minHeight: 40, marginHorizontal: 25 },
}));
