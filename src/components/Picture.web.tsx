import { useState, type CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/core/images';
import { siteAddresses } from '@/core/siteAddresses';
import type { PictureProps } from './Picture';

/** The browser's own picture: it has a cache, and costs little where many stand on a page. */
export function Picture({
  uri,
  placeholder,
  isWhole = false,
  preview,
  label = '',
  style,
}: PictureProps) {
  const [failedUri, setFailedUri] = useState<string | null>();
  const standIn = preview
    ? siteAddresses(preview)
    : placeholder && (images[placeholder] as { uri: string }).uri;
  const fit = isWhole ? 'contain' : 'cover';
  const isMissing = !uri || uri === failedUri;
  const source = isMissing ? standIn : siteAddresses(uri);
  return (
    <View style={[styles.frame, style]}>
      {source && (
        <img
          key={uri}
          src={source}
          alt={label}
          decoding="async"
          draggable={false}
          onError={() => setFailedUri(uri)}
          onLoad={({ currentTarget }) => {
            currentTarget.style.backgroundImage = 'none';
            if (!isMissing) currentTarget.style.filter = 'none';
          }}
          style={{
            ...picture,
            objectFit: fit,
            backgroundSize: fit,
            backgroundImage: standIn && `url("${standIn}")`,
            filter: preview && 'blur(10px)',
          }}
        />
      )}
    </View>
  );
}

const picture: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  backgroundRepeat: 'no-repeat',
  backgroundPosition: 'center',
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
