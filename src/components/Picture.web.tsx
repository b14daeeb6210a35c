import { useState, type CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/core/images';
import { siteAddresses } from '@/core/siteAddresses';
import type { PictureProps } from './Picture';

/** The browser's own picture: it has a cache, and costs little where many stand on a page. */
export function Picture({ uri, placeholder, keep = 'center', label = '', style }: PictureProps) {
  const [failedUri, setFailedUri] = useState<string | null>();
  const { uri: placeholderUri } = images[placeholder] as { uri: string };
  const isMissing = !uri || uri === failedUri;
  return (
    <View style={[styles.frame, style]}>
      <img
        key={uri}
        src={isMissing ? placeholderUri : siteAddresses(uri)}
        alt={label}
        decoding="async"
        draggable={false}
        onError={() => setFailedUri(uri)}
        onLoad={({ currentTarget }) => {
          currentTarget.style.backgroundImage = 'none';
        }}
        style={{
          ...picture,
          objectPosition: keep,
          backgroundImage: `url("${placeholderUri}")`,
        }}
      />
    </View>
  );
}

const picture: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  backgroundSize: 'cover',
  backgroundPosition: 'center',
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
