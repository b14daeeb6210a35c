/*
 * Draws a question and an action in two colours inside one bordered button. The accessibility
 * label repeats both texts as one phrase, so it has to change together with them.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

export function IntroBtnSignIn({ handlePress }: { handlePress: () => void }) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel="Masz już konto? Zaloguj się"
      onPress={handlePress}
      style={styles.button}
    >
      <Text style={styles.question}>Masz już konto?</Text>
      <Text style={styles.action}>Zaloguj się</Text>
      <Icon name="chevron-forward" size={16} color={styles.action.color} />
    </PressableOpacity>
  );
}

/**
 * `minHeight` lets the button grow with larger system fonts, and a radius of 30 rounds the ends
 * fully at a height of 60. The chevron reads its colour from `action`.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 60,
    marginTop: 20,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
  },
  question: { marginRight: 5, fontSize: 16, color: theme.inputPlaceholder },
  action: { fontSize: 16, color: theme.accent },
}));
