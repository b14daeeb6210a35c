import { Image } from 'react-native';
import { images, type ImageKey } from '@/core/images';

export type TintedImageProps = { image: ImageKey; size: number; color: string };

/** One of the app's own pictures as an icon of one colour. */
export function TintedImage({ image, size, color }: TintedImageProps) {
  return (
    <Image
      aria-hidden
      source={images[image]}
      resizeMode="contain"
      tintColor={color}
      style={{ width: size, height: size }}
    />
  );
}
