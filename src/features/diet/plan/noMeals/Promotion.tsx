/*
 * Lays out the page shared by the purchase, renewal and extension placeholders: a picture on top,
 * then the caller's heading and buttons, then a numbered list of benefits. The callers supply only
 * heading and children, so a change here shows in all three.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * Shown in this order and numbered from 1. The text is also the React key, so no two may be equal.
 */
const BENEFITS = ['Obsługa dietetyczna', 'Indywidualna dieta', 'Opieka dietetyków'];

type Props = {
  /**
   * Lands directly in a View, so a bare string needs a text component around it.
   */
  heading: ReactNode;
  /** The buttons. */
  children: ReactNode;
};

/** What an account without a diet can have, between a picture and the benefits. */
export function Promotion({ heading, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.promotion}>
      <View style={styles.pictureFrame}>
        <Image
          aria-hidden
          source={images.promo_meals_placeholder}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <View style={styles.heading}>{heading}</View>
      <View style={styles.buttons}>{children}</View>
      <View style={styles.benefits}>
        {BENEFITS.map((benefit, index) => (
          <View key={benefit} style={styles.benefit}>
            <View style={styles.circle}>
              <TextBlack style={styles.number}>{index + 1}</TextBlack>
            </View>
            <Text style={styles.benefitLabel}>{benefit}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The frame takes its height from its width, 240 for a width of 360, and its white shows where
 * "contain" leaves the picture short. The radius of 18 is half of 36, which makes the circle
 * round.
 */
const useStyles = makeStyles((theme) => ({
  promotion: { gap: 20, paddingBottom: 32 },
  pictureFrame: { aspectRatio: 1.5, backgroundColor: '#fff' },
  picture: { width: '100%', height: '100%' },
  heading: { paddingHorizontal: 25 },
  buttons: { alignItems: 'center', gap: 12, paddingHorizontal: 25 },
  benefits: { alignSelf: 'center', gap: 12, marginTop: 8 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#000',
  },
  number: { fontSize: 18, color: '#fff' },
  benefitLabel: { fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
}));
