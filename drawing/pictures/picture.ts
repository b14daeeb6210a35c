/** One picture of the app: what to draw and the size of the file that comes out. */
export interface Picture {
  /** Key in the image registry; also the file's name. */
  key: string;
  /** Size of the drawing's own coordinate system. */
  view: readonly [width: number, height: number];
  /** Width of the file in pixels; the height follows from `view`. */
  pixels: number;
  svg: string;
  /** Shaded pictures are smaller as WebP, photo-like ones without transparency as JPEG. */
  format?: 'png' | 'jpeg' | 'webp';
}

/** The pictures of one folder under the app's image folder. */
export interface PictureGroup {
  folder: string;
  pictures: Picture[];
}
