/*
 * Shows the user's photos as a grid, or an explanation while there are none, with a button for
 * adding one where the service allows it. A tile opens the full-screen viewer, whose position is
 * kept here and not in the viewer. That position is remembered by the photo's id as well as its
 * place, and is put right against the list on each render, because reloads and removals can shift
 * the photos under an open viewer.
 */
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { FloatingButton } from '@/components/FloatingButton';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Loaded } from '@/components/Loaded';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { forgetRemovedPictures } from '@/core/forgetRemovedPictures';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getGallery, removeImage } from './actions';
import { ImagesModal } from './ImagesModal';
import type { GalleryPhoto } from './store';

/** The user's progress photos, by which the experts advise them. */
export default function GalleryScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Carries how the loading stands, for Loaded; the photos themselves are read from the store
  // below.
  const gallery = useLoadedPart((state) => state.gallery, getGallery);
  const { images, can_upload: canUpload } = useAppSelector((state) => state.gallery);
  // Null while the viewer is closed. The id tells which photo is meant, the place tells where to
  // go on if that photo disappears.
  const [shown, setShown] = useState<{ id: RecordId; place: number } | null>(null);
  // A place has to lie within `images`, as its id is read at once; null closes the viewer.
  const show = (place: number | null) =>
    setShown(place === null ? null : { id: images[place]!.id, place });
  // The photo on view stays when others join it; once it is removed, the next one takes its place.
  if (shown && images.length > 0) {
    // With photo 2 on view at place 1 of [3, 2, 1], a new photo 4 makes the list [4, 3, 2, 1]; the
    // id is found at 2 and the place follows. State is set while rendering, which React answers by
    // rendering again at once; it ends there, because the place then matches.
    const place = images.findIndex(({ id }) => isSameId(id, shown.id));
    // The next photo has moved into the freed place. If the last one was removed there is no next,
    // so the new last one is shown: place 2 of three becomes 1 of two.
    if (place < 0) show(Math.min(shown.place, images.length - 1));
    else if (place !== shown.place) show(place);
  }

  // The viewer's button waits for this promise. If the service refuses, the dispatch throws, and
  // neither the stored pictures nor the open viewer are touched.
  const removePhoto = async (id: RecordId) => {
    // `images` stays the list of the render in which the removal began, even after the await. A
    // length of 1 below therefore means that the photo just removed was the only one.
    const photo = findById(images, id);
    await dispatch(removeImage(id));
    // Not waited for: clearing the phone's copies must not hold up the viewer.
    void forgetRemovedPictures(photo?.image.url, photo?.thumb.url);
    // Else the next photo to be added would open by itself.
    if (images.length === 1) setShown(null);
  };

  // The add button depends on can_upload alone, so it also stands over an empty gallery. `shown &&
  // shown.place` gives null or the place, and place 0 still counts as open, since the viewer
  // compares with null.
  return (
    <View style={styles.screen}>
      <Loaded of={gallery}>
        {images.length === 0 ? (
          <NoImages canUpload={canUpload} />
        ) : (
          <GalleryGrid images={images} showImage={show} />
        )}
        {canUpload && <BtnAdd calls={images.length === 0} />}
        <ImagesModal
          images={images}
          index={shown && shown.place}
          onChange={show}
          handleRemove={removePhoto}
        />
      </Loaded>
    </View>
  );
}

const COLUMNS = 3;

type GridProps = { images: GalleryPhoto[]; showImage: (index: number) => void };

function GalleryGrid({ images, showImage }: GridProps) {
  const styles = useStyles();
  // A third of the window's width, so 390 gives square tiles of 130; it follows the window when
  // that is turned or resized.
  const size = useWindowDimensions().width / COLUMNS;
  return (
    <List
      data={images}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={styles.grid}
      renderItem={({ item: { title, date, thumb }, index }) => {
        // Used twice: as the caption on the tile and in its spoken label, where an empty title is
        // dropped instead of leaving a stray comma.
        const day = formatDay(date, 'dd-MM-yyyy');
        return (
          <PressableOpacity
            accessibilityLabel={['Zdjęcie', day, title].filter(Boolean).join(', ')}
            onPress={() => showImage(index)}
            style={[styles.tile, { width: size, height: size }]}
          >
            <Picture uri={thumb.url} style={styles.thumb} />
            <Text style={styles.date}>{day}</Text>
          </PressableOpacity>
        );
      }}
    />
  );
}

/**
 * The arrow leads the eye down towards the add button, so it is drawn only where that button is
 * there too; otherwise a text says when photos can be added.
 */
function NoImages({ canUpload }: { canUpload: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ScrollView contentContainerStyle={styles.empty}>
      <TextSemiBold style={styles.headline}>
        {'Tu pojawią się dodane \nprzez Ciebie zdjęcia sylwetki!'}
      </TextSemiBold>
      <Text style={styles.purpose}>
        Do Twoich zdjęć będą mieli dostęp nasi eksperci, którzy na ich podstawie udzielą Ci
        wskazówek.
      </Text>
      {canUpload ? (
        <Icon name="trending-down-outline" size={60} color={theme.colorPrimary} />
      ) : (
        <Text style={styles.notice}>
          Zdjęcia można dodawać tylko w trakcie trwania planu dietetycznego lub treningowego.
        </Text>
      )}
    </ScrollView>
  );
}

/** `calls`: it draws the eye while there are no photos. */
function BtnAdd({ calls }: { calls: boolean }) {
  // The key changes with `calls`, so Pulse is mounted anew when the first photo arrives or the
  // last one goes, and starts with the new number of beats.
  const styles = useStyles();
  return (
    <Pulse key={String(calls)} endless beats={calls ? 1 : 0} style={styles.addPlace}>
      <FloatingButton label="Dodaj zdjęcie" onPress={() => navigate('GalleryAdd')} />
    </Pulse>
  );
}

/**
 * The grid's 90 at the bottom lets the last row scroll clear of the floating button, which sits 20
 * above the edge.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  grid: { paddingBottom: 90 },
  tile: { padding: 1 },
  thumb: { flex: 1, borderRadius: 4, backgroundColor: '#000' },
  date: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    overflow: 'hidden',
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderRadius: 4,
    fontSize: 11,
    color: '#fff',
    backgroundColor: '#00000099',
  },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 25 },
  headline: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  purpose: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
  notice: { fontSize: 13, textAlign: 'center', color: theme.inputPlaceholder },
  addPlace: { position: 'absolute', right: 20, bottom: 20 },
}));
