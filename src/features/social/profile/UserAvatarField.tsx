/*
 * Shows the signed-in user's avatar as a button that opens a photo picker, and sends the chosen
 * picture to the account. A new photo and a removal both go through uploadImage, which dispatches
 * the change and then has the earlier picture forgotten. A veil with a spinner covers the avatar
 * while the picker fetches a photo or an upload runs.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { PressableOpacity } from '@/components/PressableOpacity';
import { manageErrors } from '@/core/errors/manageErrors';
import { forgetRemovedPictures } from '@/core/forgetRemovedPictures';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { updateProfileAvatar } from '@/features/account/actions/updateProfile';
import { OwnAvatar } from '../parts/Avatar';

/** The signed-in user's picture; a press changes or removes it. */
export function UserAvatarField({ size = 96 }: { size?: number }) {
  const dispatch = useAppDispatch();
  const avatar = useAppSelector(({ auth }) => auth.userAvatar);
  const picker = useRef<PhotoPickerHandle>(null);
  // A count rather than a flag, because the button isn't disabled during an upload. With two under
  // way, the first to end takes it from 2 to 1 and the veil stays.
  const [uploads, setUploads] = useState(0);
  const [isFetching, setIsFetching] = useState(false);
  const isBusy = isFetching || uploads > 0;

  const uploadImage = async (image: string) => {
    setUploads((count) => count + 1);
    // The avatar here is the one from the render that made this function, so it still names the
    // earlier picture after the store has changed. It is forgotten only on success; a failed
    // update goes to manageErrors instead.
    await dispatch(updateProfileAvatar({ image })).then(
      () => forgetRemovedPictures(avatar),
      manageErrors,
    );
    setUploads((count) => count - 1);
  };

  return (
    <>
      <PressableOpacity
        accessibilityLabel="Zmień swoje zdjęcie"
        accessibilityState={{ busy: isBusy }}
        onPress={() => picker.current?.open()}
        style={[styles.field, { width: size, height: size, borderRadius: size / 2 }]}
      >
        <OwnAvatar size={size} />
        {isBusy && (
          <View style={styles.veil}>
            <ActivityIndicator color="#999999" />
          </View>
        )}
        <View style={styles.camera}>
          <Icon name="camera" size={22} color="#fff" />
        </View>
      </PressableOpacity>
      <PhotoPicker
        ref={picker}
        crop={{ width: 512, height: 512 }}
        isRound
        quality={0.85}
        camera="front"
        onFetching={setIsFetching}
        onPhoto={({ dataUri }) => uploadImage(dataUri)}
        onRemove={avatar ? () => uploadImage('') : undefined}
      />
    </>
  );
}

/**
 * The veil is inset by a tenth on each side, so at the default size of 96 it covers 76.8 and
 * leaves a rim of the picture visible.
 */
const styles = StyleSheet.create({
  field: { backgroundColor: '#fff', boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.18)' },
  veil: {
    position: 'absolute',
    top: '10%',
    right: '10%',
    bottom: '10%',
    left: '10%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: '#fffffff2',
  },
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#2d8dfd',
  },
});
