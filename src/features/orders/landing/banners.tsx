/*
 * Draws the two pressable strips of the landing page, one for a partner's link and one for a
 * running promotion. Both hand their press to showPackages and render nothing when they have
 * nothing to tell. LandingPromo chooses the form: a promotion with a picture goes to PromoBnr,
 * which measures the picture to give it its height, and one without is written out on a coloured
 * background.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import type { Promo } from '../records';

/**
 * Backs the partner strip and the picture banner, and is the default background of a promotion in
 * words, where the digits of the discount take the same colour on their white badge.
 */
const SKY = '#15c0ff';

type PartnerProps = { partner: string | null; showPackages: () => void };

/** For whoever came by a friend's link. */
export function LandingPartner({ partner, showPackages }: PartnerProps) {
  // An empty string counts as no partner, just as null does.
  if (!partner) return null;
  return (
    <PressableOpacity onPress={showPackages} pressedOpacity={0.9} style={styles.partner}>
      <TextBlack style={styles.partnerText}>Kup z tego polecenia i zyskaj extra dni!</TextBlack>
      <Icon name="chevron-down" size={24} color="#fff" />
    </PressableOpacity>
  );
}

type PromoProps = { promo: Promo | null; showPackages: () => void };

/** The promotion, while it runs: in the service's own picture, or in words. */
export function LandingPromo({ promo, showPackages }: PromoProps) {
  // A promotion without expireTimeInSec counts as having 1 second left and is shown; 0 or less
  // hides it. This is looked at only while rendering, so a strip already on screen stays until
  // something renders it again.
  if (!promo || (promo.expireTimeInSec ?? 1) <= 0) return null;
  const { title, name = '', discount = 0, expireTime, hideDate = false, img, bg = SKY } = promo;
  // The type is checked at run time too, so anything but a non-empty string falls through to the
  // version in words.
  if (typeof img === 'string' && img !== '') {
    return <PromoBnr img={img} label={name} showPackages={showPackages} />;
  }
  // A missing expireTime becomes NaN, which is not above 0, so no end date is written. The value
  // is in seconds and Date takes milliseconds, hence the factor below: 1767225600 becomes
  // 1767225600000, the first moment of 2026 in UTC.
  const isEndKnown = !hideDate && Number(expireTime) > 0;
  return (
    <PressableOpacity
      onPress={showPackages}
      pressedOpacity={0.9}
      style={[styles.promo, { backgroundColor: bg }]}
    >
      {Boolean(title) && <TextSemiBold style={styles.slogan}>{title}</TextSemiBold>}
      <TextBlack style={styles.name}>{name}</TextBlack>
      {discount > 0 && (
        <View style={styles.badge}>
          <TextBlack style={[styles.discount, { color: bg }]}>-{discount}%</TextBlack>
        </View>
      )}
      {isEndKnown && (
        <Text style={styles.end}>
          do {formatDay(new Date(Number(expireTime) * 1000), 'dd MMMM yyyy')}
        </Text>
      )}
      <Icon name="chevron-down" size={24} color="#fff" />
    </PressableOpacity>
  );
}

type BannerProps = { img: string; label: string; showPackages: () => void };

function PromoBnr({ img, label, showPackages }: BannerProps) {
  // The banner is square until the size is known, and stays so if the size can't be read. When img
  // changes, the former ratio holds until the new size arrives.
  const [ratio, setRatio] = useState(1);
  useEffect(() => {
    // Belongs to this run of the effect. After a change of img or an unmount the cleanup clears
    // it, so a late size of the former picture can't overwrite the ratio of the present one.
    let isThere = true;
    Image.getSize(
      img,
      (width, height) => {
        // A picture of 1200 by 400 gives the ratio 3. A zero side would give 0, Infinity or NaN,
        // so such sizes are passed over.
        if (isThere && width > 0 && height > 0) setRatio(width / height);
      },
      () => undefined,
    );
    return () => {
      isThere = false;
    };
  }, [img]);
  // Any words of the promotion are inside the picture, so a screen reader gets its name, or a
  // general word when the name is empty.
  return (
    <PressableOpacity
      accessibilityLabel={label || 'Promocja'}
      onPress={showPackages}
      pressedOpacity={0.9}
      style={{ backgroundColor: SKY }}
    >
      <Picture uri={img} style={{ width: '100%', aspectRatio: ratio }} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  partner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: SKY,
  },
  partnerText: { flexShrink: 1, fontSize: 17, textAlign: 'center', color: '#fff' },
  promo: { alignItems: 'center', gap: 6, paddingVertical: 18, paddingHorizontal: 25 },
  slogan: { fontSize: 16, textAlign: 'center', color: '#fff' },
  name: { fontSize: 30, lineHeight: 35, textAlign: 'center', color: '#fff' },
  badge: { paddingHorizontal: 14, borderRadius: 20, backgroundColor: '#fff' },
  discount: { fontSize: 26, lineHeight: 36 },
  end: { fontSize: 16, color: '#fff' },
});
