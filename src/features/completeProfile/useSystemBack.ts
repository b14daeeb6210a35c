import { useFocusEffect } from '@react-navigation/native';
import { BackHandler } from 'react-native';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { goBack } from './actions';

/**
 * Android's back key goes back one step, and from the first one out of the app: what lies beneath
 * the wizard is the intro, where a signed-in user has nothing to do.
 */
export function useSystemBack(): void {
  const dispatch = useAppDispatch();
  const canBack = useAppSelector((state) => state.completeProfile.canBack);

  useFocusEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (canBack) dispatch(goBack());
      else BackHandler.exitApp();
      return true;
    });
    return () => listener.remove();
  });
}
