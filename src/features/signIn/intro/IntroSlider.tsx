/*
 * Shows the intro pages in a horizontal pager with a row of dots below. Scrolling sets `position`,
 * the offset measured in pages, and `SliderDots` derives the width of each dot from it, so the
 * dots follow the finger instead of jumping when a page settles. Pages and dots both come from
 * `introSlides`, so a new entry there needs no other change.
 */
import { useDeferredValue, useState } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/Text';
import { images, type ImageKey } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

/** What the app can do, one page for each thing; the user swipes. */
export function IntroSlider() {
  const styles = useStyles();
  // Each page gets the window's width, while paging moves by the width of the scroll view. The
  // slider must therefore span the whole window.
  const { width } = useWindowDimensions();
  // Counted in pages: with a width of 400, an offset of 600 gives 1.5, halfway between the second
  // and the third page.
  const [position, setPosition] = useState(0);
  // The first page is there at once; the others come while it is read.
  const drawn = useDeferredValue(introSlides.length, 1);
  // The first render draws one page and a deferred one draws all eight. The dots get the full
  // count from the start, so their row does not change when the other pages arrive.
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

const DOT = 6;
/**
 * The width of a dot whose page is fully in view; `DOT` is the width of one whose page is at least
 * a whole page away.
 */
const CURRENT_DOT = 60;

type SliderDotsProps = {
  count: number;
  /** The page the slider stands on; between two pages a fraction. */
  position: number;
};

/** One dot for each page; a dot grows as its page moves in. */
function SliderDots({ count, position }: SliderDotsProps) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, page) => {
        // 1 for the page in view, falling to 0 one page away. The lower bound keeps distant dots
        // from shrinking below `DOT`, also when the list is pulled beyond its ends.
        const nearness = Math.max(0, 1 - Math.abs(position - page));
        // At position 1.5 the dots of pages 1 and 2 are both 6 + 54 * 0.5 = 33 wide. Together they
        // measure 66, as 60 and 6 do at rest, so the row keeps its length while swiping.
        const width = DOT + (CURRENT_DOT - DOT) * nearness;
        return <View key={page} testID="slider-dot" style={[styles.dot, { width }]} />;
      })}
    </View>
  );
}

/**
 * `picture` also serves as the React key of the page, so two slides must not share one.
 */
type Slide = { title: string; text: string; picture: ImageKey };

/** What the intro tells about the app, in the order of its pages. */
const introSlides: Slide[] = [
  {
    title: 'Witaj w Tervanta!',
    text: 'Aplikacji, która pomoże Ci zadbać o zdrowie, schudnąć oraz polepszyć kondycję fizyczną.',
    picture: 'introSliderHello',
  },
  {
    title: 'Twoja aktywność fizyczna \n w jednym miejscu',
    text: 'Zarządzasz swoją aktywnością \n w prosty i wydajny sposób.',
    picture: 'introSliderPedometr',
  },
  {
    title: 'Zuvuviza zururedove',
    text: 'Zapisuj wyniki swoich treningów, rób notatki i monitoruj postępy!',
    picture: 'introSliderTrainingLog',
  },
  {
    title: 'Kontrola kaloryczności posiłków',
    text: 'Łatwo obliczysz kaloryczność posiłków i ilość makroskładników.',
    picture: 'introSliderCalories',
  },
  {
    title: 'Czytnik kodów kreskowych',
    text: 'Weryfikuj na bieżąco kaloryczność i skład produktów.',
    picture: 'introSliderBarcodeScanner',
  },
  {
    title: 'Wyzwania',
    text: 'Rok bez fast foodów? \nPomożemy Ci w osiągnięciu celu!',
    picture: 'introSliderChallenges',
  },
  {
    title: 'Specjalistyczne artykuły \ndla Ciebie',
    text: 'Codzienna porcja wiedzy, która pozwoli Ci wznieść się na wyższy poziom.',
    picture: 'introSliderArticles',
  },
  {
    title: 'Oni to zrobili!',
    text: 'Poznaj historię sukcesów \nnaszych podopiecznych',
    picture: 'introSliderMetamorphosis',
  },
];

/**
 * The picture takes the height that the texts leave and may shrink to nothing. The minimum of 160
 * keeps pictures equally tall on all pages whose texts fit into it.
 */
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
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { height: DOT, borderRadius: DOT / 2, margin: 5, backgroundColor: '#63698e' },
}));
