import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Photo } from './photos';
import { workingCopies } from './workingCopies';

export type PhotoEdit = {
  /** What is kept of the photo, in its pixels. */
  part: { x: number; y: number; width: number; height: number };
  /** The size that this part is brought to. */
  width: number;
  height: number;
  type: 'image/jpeg' | 'image/png';
  /** Of a JPEG, from 0 to 1. */
  quality: number;
};

export type EditedPhoto = Photo & {
  /** The picture itself as a text, "data:image/jpeg;base64,…". */
  dataUri: string;
};

export const photoEditor = {
  async edit(photo: Photo, edit: PhotoEdit): Promise<EditedPhoto> {
    const { part, width, height, type, quality } = edit;
    const editing = ImageManipulator.manipulate(photo.uri)
      .crop({ originX: part.x, originY: part.y, width: part.width, height: part.height })
      .resize({ width, height });
    const picture = await editing.renderAsync();
    const { uri, base64 } = await picture.saveAsync({
      base64: true,
      compress: quality,
      format: type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG,
    });
    // They hold the photo's millions of pixels.
    editing.release();
    picture.release();
    workingCopies.note(uri);
    return { uri, type, width, height, dataUri: `data:${type};base64,${base64}` };
  },
};
