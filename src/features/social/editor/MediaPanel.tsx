/*
 * Shows a post's attachments as tiles and offers the buttons, photo picker and film menu that add
 * more. The panel doesn't hold the attachments: it draws the items it is given and reports photos,
 * films, removals and presses to its parent. While a photo or film is being fetched, it holds a
 * place through keepPlace and must leave that place again when the fetching ends. The item's state
 * and the pending flag together decide which tiles can be pressed and which show a spinner.
 */
import { useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { Icon, type IconName } from '@/components/Icon';
import { MenuSheet } from '@/components/MenuSheet';
import { cameraPermissions } from '@/components/photo/cameraPermissions';
import { libraryPermissions } from '@/components/photo/libraryPermissions';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { tellPickFailure } from '@/components/photo/tellPickFailure';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { Video } from '@/components/Video';
import { siteAddresses } from '@/core/siteAddresses';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { films, type Film } from '@/platform/films';
import { ignoreSecondTap } from '@/platform/secondTap';
import { workingCopies } from '@/platform/workingCopies';
import { isBusy, type Attachments, type PostMediaItem } from './attachments';
import { MOST_PHOTOS, MOST_SECONDS } from './mediaPipeline';

type Props = {
  items: readonly PostMediaItem[];
  /**
   * Called with the kind before the fetching starts. It returns the function that gives the place
   * up, and for a film that function's result tells whether the film is still wanted.
   */
  keepPlace: Attachments['keepPlace'];
  onPhoto: (photo: { uri: string; type: string }) => void;
  onFilm: (film: Film) => void;
  /**
   * The result goes on to the trash button's action, so a promise may be returned.
   */
  onRemove: (item: PostMediaItem) => unknown;
  /** A press on an attachment. */
  onOpen?: (key: string) => void;
  /** What is on the service already has a green frame. */
  marksUploaded?: boolean;
  /** They are being sent: nothing can be added, removed or opened. */
  pending?: boolean;
};

/** The attachments of a post, and the ways to add more: one film or up to three photos. */
export function MediaPanel({
  items,
  keepPlace,
  onPhoto,
  onFilm,
  onRemove,
  onOpen,
  marksUploaded = false,
  pending = false,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const photoPicker = useRef<PhotoPickerHandle>(null);
  // Carries the leaving function from the start of a photo's fetching to its end. A ref keeps it
  // across the renders in between without causing one.
  const leavePhotoPlace = useRef<() => void>(undefined);
  const filmMenu = useRef<BottomSheetHandle>(null);
  const hasFilm = items.some(({ kind }) => kind === 'video');
  // A film takes all the places. Otherwise every item counts, also one still being fetched: of
  // three places, one photo leaves 2, and at 0 the photo button goes away.
  const freePlaces = hasFilm ? 0 : MOST_PHOTOS - items.length;

  // Whoever cancels, or refuses the permission, is left where they were.
  const pickFilm = async (permission: () => Promise<void>, pick: () => Promise<Film | null>) => {
    // The second callback of "then" catches only a refused permission. A catch at the end would
    // also swallow errors thrown while the film is handled.
    await permission().then(
      async () => {
        // Taken only after the permission is given, so a refusal has no place to give back.
        const leavePlace = keepPlace('video');
        // A failure is told and turned into null, as if nothing had been picked, so the line that
        // leaves the place is reached in every case.
        const film = await pick().catch((failure) => {
          tellPickFailure(failure, 'Nie udało się odczytać filmu. Wybierz inny.');
          return null;
        });
        // Must run before the film is handed over, as the answer decides where the film goes: to
        // the parent, or to discard, which keeps an unwanted working copy from being left behind.
        // A null film needs neither.
        const isWanted = leavePlace();
        if (film && isWanted) onFilm(film);
        else if (film) workingCopies.discard(film.uri);
      },
      () => undefined, // it has told about itself
    );
  };

  return (
    <View style={styles.panel}>
      <View style={styles.tiles}>
        {items.map((item) => (
          <Tile
            key={item.key}
            item={item}
            pending={pending}
            isMarked={marksUploaded && item.id !== undefined}
            onRemove={() => {
              ignoreSecondTap(); // the next one moves to this place
              return onRemove(item);
            }}
            onOpen={onOpen && (() => onOpen(item.key))}
          />
        ))}
        {items.length === 0 && (
          <AddButton
            icon="videocam"
            label="+ Film"
            count={1}
            disabled={pending}
            onPress={() => filmMenu.current?.open()}
          />
        )}
        {freePlaces > 0 && (
          <AddButton
            icon="images"
            label="+ Zdjęcie"
            count={freePlaces}
            disabled={pending}
            onPress={() => photoPicker.current?.open()}
          />
        )}
      </View>
      <View style={styles.info}>
        <Icon name="information-circle" size={18} color={theme.colorSecondary} />
        <Text style={styles.infoText}>Możesz dodać 1 film 60 sek. lub maksymalnie 3 zdjęcia.</Text>
      </View>
      <PhotoPicker
        ref={photoPicker}
        crop={{ width: 1024, height: 1024 }}
        quality={0.7}
        keepsFile
        onFetching={(isFetching) => {
          // The picker reports true and later false. The first call stores the leaving function
          // and the second runs it; a false with none stored does nothing.
          if (isFetching) leavePhotoPlace.current = keepPlace('image');
          else leavePhotoPlace.current?.();
        }}
        onPhoto={onPhoto}
      />
      <MenuSheet
        ref={filmMenu}
        label="Wybór filmu"
        items={[
          {
            label: 'Nagraj film',
            icon: 'videocam',
            // Wrapped in a function so that recording starts after the permission, and with the
            // limit of MOST_SECONDS.
            onPress: () => pickFilm(cameraPermissions, () => films.record(MOST_SECONDS)),
          },
          {
            label: 'Wybierz z galerii',
            icon: 'film',
            onPress: () => pickFilm(libraryPermissions, films.choose),
          },
        ]}
      />
    </View>
  );
}

type AddButtonProps = {
  icon: IconName;
  label: string;
  count: number;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The count is drawn in the corner and also put into the label, so a screen reader says "+
 * Zdjęcie, pozostało: 2". Font scaling stops at 1.2, because the tile is at most 100 wide and
 * larger text would not fit well.
 */
function AddButton({ icon, label, count, disabled, onPress }: AddButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={`${label}, pozostało: ${count}`}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, styles.add]}
    >
      <Icon name={icon} size={28} color={theme.accent} />
      <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.addText}>
        {label}
      </TextSemiBold>
      <View style={styles.badge}>
        <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.badgeText}>
          {count}
        </TextSemiBold>
      </View>
    </PressableOpacity>
  );
}

