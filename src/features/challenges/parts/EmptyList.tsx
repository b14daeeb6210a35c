import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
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
      <PressableOpacity onPress={openAddChallenge} style={styles.button}>
        <TextSemiBold style={styles.label}>Podejmij wyzwanie</TextSemiBold>
        <Icon name="add-circle" size={20} color="#0057ba" />
      </PressableOpacity>
    </View>
  );
}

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
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: '#fff',
  },
  label: { fontSize: 16, color: '#0057ba' },
});
