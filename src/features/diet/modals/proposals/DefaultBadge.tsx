/*
 * Draws a short text in a small filled pill. `alignSelf: 'flex-start'` keeps the pill as wide as
 * its text, where a parent column would otherwise stretch it to the full width.
 */
import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** Marks the proposal that leads back to what the plan had first. */
export function DefaultBadge({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <TextSemiBold style={styles.text}>{children}</TextSemiBold>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.actionPrimary,
  },
  text: { fontSize: 12, color: '#fff' },
}));
