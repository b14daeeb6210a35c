type Size = { width: number; height: number };

/** Where a photo stands behind the frame that cuts it. */
export type Placement = {
  /** 1 when the photo just fills the frame. */
  zoom: number;
  /** How far the photo's middle is from the frame's, in points. */
  x: number;
  y: number;
};

export const MAX_ZOOM = 5;

/** Points for each pixel of the photo, when it just fills the frame. */
export const fillingScale = (photo: Size, frame: Size): number =>
  Math.max(frame.width / photo.width, frame.height / photo.height);

const between = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

/** The nearest placement that leaves no corner of the frame empty. */
export function keepFilled({ zoom, x, y }: Placement, photo: Size, frame: Size): Placement {
  const allowed = between(1, zoom, MAX_ZOOM);
  const scale = fillingScale(photo, frame) * allowed;
  const spareX = Math.max(0, (photo.width * scale - frame.width) / 2);
  const spareY = Math.max(0, (photo.height * scale - frame.height) / 2);
  return { zoom: allowed, x: between(-spareX, x, spareX), y: between(-spareY, y, spareY) };
}

/** Zooms so that the photo stays in place under one point, counted from the frame's middle. */
export function zoomAt(from: Placement, zoom: number, at: { x: number; y: number }): Placement {
  const growth = between(1, zoom, MAX_ZOOM) / from.zoom;
  return {
    zoom: from.zoom * growth,
    x: at.x - (at.x - from.x) * growth,
    y: at.y - (at.y - from.y) * growth,
  };
}

/** What the frame shows, in whole pixels of the photo. */
export function visiblePart({ zoom, x, y }: Placement, photo: Size, frame: Size) {
  const scale = fillingScale(photo, frame) * zoom;
  const width = between(1, Math.round(frame.width / scale), photo.width);
  const height = between(1, Math.round(frame.height / scale), photo.height);
  return {
    x: between(0, Math.round((photo.width - width) / 2 - x / scale), photo.width - width),
    y: between(0, Math.round((photo.height - height) / 2 - y / scale), photo.height - height),
    width,
    height,
  };
}
