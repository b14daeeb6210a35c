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

/**
 * In pixels. A camera's 200 million would take 800 MB, and end the app on a small phone: so the photo shrinks
 * while it is read.
 */
const LONGEST_SIDE = 4096;

export const photoEditor = {
  async edit(photo: Photo, edit: PhotoEdit): Promise<EditedPhoto> {
    const { part, width, height, type, quality } = edit;
    const least = Math.max(width / part.width, height / part.height);
    const scale = Math.min(1, least, LONGEST_SIDE / Math.max(photo.width, photo.height));
    const reading = ImageManipulator.manipulate(photo.uri, {
      maxWidth: Math.ceil(photo.width * scale),
      maxHeight: Math.ceil(photo.height * scale),
    });
    const whole = await reading.renderAsync();
    const across = whole.width / photo.width;
    const down = whole.height / photo.height;
    const editing = ImageManipulator.manipulate(whole)
      .crop({
        originX: Math.floor(part.x * across),
        originY: Math.floor(part.y * down),
        width: Math.max(1, Math.floor(part.width * across)),
        height: Math.max(1, Math.floor(part.height * down)),
      })
      .resize({ width, height });
    const picture = await editing.renderAsync();
    const { uri, base64 } = await picture.saveAsync({
      base64: true,
      compress: quality,
      format: type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG,
    });
    // They hold the photo's millions of pixels.
    [reading, whole, editing, picture].forEach((held) => held.release());
    workingCopies.note(uri);
    return { uri, type, width, height, dataUri: `data:${type};base64,${base64}` };
  },
};
