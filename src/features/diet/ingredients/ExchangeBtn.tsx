/*
 * Draws the small button that starts an ingredient's exchange and shows by its colours whether one
 * was made before. It keeps no state: the parent says what was replaced and handles the press.
 */
import { Image, View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  /** The ingredient. */
  name: string;
  /** It has been exchanged before. */
  replaced?: boolean;
  onPress: () => void;
};

/**
 * An exchanged ingredient can still be pressed. As colour alone would not reach a screen reader,
 * the label says it too: "Wymień: Mleko, wymieniony".
 */
export function ExchangeBtn({ name, replaced = false, onPress }: Props) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={`Wymień: ${name}${replaced ? ', wymieniony' : ''}`}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View style={[styles.button, replaced && styles.replaced]}>
        <Image
          source={images.navExchangeMeals}
          tintColor={replaced ? '#fff' : '#5F6E86'}
          style={styles.picture}
        />
      </View>
    </PressableOpacity>
  );
}

/**
 * The 32-point button sits centred in a 44-point touch area, which leaves 6 points on each side
 * that react but show nothing.
 */
const useStyles = makeStyles((theme) => ({
  touchArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#f0f2f5' : '#d9e1e8',
  },
  replaced: { backgroundColor: '#0057ba' },
  picture: { width: 20, height: 20 },
}));
