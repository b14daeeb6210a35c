import { Image, ScrollView, StyleSheet } from 'react-native';
import { images } from '@/core/images';
import { settings } from '@/core/settings';
import { useAppSelector } from '@/core/store/useAppSelector';
import { Player } from './Player';

/** How to measure oneself: a film, and a picture of all the places. */
export default function InfoScreen() {
  const isMale = useAppSelector(({ auth }) => auth.userGender === 'male');
  const film = `${settings.staticOrigin}/measurement/video-info-${isMale ? 'man' : 'woman'}.mp4`;
  return (
    <ScrollView style={styles.screen}>
      <Player source={film} thumbnail={`${film}.jpg`} />
      <Image
        accessibilityLabel="Miejsca pomiarów: ramię, klatka piersiowa, brzuch, biodra, udo i łydka"
        source={isMale ? images.measurementsInfoMale : images.measurementsInfoFemale}
        resizeMode="cover"
        style={styles.picture}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  // Without "auto" the browser keeps the file's own height.
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});
