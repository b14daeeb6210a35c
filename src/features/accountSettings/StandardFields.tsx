/*
 * Shows the editor for one profile value and saves the result. `type` picks both the descriptor in
 * `fieldsSchema` and the current value in the `auth` state, and `ProfileFieldForm` gets the two
 * together. On save, the descriptor's `api_field`, not `type`, decides in `changeValue` which
 * account action runs. `close` is handed over as `onSaved`.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import type { AppThunk } from '@/core/store/AppThunk';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { updateLogin, updatePhone, updateProfile } from '@/features/account/actions/updateProfile';
import { calculateUserMacro } from '@/features/dietLog/actions/calculateUserMacro';
import { fieldsSchema } from './fieldsSchema';
import { ProfileFieldForm } from './inputs/ProfileFieldForm';

/**
 * Taken from the schema's own keys, so a new entry there is accepted here too; apart from
 * `userLogin`, its key must also be a name in `auth`.
 */
type FieldKey = keyof typeof fieldsSchema;

/** The editor of one profile value; `type` is a key of `fieldsSchema`, any other gives an empty screen. */
export function StandardFields({ type }: { type: string }) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // The login is the one value kept under another name, `userDisplay`. This hook has to run before
  // the early return below, since React needs the same hooks on each render.
  const initialValue = useAppSelector(({ auth }) =>
    type === 'userLogin' ? auth.userDisplay : auth[type as Exclude<FieldKey, 'userLogin'>],
  );
  // `hasOwn` looks at the schema's own keys only, so an inherited name such as "toString" also
  // ends here, and the cast below holds.
  if (!Object.hasOwn(fieldsSchema, type)) return null;

  const field = fieldsSchema[type as FieldKey];
  return (
    <ProfileFieldForm
      field={field}
      initialValue={initialValue}
      notice={type === 'userLogin' && <LoginInfo />}
      saveLabel="Zapisz zmiany"
      save={(value) => dispatch(changeValue(field.api_field, value))}
      onSaved={close}
    />
  );
}

/** What to know before changing one's login. */
function LoginInfo() {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <Text style={styles.warning}>
        Pamiętaj! Tylko jeden raz możesz zmienić nazwę użytkownika.
      </Text>
      <Text style={styles.detail}>
        Zmianie ulegnie również Twój link polecający w programie partnerskim.
      </Text>
    </View>
  );
}

/** Saves one value of the profile; the daily intake targets follow it on their own. */
const changeValue =
  (api_field: string, value: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Phone and login have actions of their own; the rest share one, keyed by field: "weight" with
    // "72" sends `{ weight: "72" }`. A rejected update leaves the function here, so the caller
    // sees the failure and no targets are recalculated.
    if (api_field === 'phone') await dispatch(updatePhone({ phone: value }));
    else if (api_field === 'login') await dispatch(updateLogin({ login: value }));
    else await dispatch(updateProfile({ [api_field]: value }));

    // Not awaited, and its rejection is swallowed: the value is already saved by now, so a failed
    // recalculation must not make the save look failed.
    dispatch(calculateUserMacro()).catch(() => undefined);
  };

const useStyles = makeStyles((theme) => ({
  info: { gap: 5, paddingHorizontal: 25, paddingBottom: 10 },
  warning: { fontSize: 16, fontWeight: 'bold', color: theme.colorPrimary },
  detail: { fontSize: 12, color: theme.colorPrimary },
}));
