import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { text: string; handlePress: () => unknown };

export function FormLink({ text, handlePress }: Props) {
  const styles = useStyles();
  return (
    <PressableOpacity hitSlop={2} onPress={() => handlePress()} style={styles.link}>
      <TextSemiBold style={styles.text}>{text}</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  link: { justifyContent: 'center', minHeight: 40, marginHorizontal: 25 },
  text: { fontSize: 16, textAlign: 'center', color: theme.accent },
}));
