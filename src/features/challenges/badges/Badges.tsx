/*
 * Covers the window with a card that congratulates on a newly granted badge. The badge's type is
 * read from the notification data and used twice: to look up the texts in the badge table and to
 * pick the picture. Either lookup may find nothing, and the card then leaves that part out but
 * still shows the congratulation and the check mark.
 */
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { BannerViewProps } from '@/components/alerts/bannerQueue';
import { readRecord } from '@/core/readRecord';
import { images } from '@/core/images';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getBadgeByType } from './badges';

type Props = Pick<BannerViewProps, 'close'> & {
  /** JSON with the type of the granted badge. */
  dataString?: unknown;
};

/** Congratulates on a badge, over the whole window; a tap anywhere closes it. */
export function Badges({ dataString, close }: Props) {
  // Gives the backdrop an explicit height, so it fills the window even if its parent is only as
  // tall as its contents.
  const { height } = useWindowDimensions();
  const gender = useAppSelector(({ auth }) => auth.userGender);
  // The type stays unchecked here, since it comes from outside; the lookup accepts any value and
  // the picture has its own test below.
  const { badge_type: type } = readRecord(dataString);
  // For an unknown type all four are undefined, so the title, the slogan and the info are left
  // out.
  const { title, slogan_male, slogan_female, info } = getBadgeByType(type);
  // The prefix keeps the data from picking some other image of the app, as `images` isn't limited
  // to badges. The string test also makes the type usable as a key.
  const isBadge = typeof type === 'string' && type.startsWith('badge_');
  // May still be undefined for a type with the right prefix but no picture; the card then takes
  // its plain style without the room at the top.
  const picture = isBadge ? images[type] : undefined;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Zamyka powiadomienie"
      onPress={close}
      style={[styles.backdrop, { height }]}
    >
      <View style={[styles.card, picture !== undefined && styles.cardUnderPicture]}>
        {picture !== undefined && <Image aria-hidden source={picture} style={styles.picture} />}
        {title && <Text style={styles.title}>{title}</Text>}
        {title && (
          <Text style={styles.slogan}>{gender === 'female' ? slogan_female : slogan_male}</Text>
        )}
        {info && <Text style={styles.info}>{info}</Text>}
        <TextSemiBold style={styles.congratulation}>Gratulacje! Otrzymujesz odznakę</TextSemiBold>
        <Icon name="checkmark-done-circle" size={60} color="#67cc0d" />
      </View>
    </Pressable>
  );
}

/**
 * The picture sits half above the card: its top is -80, the card's margin of 80 makes room for
 * that half, and the padding of 80 + 16 = 96 puts the text 16 points below the other half.
 */
const PICTURE_SIZE = 160;

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'center', paddingHorizontal: 20, backgroundColor: '#000000b3' },
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 500,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  cardUnderPicture: { marginTop: PICTURE_SIZE / 2, paddingTop: PICTURE_SIZE / 2 + 16 },
  picture: {
    position: 'absolute',
    top: -PICTURE_SIZE / 2,
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderWidth: 4,
    borderColor: '#fff',
    borderRadius: PICTURE_SIZE / 2,
  },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center', color: '#000' },
  slogan: {
    minHeight: 44,
    marginTop: 8,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: '#000',
  },
  info: { marginTop: 8, fontSize: 11, textAlign: 'center', color: '#444444' },
  congratulation: { marginVertical: 12, fontSize: 16, textAlign: 'center', color: '#000' },
});
