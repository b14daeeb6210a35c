/*
 * Looks up the pressed attachment by its key and fills a full-screen viewer with either a row of
 * photos to swipe through or a film player with its own control bar. Whether the viewer is open,
 * and which of the two it holds, is worked out from `items` and `opened` on each render, so the
 * parent decides about opening and closing. The page reached by swiping, the pause and the playing
 * time are state of the inner components and go when those are unmounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { SwipePages } from '@/components/tabs/SwipePages';
import { Text } from '@/components/Text';
import { Video } from '@/components/Video';
import { siteAddresses } from '@/core/siteAddresses';
import { Viewer } from '../parts/Viewer';
import type { PostMediaItem } from './attachments';

type Props = {
  items: readonly PostMediaItem[];
  /** Key of the attachment that was pressed. */
  opened: string | null;
  onClose: () => void;
};

/** An attachment over the whole screen; from one photo a swipe leads to the others. */
export function MediaPreview({ items, opened, onClose }: Props) {
  // With `opened` null, or a key that is no longer in the list, `findIndex` gives -1 and
  // `items[-1]` is undefined: the viewer is closed and neither preview is rendered.
  const index = items.findIndex(({ key }) => key === opened);
  const item = items[index];
  return (
    <Viewer isOpen={item !== undefined} onClose={onClose} label="Podgląd załącznika">
      {item?.kind === 'video' && <VideoPreview uri={item.uri} />}
      {item?.kind === 'image' && <GalleryPreview items={items} initialIndex={index} />}
    </Viewer>
  );
}

type GalleryProps = { items: readonly PostMediaItem[]; initialIndex: number };

function GalleryPreview({ items, initialIndex }: GalleryProps) {
  // The prop is only the starting value; later swipes change the state alone. When nothing is
  // opened this component unmounts, so the next press begins at its own photo.
  const [index, setIndex] = useState(initialIndex);
  return (
    <SwipePages
      count={items.length}
      index={index}
      onChange={setIndex}
      renderPage={(position) => (
        <Picture
          uri={items[position]!.uri}
          isWhole
          label={`Zdjęcie ${position + 1} z ${items.length}`}
          style={styles.photo}
        />
      )}
    />
  );
}

function VideoPreview({ uri }: { uri: string }) {
  const { bottom } = useSafeAreaInsets();
  const [paused, setPaused] = useState(false);
  // Both times are kept in whole seconds: reports of 7.2 and 7.9 both store 7, so the label has
  // nothing new to show between them. Until `onLoad` the length is 0 and reads "00:00".
  const [duration, setDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  const { currentLabel, durationLabel } = getTiming(duration, currentTime);
  return (
    <>
      <Video
        source={siteAddresses(uri)}
        loop
        paused={paused}
        onLoad={(seconds) => setDuration(Math.floor(seconds))}
        onProgress={(seconds) => setCurrentTime(Math.floor(seconds))}
        onStop={() => setPaused(true)}
      />
      <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
        <Text style={styles.time}>{currentLabel}</Text>
        <IconButton
          icon={paused ? 'play-circle' : 'pause-circle'}
          label={paused ? 'Odtwórz film' : 'Zatrzymaj film'}
          size={64}
          iconSize={64}
          color="#fff"
          action={() => setPaused(!paused)}
        />
        <Text style={styles.time}>{durationLabel}</Text>
      </View>
    </>
  );
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * 65.4 seconds give 1 full minute and a rest of 5. Minutes wrap at 60, so each part stays below 60
 * and two digits are enough.
 */
const asClock = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(Math.floor(seconds) % 60)}`;

/** Seconds as minutes and seconds: "01:05". */
export const getTiming = (duration: number, currentTime: number) => ({
  currentLabel: asClock(currentTime),
  durationLabel: asClock(duration),
});

const styles = StyleSheet.create({
  photo: { flex: 1 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingHorizontal: 24,
    backgroundColor: '#00000080',
  },
  time: { minWidth: 56, fontSize: 16, textAlign: 'center', color: '#fff' },
});
