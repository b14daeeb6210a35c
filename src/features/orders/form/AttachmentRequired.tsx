/*
 * Shows one of three things under the explanation: a sign of loading while a photo is being
 * fetched, a row to attach one, or the confirmation with a button to remove it. The photo itself
 * belongs to the parent: the picker's result goes out through onChange and comes back as `value`,
 * which decides between the last two. Only the fetching flag is kept here, and the picker sets it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { askToRemove } from '@/components/alerts/askToRemove';
import { ErrorText } from '@/components/ErrorText';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon, type IconName } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PhotoPicker, type PhotoPickerHandle } from '@/components/photo/PhotoPicker';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openAddress } from '@/platform/openAddress';

type Props = {
  /** The photo as a data address, "" without one. */
  value: string;
  /**
   * Gets the data address of a new photo, or "" when the photo is removed.
   */
  onChange: (photo: string) => void;
  error?: string;
};

/** In the proportions of the printed form. */
const CROP = { width: 724, height: 1024 };

/**
 * The catch keeps a failure to open the address from becoming an unhandled rejection.
 */
const openForm = () =>
  openAddress(`${settings.siteOrigin}/pdf/zgoda_rodzicow_wzor.pdf`).catch(() => undefined);

/** Asks somebody under age for the parents' consent: the form to print, and a photo of it. */
export function AttachmentRequired({ value, onChange, error }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // The picker is rendered outside the three cases below. Within the attach row's case it would be
  // unmounted as soon as fetching starts, before it could hand over its photo.
  const picker = useRef<PhotoPickerHandle>(null);
  // Tested before the value, so while it is true the attach row is gone and can't open the picker
  // a second time.
  const [isFetching, setIsFetching] = useState(false);

  // Nothing changes until the question is answered, and a refusal leaves the photo in place. After
  // a removal the value is "", so the attach row returns.
  const remove = async () => {
    const isWanted = await askToRemove(
      'Czy na pewno chcesz usunąć załącznik? jeśli jesteś osobą niepełnoletnią będzie on wymagany do złożenia zamówienia.',
    );
    if (isWanted) onChange('');
  };

  return (
    <View style={styles.box}>
      <Text style={styles.text}>
        Jeżeli masz ukończone 15 lat, możesz skorzystać z naszej usługi pod warunkiem dołączenia do
        formularza, wypełnionego i podpisanego przez prawnego opiekuna następującego wniosku:
      </Text>
      <Row icon="document-text" label="Pobierz wzór zgody rodzicielskiej" onPress={openForm} />
      {isFetching ? (
        <Loading />
      ) : value === '' ? (
        <Row
          icon="image"
          label="Dołącz zdjęcie zgody rodzicielskiej"
          onPress={() => picker.current?.open()}
        />
      ) : (
        <View style={styles.attached}>
          <Icon name="checkmark-circle" size={22} color="#08bf6d" />
          <Text style={styles.label}>Dziękujemy, załącznik dodany</Text>
          <HeaderIconBtn
            icon="trash-outline"
            label="Usuń załącznik"
            handlePress={remove}
            spins={false}
            color={theme.danger}
          />
        </View>
      )}
      {error !== undefined && <ErrorText text={error} style={styles.error} />}
      <PhotoPicker
        ref={picker}
        crop={CROP}
        quality={0.8}
        onFetching={setIsFetching}
        onPhoto={({ dataUri }) => onChange(dataUri)}
      />
    </View>
  );
}

type RowProps = { icon: IconName; label: string; onPress: () => unknown };

/**
 * Calls the handler without the press event and returns its result, so the promise of openForm
 * goes on to PressableOpacity.
 */
function Row({ icon, label, onPress }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity onPress={() => onPress()} style={styles.row}>
      <Icon name={icon} size={22} color={theme.accent} />
      <TextSemiBold style={styles.link}>{label}</TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * `row` and `attached` share the same least height and gap, so the box hardly moves when the
 * confirmation takes the place of the attach row.
 */
const useStyles = makeStyles((theme) => ({
  box: {
    gap: 8,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLight,
  },
  text: { fontSize: 15, lineHeight: 21, color: theme.colorPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  link: { flex: 1, fontSize: 16, color: theme.accent },
  attached: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  label: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  error: { fontSize: 14, color: theme.danger },
}));
