/*
 * Shows a form that sends one photo with an optional title to the gallery. The picker hands over
 * the photo as a data URI, which lives in the form's image field and serves both as the preview
 * and as what is sent. Submitting dispatches addPhoto with the form's key, and the screen closes
 * once that has succeeded. While a photo is being fetched, neither the box nor the submit button
 * can be pressed.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Loading } from '@/components/Loading';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { photoLibraryPermissions } from '@/components/photo/photoLibraryPermissions';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { addPhoto } from './actions';

/**
 * The title is trimmed before it is measured, so " a " counts as one character and is refused,
 * while blanks alone become an empty title, which is allowed. Lengths 0 and 2 to 64 pass.
 */
const rules = v.object({
  title: v.pipe(
    v.string(),
    v.trim(),
    v.check((text) => text.length !== 1, 'Tytuł musi mieć minimum dwa 2 znaki'),
    v.maxLength(64, 'Tytuł może mieć maksymalnie 64 znaki'),
  ),
  image: v.pipe(v.string(), v.nonEmpty('Proszę wybrać zdjęcie.')),
});

/** Takes one photo of the figure, with a title if somebody likes. */
export default function GalleryAddScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const picker = useRef<PhotoPickerHandle>(null);
  // Set by the picker between the choice of a photo and its arrival; the image field still holds
  // the earlier value during that time.
  const [isFetching, setIsFetching] = useState(false);
  const form = useAppForm({
    defaultValues: { title: '', image: '' },
    rules,
    // The key goes on to sendOnce, which uses it to recognise a repeated attempt at the same
    // photo, so it has to be the form's own and not a fresh one for each press.
    onSubmit: (values, key) => dispatch(addPhoto(values, key)),
    onSaved: useCloseScreen(),
  });
  // The photo isn't a text input, so its field is wired by hand: the box shows its value and
  // error, and the picker's onPhoto sets it.
  const { value: image, onChange: setImage, error, disabled } = useField(form, 'image');

  // The submit button stays usable until the first attempt, so that pressing it can reveal what is
  // missing; after that it rests for as long as the form is invalid. The picker is opened through
  // its ref by the box. Closing it without a photo runs the form's check, which turns the border
  // of an empty box red.
  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.boxPlace}>
        <PressableOpacity
          accessibilityLabel={image ? 'Zmień zdjęcie' : 'Wybierz zdjęcie'}
          accessibilityState={{ busy: isFetching }}
          disabled={disabled || isFetching}
          onPress={() => picker.current?.open()}
          style={[styles.box, error !== undefined && styles.missing]}
        >
          {isFetching ? (
            <Loading />
          ) : image ? (
            <Picture uri={image} style={styles.photo} />
          ) : (
            <>
              <Icon name="image-outline" size={60} color={theme.colorSecondary} />
              <Text style={styles.call}>Wybierz zdjęcie</Text>
            </>
          )}
        </PressableOpacity>
      </View>
      <FormInput form={form} name="title" label="Opis (opcjonalnie)" />
      <SubmitButton
        form={form}
        label="Dodaj"
        disabled={isFetching || (form.tried && !form.valid)}
      />
      <View style={styles.notePlace}>
        <Text style={styles.note}>Prosimy o dodawanie wyłącznie zdjęć sylwetki.</Text>
      </View>
      <PhotoPicker
        ref={picker}
        maxWidth={1024}
        quality={0.7}
        askForLibrary={photoLibraryPermissions} // who refuses the camera can still choose a photo
        onFetching={setIsFetching}
        onPhoto={({ dataUri }) => setImage(dataUri)}
        onNone={form.check} // shows that one is missing
      />
    </FormScroll>
  );
}

/**
 * `missing` has to follow `box` in the style list, since the later borderColor wins.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingVertical: 20 },
  boxPlace: { marginBottom: 20, paddingHorizontal: 25 },
  box: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    overflow: 'hidden',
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
