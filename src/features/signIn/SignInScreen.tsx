import { useLayoutEffect } from 'react';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { clearAllData } from '@/features/account/actions/clearAllData';
import type { AuthScreenProps } from './AuthRouteParams';

const SignInForm = lazyScreen(() => import('./SignInForm'));

/**
 * Opening this screen signs the last user out for good. The wipe can't wait for the form's code:
 * the intro that opens beneath reads the stored token meanwhile, and would go on with it.
 */
export function SignInScreen(props: AuthScreenProps<'SignIn'>) {
  const dispatch = useAppDispatch();
  // A layout effect, as the intro's start is one: a later effect could lose against its reading.
  useLayoutEffect(() => {
    void dispatch(clearAllData());
  }, [dispatch]);
  return <SignInForm {...props} />;
}