type TileProps = {
  item: PostMediaItem;
  pending: boolean;
  isMarked: boolean;
  onRemove: () => unknown;
  onOpen?: () => void;
};

/**
 * The preview and the trash button are siblings, so each has its own press and its own disabled
 * state. Without onOpen the preview can't be pressed, yet the item can still be removed.
 */
function Tile({ item, pending, isMarked, onRemove, onOpen }: TileProps) {
  const styles = useStyles();
  const isFilm = item.kind === 'video';
  // Resting and waiting differ. During sending, a photo that already has an id rests, so it can't
  // be pressed or removed, but has no spinner; one without an id has both. A busy item has both
  // even when nothing is being sent.
  const rests = pending || isBusy(item);
  const isWaiting = isBusy(item) || (pending && !item.id);
  return (
    <View style={[styles.tile, isMarked && styles.marked]}>
      <PressableOpacity
        accessibilityLabel={isFilm ? 'Film' : 'Zdjęcie'}
        accessibilityState={{ busy: isWaiting }}
        disabled={rests || !onOpen}
        onPress={onOpen}
        style={styles.preview}
      >
        {item.status === 'fetching' ? null : isFilm ? (
          <>
            <Video source={siteAddresses(item.uri)} paused muted fit="cover" />
            <View style={styles.play}>
              <Icon name="play-circle" size={36} color="#fff" />
            </View>
          </>
        ) : (
          <Picture uri={item.uri} isWhole style={styles.photo} />
        )}
        {isWaiting && (
          <View style={styles.veil}>
            <ActivityIndicator color="#fff" />
          </View>
        )}
      </PressableOpacity>
      <RoundButton
        icon="trash"
        label={isFilm ? 'Usuń film' : 'Usuń zdjęcie'}
        size={30}
        iconSize={16}
        face={isMarked ? ACCENT_GREEN : '#000'}
        disabled={rests}
        hitSlop={8}
        action={onRemove}
        style={styles.remove}
      />
    </View>
  );
}

/**
 * Used for the frame and for the trash button's face, so the two match on a marked tile.
 */
const ACCENT_GREEN = '#67cc0d';

/**
 * The tile itself must not clip, because the badge and the trash button hang 8 points over its
 * corner; only the preview hides what overflows. The marked frame is 4 wide inside a radius of 12,
 * which leaves 8, the radius of the preview. Three tiles of at most 100 with two gaps of 14 take
 * up to 328 points, and narrower screens shrink them evenly.
 */
const useStyles = makeStyles((theme) => ({
  panel: {
    gap: 12,
    paddingTop: 16,
    paddingBottom: 10,
    paddingHorizontal: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.bgLight,
    boxShadow: '0px -2px 10px rgba(0, 0, 0, 0.08)',
  },
  tiles: { flexDirection: 'row', gap: 14 },
  tile: { flex: 1, maxWidth: 100, aspectRatio: 1, borderRadius: 12 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: theme.accent,
  },
  addText: { fontSize: 14, color: theme.accent },
  badge: {
    position: 'absolute',
    top: -8,
    right: -8,
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: theme.actionPrimary,
  },
  badgeText: { fontSize: 13, color: '#fff' },
  marked: { borderWidth: 4, borderColor: ACCENT_GREEN },
  preview: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: '#000',
  },
  play: { borderRadius: 18, backgroundColor: '#00000059' },
  photo: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    borderWidth: 1,
    borderColor: '#ffffff66',
  },
  info: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  infoText: { flex: 1, fontSize: 13, color: theme.colorSecondary },
}));
