/*
 * Draws a bordered card with a title above a text. The whole card is one button, so a tap on
 * either of them calls `handlePress`.
 */
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { title: string; text: string; handlePress: () => void };

export function OptionCard({ title, text, handlePress }: Props) {
  const styles = useStyles();
  return (
    <PressableOpacity onPress={handlePress} style={styles.card}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

/**
 * The side margin of 25 matches the form's title and links. Vertical margins do not collapse in
 * React Native, so two stacked cards stand 10 apart.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    marginHorizontal: 25,
    marginVertical: 5,
    padding: 20,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.bgLight,
  },
  title: { fontSize: 20, color: theme.accent },
  text: { marginTop: 8, fontSize: 15, lineHeight: 21, color: theme.colorSecondary },
}));
