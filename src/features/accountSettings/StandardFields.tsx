import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { changeValue } from './changeValue';
import { fieldsSchema } from './fieldsSchema';
import { ProfileFieldForm } from './inputs/ProfileFieldForm';
import { LoginInfo } from './LoginInfo';

type Props = {
  /** A key of `fieldsSchema`; any other text gives an empty screen. */
  type: string;
  /** As the profile holds it. */
  initialValue: string | number;
};

/** The editor of one profile value. */
export function StandardFields({ type, initialValue }: Props) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  if (!Object.hasOwn(fieldsSchema, type)) return null;

  const field = fieldsSchema[type as keyof typeof fieldsSchema];
  return (
    <ProfileFieldForm
      field={field}
      initialValue={initialValue}
      notice={type === 'userLogin' && <LoginInfo />}
      saveLabel="Zapisz zmiany"
      save={async (value) => {
        await dispatch(changeValue(field.api_field, value));
        close();
      }}
    />
  );
}
