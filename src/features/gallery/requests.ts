import { asFlag, asList } from '@/core/api/asSent';
import { get, put, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { Gallery, GalleryPhoto } from './store';

type SentPhoto = Omit<GalleryPhoto, 'image' | 'thumb'> & Partial<GalleryPhoto>;

/** Where the picture or its thumbnail is missing, the other one takes its place. */
const wholePhotos = (sent: SentPhoto[] | undefined): GalleryPhoto[] =>
  asList(sent, ({ id, image, thumb }) => id !== undefined && (image?.url || thumb?.url)).map(
    (photo) => {
      const { title = '', date = '', image, thumb } = photo;
      const url = image?.url || thumb!.url;
      return { ...photo, title, date, image: { url }, thumb: { url: thumb?.url || url } };
    },
  );

export const getGalleryAPI = (): Promise<Gallery> =>
  get<{ can_upload?: boolean; images?: SentPhoto[] }>('user/gallery/list/').then(
    ({ can_upload, images }) => ({
      can_upload: asFlag(can_upload),
      images: wholePhotos(images),
    }),
  );

/** `image` is a "data:" address. */
export const uploadImageAPI = (request: { title: string; image: string }) =>
  put<object>('user/gallery/', { ...request });

export const removeImageAPI = (id: RecordId) => remove<unknown>(`user/gallery/${segment(id)}`);
