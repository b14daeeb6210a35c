import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { RegisterForm } from './RegisterForm';

/** Changes where the commission goes. */
export default function SettingsScreen() {
  const dispatch = useAppDispatch();
  // The form follows the profile: what another phone has changed meanwhile is not to be brought back.
  useEffect(() => {
    dispatch(getProfile(true)).catch(() => undefined);
  }, [dispatch]);
  return <RegisterForm update />;
}
