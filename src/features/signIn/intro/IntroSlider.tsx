import { useDeferredValue, useState } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/Text';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { introSlides } from './introSlides';
import { SliderDots } from './SliderDots';

/** What the app can do, one page for each thing; the user swipes. */
export function IntroSlider() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [position, setPosition] = useState(0);
  // The first page is there at once; the others come while it is read.
  const drawn = useDeferredValue(introSlides.length, 1);
  return (
    <View style={styles.slider}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={({ nativeEvent }) => setPosition(nativeEvent.contentOffset.x / width)}
        style={styles.pages}
      >
        {introSlides.slice(0, drawn).map(({ title, text, picture }) => (
          <View key={picture} style={[styles.slide, { width }]}>
            <Image source={images[picture]} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <SliderDots count={introSlides.length} position={position} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  slider: { flex: 1 },
  pages: { flex: 1 },
  slide: { height: '100%' },
  picture: { flex: 1, width: '100%', minHeight: 0 },
  texts: { minHeight: 160, paddingHorizontal: 25, paddingTop: 15 },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center', color: theme.colorPrimary },
  text: {
    marginTop: 15,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
}));
