/*
 * Lets a user pick a photo for a product and sends it, with one status driving the look of the
 * area, its label and whether it can be pressed. A press opens the picker, which reports that it
 * is fetching and then hands over a cropped square image as a data URI. `send` takes it from
 * there: the status ends as done, or goes back to empty after a failure.
 */
import { useRef, useState } from 'react';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkErrors } from '@/core/errors/checkErrors';
import { getErrorText } from '@/core/errors/getErrorText';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { proposeOwnImageToProductAPI } from '@/features/products/requests';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { useIfThere } from '@/core/useIfThere';

const SIDE = 512;

/** In place of a catalogue product's missing picture: somebody may send one, which is checked first. */
export function PhotoProposal({ id }: { id: number }) {
  const styles = useStyles();
  const theme = useTheme();
  const picker = useRef<PhotoPickerHandle>(null);
  // The area can be pressed in the empty state alone, so a second photo can't be sent during a
  // request or after a success.
  const [status, setStatus] = useState<'' | 'pending' | 'done'>('');
  const tellFailure = useIfThere((failure: unknown) =>
    BaseNotify({
      title: getErrorText(failure),
      duration: 3000,
      componentProps: { type: 'error' },
    }),
  );
  const send = async (image: string) => {
    setStatus('pending');
    try {
      await proposeOwnImageToProductAPI(image, id);
      setStatus('done');
      notifySuccess('Dziękujemy za przesłanie zdjęcia', 5000);
    } catch (failure) {
      // Without this the area would stay disabled behind its spinner, and the user could not try
      // again.
      setStatus('');
      tellFailure(failure);
      checkErrors(failure);
    }
  };

  // The line break is for the eye. The accessibility label drops it, and the space before it keeps
  // the words apart: "Oczekuje na weryfikację".
  const caption =
    status === 'done' ? 'Zdjęcie wysłane. Oczekuje \nna weryfikację' : 'Dodaj zdjęcie';
  // The end of fetching empties the status whatever it was, so the picker has to report it before
  // `onPhoto`; coming later, it would wipe out the pending state of a running upload.
  return (
    <>
      <PressableOpacity
        accessibilityLabel={
          status === 'done' ? caption.replace('\n', '') : 'Dodaj zdjęcie produktu'
        }
        accessibilityState={{ disabled: status !== '', busy: status === 'pending' }}
        disabled={status !== ''}
        onPress={() => picker.current?.open()}
        style={styles.area}
      >
        {status === 'pending' ? (
          <Loading />
        ) : (
          <>
            <Icon
              name={status === 'done' ? 'checkmark-done-outline' : 'camera-outline'}
              size={32}
              color={theme.colorSecondary}
            />
            <TextSemiBold style={styles.caption}>{caption}</TextSemiBold>
          </>
        )}
      </PressableOpacity>
      <PhotoPicker
        ref={picker}
        crop={{ width: SIDE, height: SIDE }}
        onFetching={(isFetching) => setStatus(isFetching ? 'pending' : '')}
        onPhoto={({ dataUri }) => send(dataUri)}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  area: {
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#eef2f7' : theme.bgLightSecond,
  },
  caption: { fontSize: 13, lineHeight: 17, textAlign: 'center', color: theme.colorSecondary },
}));
