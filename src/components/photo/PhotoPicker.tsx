import { use, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { inTurn } from '@/components/overlay/overlayTurns';
import { OuterOverlay } from '@/components/overlay/OuterOverlay';
import { photoEditor, type EditedPhoto, type PhotoEdit } from '@/platform/photoEditor';
import { pickerLeaves } from '@/platform/pickerLeaves';
import { photos, type Photo } from '@/platform/photos';
import { showAlert } from '@/platform/showAlert';
import { workingCopies } from '@/platform/workingCopies';
import { cameraPermissions } from './cameraPermissions';
import { libraryPermissions } from './libraryPermissions';
import { MenuPhotoSource } from './MenuPhotoSource';
import { PhotoCropper } from './PhotoCropper';
import { tellPickFailure } from './tellPickFailure';

export type PhotoPickerHandle = { open: () => void };

type Props = {
  ref?: Ref<PhotoPickerHandle>;
  /** The user cuts the photo, and it comes in exactly this many pixels. Without it all is kept… */
  crop?: { width: number; height: number };
  /** …scaled down to this width where it is wider. */
  maxWidth?: number;
  /** The frame is a circle; the photo stays a square. */
  isRound?: boolean;
  /** From 0 to 1: then it always comes as a JPEG. Without it a PNG from the library stays one. */
  quality?: number;
  camera?: 'back' | 'front';
  /** Has to be granted before the library opens. */
  askForLibrary?: () => Promise<void>;
  /** Its `dataUri` is what the service takes. */
  onPhoto: (photo: EditedPhoto) => unknown;
  /** `onPhoto` gets the photo's file as well, and has to discard it. Without this the file is deleted. */
  keepsFile?: boolean;
  /**
   * Told true when the phone's picker opens, and false when the photo is there or none comes. The picker closes
   * at once, but the phone may have to fetch the photo from its cloud: that takes up to minutes.
   */
  onFetching?: (isFetching: boolean) => void;
  /** The user took and chose nothing, or refused the permission. */
  onNone?: () => unknown;
  /** When given, the menu also offers to remove the present photo. */
  onRemove?: () => unknown;
};

/**
 * Asks for a photo from the camera or the library: `picker.current?.open()`. Whoever cancels, or refuses
 * the permission, is left where they were.
 */
export function PhotoPicker({
  ref,
  crop,
  maxWidth = Infinity,
  isRound = false,
  quality,
  camera,
  askForLibrary = libraryPermissions,
  onPhoto,
  keepsFile = false,
  onFetching,
  onNone,
  onRemove,
}: Props) {
  const menu = useRef<BottomSheetHandle>(null);
  const outer = use(OuterOverlay);
  const [cropped, setCropped] = useState<Photo | null>(null);
  useImperativeHandle(ref, () => ({ open: () => menu.current?.open() }), []);

  const finish = async (photo: Photo, edit: Pick<PhotoEdit, 'part' | 'width' | 'height'>) => {
    const type = photo.type === 'image/png' && quality === undefined ? photo.type : 'image/jpeg';
    const edited = await photoEditor
      .edit(photo, { ...edit, type, quality: quality ?? GOOD_QUALITY })
      .catch(() => null);
    leave(photo);
    if (!edited) return showUnreadable();
    if (!keepsFile) workingCopies.discard(edited.uri);
    onPhoto(edited);
  };
  const leave = (photo: Photo | null) => {
    onFetching?.(false);
    setCropped(null);
    if (photo) workingCopies.discard(photo.uri);
  };

  const isPicking = useRef(false);
  const pick = async (source: 'camera' | 'library') => {
    if (isPicking.current) return;
    isPicking.current = true;
    // The menu closes first.
    const photo = await inTurn(outer, async () => {
      await (source === 'camera' ? cameraPermissions() : askForLibrary());
      onFetching?.(true);
      const picked = await (source === 'camera' ? photos.take(camera) : photos.choose());
      if (!picked) onFetching?.(false); // while the picker still hides the spinner
      await pickerLeaves();
      return picked;
    }).catch((failure) => {
      onFetching?.(false);
      tellPickFailure(failure, UNREADABLE);
      return null;
    });
    isPicking.current = false;
    if (!photo) return onNone?.();

    const { width, height } = photo;
    if (!width || !height) {
      leave(photo);
      return showUnreadable();
    }
    if (crop) return setCropped(photo);
    const scale = Math.min(1, maxWidth / width);
    return finish(photo, {
      part: { x: 0, y: 0, width, height },
      width: Math.round(width * scale),
      height: Math.round(height * scale),
    });
  };

  const remove =
    onRemove &&
    (() => {
      void menu.current?.close();
      return onRemove();
    });

  return (
    <>
      <MenuPhotoSource
        menuRef={menu}
        fromCamera={() => pick('camera')}
        fromGallery={() => pick('library')}
        remove={remove}
      />
      {crop && (
        <PhotoCropper
          photo={cropped}
          size={crop}
          isRound={isRound}
          onChoose={(part) => finish(cropped!, { part, ...crop })}
          onCancel={() => leave(cropped)}
        />
      )}
    </>
  );
}

const GOOD_QUALITY = 0.85;

const UNREADABLE = 'Nie udało się odczytać zdjęcia. Wybierz inne.';
const showUnreadable = () => showAlert('', UNREADABLE);
