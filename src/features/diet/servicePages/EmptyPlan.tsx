/*
 * Shows a centred message in place of the supplement advice. The `purchase` flag chooses the
 * headline and whether a paragraph about needing an active plan follows it; the component keeps no
 * state and loads nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';

/** Stands where the advice on supplements will be. `purchase`: it takes a plan first. */
export function EmptyPlan({ purchase = false }: { purchase?: boolean }) {
  // Without the flag only the headline about the experts' work is shown, since nothing is asked of
  // the user.
  return (
    <View style={styles.place}>
      <TextSemiBold style={styles.headline}>
        {purchase
          ? 'Odbierz ogólne zalecenia suplementacyjne za darmo.'
          : 'Eksperci przygotowują dla Ciebie ogólne zalecenia suplementacyjne!'}
      </TextSemiBold>
      {purchase && (
        <Text style={styles.text}>
          Aby nasi specjaliści przygotowali dla Ciebie ogólne zalecenia suplementacyjne, musisz
          posiadać aktywny plan dietetyczny lub treningowy.
        </Text>
      )}
    </View>
  );
}

/**
 * `flex: 1` makes the box fill its parent; without that height `justifyContent` would have no room
 * to centre the text.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', gap: 16, padding: 25 },
  headline: { fontSize: 24, lineHeight: 30, textAlign: 'center', color: '#000' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#63698e' },
});
