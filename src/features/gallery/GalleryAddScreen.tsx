import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { sendOnce } from '@/core/api/sendOnce';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import { getGalleryAPI, uploadImageAPI } from './requests';

const rules = v.object({
  title: v.pipe(
    v.string(),
    v.trim(),
    v.check((text) => text.length !== 1, 'Tytuł musi mieć minimum dwa 2 znaki'),
    v.maxLength(64, 'Tytuł może mieć maksymalnie 64 znaki'),
  ),
  imageUploaded: v.literal(true, 'Proszę wybrać zdjęcie.'),
});

/** Takes one photo of the figure, with a title if somebody likes. */
export default function GalleryAddScreen({
  route,
}: {
  route: { params?: RouteParams['GalleryAdd'] };
}) {
  const styles = useStyles();
  const theme = useTheme();
  const close = useCloseScreen();
  const picker = useRef<PhotoPickerHandle>(null);
  const [photo, setPhoto] = useState<{ dataUri: string; key: string }>();
  const known = route.params?.known ?? [];

  const form = useAppForm<{ title: string; imageUploaded: boolean }>({
    defaultValues: { title: '', imageUploaded: false },
    rules: rules as v.GenericSchema<{ title: string; imageUploaded: boolean }>,
    onSubmit: async ({ title }) => {
      // With another title or picture it is another photo.
      await sendOnce(`${photo!.key} ${title}`, {
        send: () => uploadImageAPI({ title, image: photo!.dataUri }),
        change: 'nothing to correct',
        find: async (isNew) =>
          (await getGalleryAPI()).images.find((image) => isNew(image) && image.title === title),
        held: () => known,
      });
      close();
    },
  });
  const { onChange: markChosen, error } = useField(form, 'imageUploaded');

  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <PressableOpacity
        accessibilityLabel={photo ? 'Zmień zdjęcie' : 'Wybierz zdjęcie'}
        onPress={() => picker.current?.open()}
        style={[styles.box, error !== undefined && styles.missing]}
      >
        {photo ? (
          <Picture uri={photo.dataUri} style={styles.photo} />
        ) : (
          <>
            <Icon name="image-outline" size={60} color={theme.colorSecondary} />
            <Text style={styles.call}>Wybierz zdjęcie</Text>
          </>
        )}
      </PressableOpacity>
      <FormInput form={form} name="title" label="Opis (opcjonalnie)" />
      <SubmitButton form={form} label="Dodaj" disabled={form.tried && !form.valid} />
      <View style={styles.notePlace}>
        <Text style={styles.note}>Prosimy o dodawanie wyłącznie zdjęć sylwetki.</Text>
      </View>
      <PhotoPicker
        ref={picker}
        maxWidth={1024}
        quality={0.7}
        onPhoto={({ dataUri }) => {
          setPhoto({ dataUri, key: uuidv4() });
          markChosen(true);
        }}
        // A photo chosen before stays.
        onNone={() => markChosen(photo !== undefined)}
      />
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingVertical: 20 },
  box: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    overflow: 'hidden',
    marginHorizontal: 25,
    marginBottom: 20,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: theme.mode === 'light' ? '#E9EFF4' : theme.borderColorLight,
    borderRadius: 16,
  },
  missing: { borderColor: '#e00735' },
  photo: { width: '100%', height: '100%' },
  call: { fontSize: 18, color: theme.colorSecondary },
  notePlace: { paddingHorizontal: 25, paddingVertical: 10 },
  note: { fontSize: 12, textAlign: 'center', color: theme.colorSecondary },
}));
