/*
 * Draws an element into a picture that the page holds under an object URL, then shares or
 * downloads it from there. Sharing and saving both note the file's name in `phoneControls` first.
 */
import type { View } from 'react-native';
import { drawElement } from './drawElement.web';
import { phoneControls } from './phoneControls.web';
import type * as phone from './viewPictures';

export const viewPictures: typeof phone.viewPictures = {
  async take(view: View, name) {
    const picture = await drawElement(view as unknown as HTMLElement);
    return { uri: URL.createObjectURL(picture), name };
  },

  /** A browser that can't share files downloads them instead. */
  async share(picture) {
    phoneControls.sharedFiles.push(picture.name);
    const blob = await (await fetch(picture.uri)).blob();
    const files = [new File([blob], picture.name, { type: blob.type })];
    // Where the browser has no `canShare` at all, the optional call gives undefined, which also
    // leads to the download.
    if (!navigator.canShare?.({ files })) return download(picture);
    try {
      await navigator.share({ files });
    } catch (error) {
      // Closing the share sheet rejects with AbortError.
      if ((error as Error).name !== 'AbortError') throw error;
    }
  },

  async save(picture) {
    phoneControls.savedFiles.push(picture.name);
    download(picture);
  },
};

function download({ uri, name }: phone.PictureFile): void {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}
