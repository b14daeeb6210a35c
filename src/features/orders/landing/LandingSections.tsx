import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { Picture } from '@/components/Picture';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { landingPackagesBtn, landingShown } from '@/core/analytics';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { loadPicture } from '@/platform/loadPicture';

type Band = { band: string };
type Section = { picture: string; height: number; isMetamorphosis?: boolean };

const FIRST = { picture: 's1.jpg', height: 919 };
const FIRST_OF_PROMOTION = { picture: 's1-promo.jpg', height: 753 };
const FIRST_COLOR = '#0468ff';

/** Below the first picture. All are 750 wide, so the column has its full height before any is there. */
const column: (Band | Section)[] = [
  { band: FIRST_COLOR },
  { picture: 's2.jpg', height: 995 },
  { picture: 's3.jpg', height: 967 },
  { picture: 's4.jpg', height: 912 },
  { band: '#f1f2f3' },
  { picture: 's5.jpg', height: 1012 },
  { picture: 's6.jpg', height: 1153 },
  { picture: 's7.jpg', height: 991 },
  { picture: 's8.jpg', height: 844, isMetamorphosis: true },
  { picture: 's9.jpg', height: 1244 },
  { band: '#f6f7fb' },
  { picture: 's10.jpg?1', height: 513 },
  { picture: 's11.jpg', height: 746 },
  { picture: 's12.jpg', height: 876 },
  { picture: 's13.jpg', height: 975 },
  { band: '#fff' },
  { picture: 's14.jpg', height: 977 },
  { picture: 's15.jpg', height: 818 },
  { picture: 's16.jpg', height: 1072 },
  { picture: 's17.jpg', height: 1081 },
  { band: '#e20231' },
  { picture: 's18.jpg', height: 995 },
  { picture: 's19.jpg', height: 706 },
  { picture: 's20.jpg', height: 1783 },
  { picture: 's21.jpg', height: 671 },
  { picture: 's22.jpg', height: 735 },
];

const WIDTH = 750;
const BAND_HEIGHT = 98;

/** How much of the column lies above each part: the heights of pictures, and how many bands. */
const above = column.map((_, index) => {
  const parts = column.slice(0, index);
  return {
    pictures: parts.reduce((sum, part) => sum + ('height' in part ? part.height : 0), 0),
    bands: parts.filter((part) => 'band' in part).length,
  };
});

const LONGEST_WAIT_MS = 8000;
const addressOf = (picture: string) => `${settings.staticOrigin}/app/lp/${picture}`;

type Props = {
  /** A promotion has a first picture of its own. */
  isPromo: boolean;
  /** How much of the landing is seen at once, 0 before that is known. */
  visibleHeight: number;
  /** How many times this height the landing was scrolled. */
  place: number;
  showPackages: () => void;
  /** Leads to the films in which customers tell of their way. */
  showMetamorphosis: () => void;
};

/** The shop window: what a plan is and what it did for others, with a way to the prices in between. */
export function LandingSections({
  isPromo,
  visibleHeight,
  place,
  showPackages,
  showMetamorphosis,
}: Props) {
  const window = useWindowDimensions();
  const scale = window.width / WIDTH;
  const [isReady, setIsReady] = useState(false);
  const first = isPromo ? FIRST_OF_PROMOTION : FIRST;

  const open = useEffectEvent(async () => {
    void landingShown();
    // One that can't be loaded, or takes for ever, holds nothing up.
    const loaded = loadPicture(addressOf(first.picture)).catch(() => undefined);
    await Promise.race([loaded, sleep(LONGEST_WAIT_MS)]);
    await sleep(300);
  });
  useEffect(() => {
    let isThere = true;
    void open().then(() => {
      if (isThere) setIsReady(true);
    });
    return () => {
      isThere = false;
    };
  }, []);

  const screens = visibleHeight || window.height;
  if (!isReady) {
    return (
      <View style={{ minHeight: screens }}>
        <Loading />
      </View>
    );
  }

  /** Pictures far from what is seen aren't drawn: all would fill a small phone's memory. */
  const isNextInSight = (top: number, height: number) =>
    top < (place + 3) * screens && top + height * scale > (place - 2) * screens;

  return (
    <>
      <SectionPicture {...first} isDrawn={isNextInSight(0, first.height)} color={FIRST_COLOR} />
      {column.map((part, index) => {
        if ('band' in part) {
          return <SectionCta key={part.band} bg={part.band} handlePress={showPackages} />;
        }
        const { pictures, bands } = above[index]!;
        const top = (first.height + pictures) * scale + bands * BAND_HEIGHT;
        const picture = (
          <SectionPicture key={part.picture} {...part} isDrawn={isNextInSight(top, part.height)} />
        );
        return part.isMetamorphosis ? (
          <PressableOpacity
            key={part.picture}
            accessibilityLabel="Filmy o metamorfozach naszych klientów"
            onPress={showMetamorphosis}
            pressedOpacity={0.9}
          >
            {picture}
          </PressableOpacity>
        ) : (
          picture
        );
      })}
    </>
  );
}

type PictureProps = Section & { isDrawn: boolean; color?: string };

/** Its place is kept, drawn or not. */
const SectionPicture = ({ picture, height, isDrawn, color = '#fff' }: PictureProps) => (
  <Picture
    uri={isDrawn ? addressOf(picture) : null}
    style={{ width: '100%', aspectRatio: WIDTH / height, backgroundColor: color }}
  />
);

function SectionCta({ bg = '#fff', handlePress }: { bg?: string; handlePress: () => void }) {
  const press = () => {
    void landingPackagesBtn();
    handlePress();
  };
  return (
    <View style={[styles.band, { backgroundColor: bg }]}>
      <PillButton
        label="Zaczynam teraz"
        icon="chevron-forward"
        color={PILL_GREEN}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: 25 },
});
