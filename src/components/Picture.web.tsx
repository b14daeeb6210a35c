import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/core/images';
import { siteAddresses } from '@/core/siteAddresses';
import type { PictureProps } from './Picture';
import { usePictureTries } from './usePictureTries';

/** The browser's own picture: it has a cache, and costs little where many stand on a page. */
export function Picture({
  uri,
  placeholder,
  isWhole = false,
  preview,
  label = '',
  style,
}: PictureProps) {
  const { address, onError, onLoad, tries } = usePictureTries(uri);
  // A preview wins over a placeholder; with neither, this stays empty and no background is set.
  const standIn = preview
    ? siteAddresses(preview)
    : placeholder && (images[placeholder] as { uri: string }).uri;
  const fit = isWhole ? 'contain' : 'cover';
  const source = address ? siteAddresses(address) : standIn;
  return (
    <View style={[styles.frame, style]}>
      {tries}
      {source && (
        <img
          key={address ?? 'stand-in'} // which may have the same address
          src={source}
          alt={label}
          decoding="async"
          draggable={false}
          onError={onError}
          onLoad={({ currentTarget }) => {
            // Written straight to the element, without a render. React leaves it alone while the
            // style props stay equal, and a new address changes the `key`, so a fresh element
            // starts with background and blur again.
            currentTarget.style.backgroundImage = 'none';
            // A preview that is still its own source stays blurred; only a loaded address clears
            // the blur.
            if (address) currentTarget.style.filter = 'none';
            onLoad();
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
