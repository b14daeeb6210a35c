/*
 * Thanks the user and offers one button, which runs the handleAction passed in; RatingScreen gives
 * it the closing of the screen. Colours are fixed rather than taken from the theme, to suit the
 * white ground that RatingScreen lays under it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';

/** No survey is due; white in both display modes, as the survey is. */
export function RatingEmpty({ handleAction }: { handleAction: () => unknown }) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Icon name="checkmark" size={80} color="#000" />
      <Text style={styles.text}>
        Dziękujemy za wypełnienie formularza. Twoja opinia jest dla nas ważna.
      </Text>
      <Text style={styles.hint}>
        Jeśli chcesz coś dodać lub nie udało Ci się zawrzeć wszystkiego w ocenie, skonsultuj się z
        nami poprzez zakładkę {'"Kontakt z ekspertem".'}
      </Text>
      <PillButton
        label="Zamknij"
        isThin
        color="#e9eff4"
        textColor="#000"
        height={44}
        onPress={handleAction}
        style={styles.button}
      />
    </ScrollView>
  );
}

/**
 * `flexGrow` makes the content at least as tall as the screen, so short text is centred, while
 * text enlarged by the system's font setting can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 25 },
  text: { marginTop: 20, fontSize: 18, lineHeight: 24, textAlign: 'center', color: '#000' },
  hint: { marginTop: 15, fontSize: 14, lineHeight: 19, textAlign: 'center', color: '#63698e' },
  button: { marginTop: 30, paddingHorizontal: 30 },
});
