import { Image } from 'expo-image';
import { use } from 'react';
import {
  Image as PlainImage,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { images, type ImageKey } from '@/core/images';
import { siteAddresses } from '@/core/siteAddresses';
import { AwaitedPictures, useAwaited } from './snapshot/awaitedPictures';
import { usePictureTries } from './usePictureTries';

export type PictureProps = {
  /** The picture's address; without one the placeholder stands alone. */
  uri?: string | null;
  /** Shown until the picture has come, and for good when it can't; else the style's background is. */
  placeholder?: ImageKey;
  /** The picture is shown whole, with room beside it; else it fills its place. */
  isWhole?: boolean;
  /** Address of a small picture that stands in, blurred, until the other has come. */
  preview?: string;
  /** What a screen reader says; without it the picture is decoration and is passed over. */
  label?: string;
  style: StyleProp<ImageStyle>;
};

const BLUR_RADIUS = 10;

/** A picture from the network, kept on the device once it was loaded. */
export function Picture({ preview, style, ...props }: PictureProps) {
  if (!preview) return <PlainPicture {...props} style={style} />;
  return (
    <View style={[style as ViewStyle, { overflow: 'hidden' }]}>
      {/* The blur of expo-image can crash on Android while several are drawn. */}
      <PlainImage
        source={{ uri: siteAddresses(preview) }}
        blurRadius={BLUR_RADIUS}
        style={StyleSheet.absoluteFill}
      />
      <PlainPicture {...props} style={StyleSheet.absoluteFill} />
    </View>
  );
}

function PlainPicture({
  uri,
  placeholder,
  isWhole = false,
  label,
  style,
}: Omit<PictureProps, 'preview'>) {
  const { address, onError, onLoad, tries } = usePictureTries(uri);
  const noteDrawn = useAwaited(uri);
  const isInSnapshot = use(AwaitedPictures) !== null;
  const standIn = placeholder && images[placeholder];
  const fit = isWhole ? 'contain' : 'cover';
  const shown = {
    source: address ? { uri: siteAddresses(address) } : standIn,
    onError,
    accessible: label !== undefined,
    accessibilityLabel: label,
    style,
  };
  // expo-image keeps its pixels where Android can only show them ("hardware bitmaps"), not copy them.
  if (isInSnapshot) {
    return <PlainImage {...shown} resizeMode={fit} fadeDuration={0} onLoad={noteDrawn} />;
  }
  return (
    <>
      {tries}
      <Image
        {...shown}
        placeholder={standIn}
        placeholderContentFit={fit}
        contentFit={fit}
        cachePolicy="disk"
        recyclingKey={uri}
        onLoad={onLoad}
        onDisplay={noteDrawn}
      />
    </>
  );
}
