import { isAnswerLost } from '@/core/api/client';
import { isSameText } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { findById } from '@/core/lists/findById';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { getGalleryAPI, removeImageAPI, uploadImageAPI } from './requests';
import { loadData, removePhoto, setState, type GalleryPhoto } from './store';

export const getGallery = loadPart({
  part: ({ gallery }) => gallery,
  mark: setState,
  request: getGalleryAPI,
  store: loadData,
});

type NewPhoto = { title: string; image: string };

/** Loads the gallery anew by itself: the user may have gone back to it before the photo was sent. */
export const addPhoto =
  ({ title, image }: NewPhoto, key: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // What is found may be removed again, so it mustn't be one that another phone has added.
    const isSame = (photo: GalleryPhoto) => isSameText(photo.title, title);
    await sendOnce<{ id?: RecordId }>(key, {
      send: () => uploadImageAPI({ title, image }),
      held: async () => {
        if (!getState().gallery.loaded) await dispatch(getGallery(true));
        return getState().gallery.images.map(({ id }) => id);
      },
      find: async (isNew) =>
        (await getGalleryAPI()).images.find((photo) => isNew(photo) && isSame(photo)),
      isShown: (isNew) => getState().gallery.images.some((photo) => isNew(photo) && isSame(photo)),
      change: {
        values: [title, image.length, image.slice(-40)], // enough to tell one picture from another
        takeBack: ({ id }) => dispatch(removeImage(id!)),
      },
    }).catch((failure) => {
      // It may be there all the same: who looks at the gallery next reads it anew.
      if (isAnswerLost(failure)) dispatch(setState({ loaded: false, failed: true }));
      throw failure;
    });
    dispatch(getGallery(true)).catch(() => undefined);
  };

export const removeImage =
  (id: RecordId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await sendChange({
      send: () => removeImageAPI(id),
      find: async () => (findById((await getGalleryAPI()).images, id) ? undefined : true),
      onUnknown: () => dispatch(setState({ loaded: false, failed: true })),
    });
    dispatch(removePhoto(id));
  };
