/*
 * Tells the user that no challenge is active and offers a button that opens the choice of a new
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { openAddChallenge } from '../openAddChallenge';

/** Stands where the cards of challenges would be. */
export function EmptyList() {
  return (
    <View style={styles.card}>
      <Icon name="star" size={32} color="#fff" />
      <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.text}>
        Brak aktywnych wyzwań
      </TextSemiBold>
      <PillButton
        label="Podejmij wyzwanie"
        icon="add-circle"
        iconSize={20}
        color="#fff"
        textColor="#0057ba"
        height={44}
        fontSize={16}
        onPress={openAddChallenge}
      />
    </View>
  );
}

/**
 * The ratio of 2 is also that of the strip in ChallengesList, so the place keeps a similar height
 * when the first challenge appears. The blue is repeated as the text colour of the white button.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 2,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#0057ba',
  },
  text: { fontSize: 20, textAlign: 'center', color: '#fff' },
});
