import { get, put, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';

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

export const getGalleryAPI = () => get<Gallery>('user/gallery/list/');

/** `image` is a "data:" address. */
export const uploadImageAPI = (request: { title: string; image: string }) =>
  put<object>('user/gallery/', { ...request });

export const removeImageAPI = (id: RecordId) => remove<unknown>(`user/gallery/${segment(id)}`);
