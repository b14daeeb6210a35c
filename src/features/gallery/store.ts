import { isSameId } from '@/core/lists/isSameId';
import type { LoadFlags } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';

export type GalleryPhoto = {
  id: RecordId;
  title: string;
  /** When it was added: "YYYY-MM-DD HH:mm:ss". */
  date: string;
  image: { url: string };
  /** A smaller one, for lists. */
  thumb: { url: string };
};

export type Gallery = {
  /** Photos can be added now. */
  can_upload: boolean;
  images: GalleryPhoto[];
};

type GalleryState = LoadFlags & Gallery;

const initialState: GalleryState = {
  loaded: false,
  pending: false,
  failed: false,
  can_upload: false,
  images: [],
};

const { reducer, actions } = createSlice(initialState, {
  GALLERY_SET_STATE: (state, data: Partial<GalleryState>) => ({ ...state, ...data }),
  GALLERY_LOAD_DATA: (_state, gallery: Gallery) => ({
    loaded: true,
    pending: false,
    failed: false,
    ...gallery,
  }),
  GALLERY_REMOVE: (state, id: RecordId) => ({
    ...state,
    images: state.images.filter((photo) => !isSameId(photo.id, id)),
  }),
});

export const galleryReducer = reducer;
export const setState = actions.GALLERY_SET_STATE;
export const loadData = actions.GALLERY_LOAD_DATA;
export const removePhoto = actions.GALLERY_REMOVE;
