/*
 * Draws an optional title and, under it, the steps as rows with a number in a circle. The numbers
 * come from the position in `steps`, counted from 1, so the order of the array is the order the
 * cook follows.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PrepareMethod } from '../../records';

/** The steps of one part of a dish, such as its sauce. */
export function MethodsList({ title, steps = [] }: PrepareMethod) {
  // A missing `steps` has become an empty list by now, which leaves just the title, if there is
  // one.
  const styles = useStyles();
  return (
    <View style={styles.method}>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {steps.map((step, index) => (
        <View key={index} style={styles.step}>
          <View style={styles.circle}>
            <TextSemiBold style={styles.number}>{index + 1}</TextSemiBold>
          </View>
          <Text style={styles.text}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The radius of 13 is half the side of 26, which makes the circle round. `flex: 1` lets a long
 * step wrap beside it.
 */
const useStyles = makeStyles((theme) => ({
  method: { gap: 14 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: theme.colorPrimary },
  step: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.actionPrimary,
  },
  number: { fontSize: 14, color: '#fff' },
  // Read from an arm's length, with full hands.
  text: { flex: 1, paddingTop: 1, fontSize: 17, lineHeight: 24, color: theme.colorPrimary },
}));
