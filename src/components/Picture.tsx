import { Image, type ImageContentPosition } from 'expo-image';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { images, type ImageKey } from '@/core/images';

type Props = {
  /** The picture's address; without one the placeholder stands alone. */
  uri?: string | null;
  /** Shown until the picture has come, and for good when it can't. */
  placeholder: ImageKey;
  /** The picture fills its place; this part of it is kept in sight. */
  keep?: ImageContentPosition;
  /** What a screen reader says; without it the picture is decoration and is passed over. */
  label?: string;
  style: StyleProp<ImageStyle>;
};

/** A picture from the network, kept on the device once it was loaded. */
export function Picture({ uri, placeholder, keep = 'center', label, style }: Props) {
  const [failedUri, setFailedUri] = useState<string | null>();
  const isMissing = !uri || uri === failedUri;
  return (
    <Image
      source={isMissing ? images[placeholder] : { uri }}
      placeholder={images[placeholder]}
      placeholderContentFit="cover"
      contentFit="cover"
      contentPosition={keep}
      cachePolicy="disk"
      recyclingKey={uri}
      onError={() => setFailedUri(uri)}
      alt={label ?? ''}
      accessible={label !== undefined}
      style={style}
    />
  );
}
