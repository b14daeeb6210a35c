import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { showAlert } from '@/platform/showAlert';

/**
 * Asks before the screen is left, whatever leads away: the header, the system's back, another route.
 * Only signing out isn't held up.
 */
export function useLeaveQuestion(question: string, isAsked = true): void {
  const navigation = useNavigation();
  usePreventRemove(isAsked, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const isSignedOut = action.type === 'RESET';
    if (isSignedOut) return leave();
    showAlert(question, '', [
      { text: 'Nie', style: 'cancel' },
      { text: 'Tak, wychodzę', style: 'destructive', onPress: leave },
    ]);
  });
}
