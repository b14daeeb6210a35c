/*
 * Draws the full-screen viewer over the gallery, with a close button above the photo and its age,
 * title and removal below. The parent owns the position: swipes and closing are reported through
 * onChange, and the new index comes back as a prop. Only the last index shown is kept here, so
 * that there is something to draw after the parent has set the index to null.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { IconButton } from '@/components/IconButton';
import { PhotoViewer } from '@/components/photo/PhotoViewer';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { timeSince } from '@/core/dates/timeSince';
import type { RecordId } from '@/core/RecordId';
import type { GalleryPhoto } from './store';

type Props = {
  images: readonly GalleryPhoto[];
  /** The photo on view; null while the viewer is closed. */
  index: number | null;
  /**
   * Gets the place of the photo turned to, or null when the viewer is to close.
   */
  onChange: (index: number | null) => void;
  /**
   * Its promise lasts as long as the removal; the parent moves the index afterwards.
   */
  handleRemove: (id: RecordId) => Promise<unknown>;
};

/** The photos one by one over the whole screen, with their age and title. */
export function ImagesModal({ images, index, onChange, handleRemove }: Props) {
  const insets = useSafeAreaInsets();
  // What was last shown stays while the viewer fades out.
  const [lastIndex, setLastIndex] = useState(index ?? 0);
  // Set while rendering, so the new photo is drawn without first showing the old one. Null is
  // passed over, which is what keeps the last photo in place during closing.
  if (index !== null && index !== lastIndex) setLastIndex(index);
  // The list can shrink before the index follows: with lastIndex 2 and two photos left, place is
  // 1. An empty list gives -1, so `photo` is undefined, nothing is drawn and the modal counts as
  // closed.
  const place = Math.min(lastIndex, images.length - 1);
  const photo = images[place];
  const close = () => onChange(null);

  // The label of a photo without a title falls back to its date. The remove button is keyed by the
  // photo's id, so that a question or spinner begun for one photo doesn't carry over to the next
  // one shown in its place.
  return (
    <FullScreenModal
      isOpen={index !== null && photo !== undefined}
      onClose={close}
      label="Zdjęcie sylwetki"
      backgroundColor="#000"
    >
      {photo && (
        <>
          <View style={[styles.bar, { marginTop: insets.top }]}>
            <IconButton
              icon="close-circle"
              label="Zamknij"
              size={42}
              iconSize={42}
              color="#fff"
              hitSlop={4}
              action={close}
            />
          </View>
          <PhotoViewer
            photos={images.map(({ image, title, date }) => ({
              url: image.url,
              label: title || `Zdjęcie z ${formatDay(date, 'd MMMM yyyy')}`,
            }))}
            index={place}
            onChange={onChange}
          />
          <View style={[styles.footer, { paddingBottom: insets.bottom + 12 }]}>
            <View style={styles.texts}>
              <Text style={styles.age}>{timeSince(photo.date)}</Text>
              {photo.title !== '' && (
                <TextSemiBold numberOfLines={2} style={styles.title}>
                  {photo.title}
                </TextSemiBold>
              )}
            </View>
            <PillButton
              key={photo.id}
              label="Usuń"
              icon="trash"
              iconSize={18}
              iconFirst
              isThin
              keepsCaption
              color="#fff"
              textColor="#000"
              height={44}
              fontSize={15}
              onPress={() => handleRemove(photo.id)}
              question="Czy na pewno chcesz usunąć to zdjęcie?"
              spinnerSize={18}
              style={styles.remove}
            />
          </View>
        </>
      )}
    </FullScreenModal>
  );
}

/**
 * Plain constant styles, as the viewer is black in each theme; the safe-area insets are added
 * where the bar and the footer are drawn.
 */
const styles = StyleSheet.create({
  bar: { height: 50, justifyContent: 'center', alignItems: 'flex-end', paddingHorizontal: 12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: '#000000cc',
  },
  texts: { flex: 1 },
  age: { fontSize: 13, color: '#fff', opacity: 0.6 },
  title: { fontSize: 17, color: '#fff' },
  remove: { gap: 6, paddingHorizontal: 18 },
});
