/*
 * Draws the wanted part of a photo onto a canvas of the final size and returns the encoded picture
 * both as an object URL and as a data URI.
 */
import type * as phone from './photoEditor';
import { readDataUri } from './readDataUri.web';

export const photoEditor: typeof phone.photoEditor = {
  async edit(photo, { part, width, height, type, quality }) {
    const file = await fetch(photo.uri);
    const picture = await createImageBitmap(await file.blob());
    const canvas = document.createElement('canvas');
    // Setting the size resets the context, so it comes before the smoothing is chosen.
    Object.assign(canvas, { width, height });
    const pencil = canvas.getContext('2d')!;
    pencil.imageSmoothingQuality = 'high';
    pencil.drawImage(picture, part.x, part.y, part.width, part.height, 0, 0, width, height);
    picture.close();

    const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
    // `toBlob` gives null when the canvas can't be encoded.
    if (!blob) throw new Error('The browser can’t save the photo');
    return {
      uri: URL.createObjectURL(blob),
      type,
      width,
      height,
      dataUri: await readDataUri(blob),
    };
  },
};
