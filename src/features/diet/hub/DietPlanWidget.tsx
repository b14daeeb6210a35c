/*
 * Draws a black promotional tile that opens the diet plan when pressed. A large picture lies
 * behind the logo and a title in two lines, with a "Więcej" hint in the corner. The colours are
 * fixed, so the tile looks the same in every theme.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';

/** The tile that leads to the diet plan. */
export function DietPlanWidget() {
  // The label joins the two lines of the title into one phrase for screen readers. The big picture
  // has to come first among the children: later ones are drawn over it, and nothing here sets a
  // `zIndex`.
  return (
    <PressableOpacity
      accessibilityLabel="Twój plan dietetyczny"
      onPress={() => navigate('DietPlan')}
      pressedOpacity={1}
      style={styles.tile}
    >
      <Image source={images.promo_diet_btn_1} style={styles.promotion} />
      <Image source={images.squareLogo} style={styles.logo} />
      <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.title}>
        Twój plan
      </TextSemiBold>
      <TextBlack maxFontSizeMultiplier={LARGEST} style={styles.subtitle}>
        dietetyczny
      </TextBlack>
      <View style={styles.more}>
        <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.moreText}>
          Więcej
        </TextSemiBold>
        <Icon name="chevron-forward" size={24} color="#fff" />
      </View>
    </PressableOpacity>
  );
}

/**
 * Side of the square picture. It starts at -240 / 2 = -120, so its upper half falls outside the
 * tile and is cut off by `overflow: 'hidden'`.
 */
const PROMOTION = 240;
/** The texts are large already; any larger they would lie over each other. */
const LARGEST = 1.1;

/**
 * `more` is positioned absolutely and adds nothing to the tile's height, which comes from the
 * padding, the logo and the two lines of title.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', padding: 16, borderRadius: 16, backgroundColor: '#000' },
  promotion: {
    position: 'absolute',
    top: -PROMOTION / 2,
    right: 0,
    width: PROMOTION,
    height: PROMOTION,
  },
  logo: { width: 60, height: 60, marginBottom: 16 },
  title: { fontSize: 24, lineHeight: 28, color: '#fff' },
  subtitle: { fontSize: 32, lineHeight: 38, color: '#fff' },
  more: { position: 'absolute', right: 12, bottom: 16, flexDirection: 'row', alignItems: 'center' },
  moreText: { fontSize: 16, color: '#fff' },
});
