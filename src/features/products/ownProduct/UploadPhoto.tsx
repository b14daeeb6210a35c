/*
 * Shows a product's photo, or an invitation to add one, as a tile that opens the photo picker. A
 * picked photo goes to the caller through `onChangeImage`, and the tile shows it only once it
 * comes back as `value`. The tile is disabled under a spinner from the moment the phone starts
 * getting the photo until the caller has dealt with it.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  label?: string;
  value: string | null;
  /** Gets the new photo as a data address, null when it is removed. */
  onChangeImage: (image: string | null) => unknown;
  /** The phone is still getting the photo. */
  isFetching: boolean;
  /**
   * The flag belongs to the caller, which can then hold back its own actions, such as saving,
   * during the same wait.
   */
  onFetching: (isFetching: boolean) => void;
};

/**
 * Serves as both width and height of the crop, which fits the 1:1 ratio in which the photo is
 * drawn.
 */
const SIDE = 512;

/** The photo of an own product, cut to a square. */
export function UploadPhoto({
  label = 'Dodaj zdjęcie',
  value,
  onChangeImage,
  isFetching,
  onFetching,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // The picker is opened through this handle. It gets a way to remove the photo only while there
  // is a `value`.
  const picker = useRef<PhotoPickerHandle>(null);
  const [isSending, setIsSending] = useState(false);
  // Two waits that follow each other look the same to the user: first the phone gets the photo,
  // then the caller stores or sends it.
  const isPending = isSending || isFetching;
  // Waits for whatever the callback returns: a promise keeps the spinner until it settles, a plain
  // value ends it almost at once. Callers handle their own failures, since the flag is cleared
  // after the await.
  const change = async (image: string | null) => {
    setIsSending(true);
    await onChangeImage(image);
    setIsSending(false);
  };
  return (
    <View style={styles.field}>
      <PressableOpacity
        accessibilityLabel={value ? 'Zmień zdjęcie produktu' : label}
        accessibilityState={{ disabled: isPending, busy: isPending }}
        disabled={isPending}
        pressedOpacity={0.7}
        onPress={() => picker.current?.open()}
        style={styles.tile}
      >
        {value ? (
          <Image source={{ uri: value }} resizeMode="contain" style={styles.photo} />
        ) : (
          <>
            <Icon name="camera-outline" size={60} color={theme.colorPrimary} />
            <Text style={styles.label}>{label}</Text>
          </>
        )}
        <Text style={styles.optional}>opcjonalnie</Text>
        {isPending && (
          <View style={styles.pending}>
            <Loading color="#fff" />
          </View>
        )}
      </PressableOpacity>
      <Text style={styles.terms}>
        {'Dodając zdjęcie, potwierdzam, że zapoznałem się z '}
        <TextLink address={`${settings.siteOrigin}/regulamin`}>Regulaminem Serwisu</TextLink>
        {' i zobowiązuję się do jego stosowania.'}
      </Text>
      <PhotoPicker
        ref={picker}
        crop={{ width: SIDE, height: SIDE }}
        onFetching={onFetching}
        onPhoto={({ dataUri }) => change(dataUri)}
        onRemove={value ? () => change(null) : undefined}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  field: { gap: 8, marginTop: 12 },
  tile: {
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 14,
  },
  photo: { width: '100%', aspectRatio: 1 },
  label: { fontSize: 16, color: theme.colorPrimary },
  optional: {
    position: 'absolute',
    top: 10,
    right: 10,
    paddingHorizontal: 4,
    borderRadius: 6,
    fontSize: 12,
    color: theme.inputPlaceholder,
    backgroundColor: theme.bg, // a photo lies behind it
  },
  pending: { ...StyleSheet.absoluteFill, backgroundColor: '#00000080' },
  terms: { fontSize: 11, lineHeight: 15, color: theme.colorSecondary },
}));
