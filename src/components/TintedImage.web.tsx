import { images } from '@/core/images';
import type { TintedImageProps } from './TintedImage';

/** A coloured box that shows through the picture: one element, where a tinted image takes seven. */
export function TintedImage({ image, size, color }: TintedImageProps) {
  const { uri } = images[image] as { uri: string };
  return (
    <div
      aria-hidden
      style={{
        width: size,
        height: size,
        flexShrink: 0,
        backgroundColor: color,
        mask: `url("${uri}") center / contain no-repeat`,
      }}
    />
  );
}
