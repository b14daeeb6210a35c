/*
 * Draws a number in white on a filled pill, whose minimum width keeps a single digit from making
 * it too narrow, while longer numbers widen it.
 */
import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** How many products a heading stands for. */
export function Badge({ amount }: { amount: number }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <TextSemiBold style={styles.text}>{amount}</TextSemiBold>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  badge: {
    minWidth: 26,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 13,
    backgroundColor: theme.actionPrimary,
  },
  text: { fontSize: 14, color: '#fff', textAlign: 'center' },
}));
