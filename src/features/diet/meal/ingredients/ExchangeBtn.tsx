/*
 * Draws a small square button for exchanging an ingredient and leaves the exchange itself to the
 * caller. An ingredient exchanged before gets a filled square with a white picture, and its spoken
 * label says so too.
 */
import { Image, View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The ingredient. */
  name: string;
  /** It has been exchanged before. */
  replaced?: boolean;
  onPress: () => void;
};

/**
 * The button has no text of its own, so the label names the ingredient: "Wymień: Ryż", or "Wymień:
 * Ryż, wymieniony" after an exchange.
 */
export function ExchangeBtn({ name, replaced = false, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const grey = theme.mode === 'light' ? '#5F6E86' : theme.colorSecondary;
  return (
    <PressableOpacity
      accessibilityLabel={`Wymień: ${name}${replaced ? ', wymieniony' : ''}`}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View style={[styles.button, replaced && styles.replaced]}>
        <Image
          source={images.navExchangeMeals}
          tintColor={replaced ? '#fff' : grey}
          style={styles.picture}
        />
      </View>
    </PressableOpacity>
  );
}

/**
 * The touch area is 44 wide around a square of 32, which leaves 6 on either side; the right margin
 * of -6 takes back that gap.
 */
const useStyles = makeStyles((theme) => ({
  touchArea: {
    width: 44,
    height: 44,
    marginRight: -6, // the square ends where the texts around do
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#f0f2f5' : theme.bgLight,
  },
  replaced: { backgroundColor: theme.actionPrimary },
  picture: { width: 20, height: 20 },
}));
