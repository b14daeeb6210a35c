import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { askToLeave, leaveQuestions } from './leaveQuestions';

/**
 * Asks before the screen is left, whatever leads away: the header, the system's back, another route.
 * Only signing out isn't held up.
 */
export function useLeaveQuestion(question: string): void {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const isSignedOut = action.type === 'RESET';
    if (isSignedOut) leave();
    else askToLeave(question, leave);
  });
  useInterruptionQuestion(() => question);
}

/**
 * Asks only before something else takes the screen's place, such as the tab that a banner leads to. Whoever goes
 * back means it. `getQuestion` gives nothing when there is nothing to lose.
 */
export function useInterruptionQuestion(getQuestion: () => string | undefined): void {
  const { key } = useRoute();
  const get = useEffectEvent(getQuestion);
  useEffect(() => {
    leaveQuestions.set(key, () => get());
    return () => void leaveQuestions.delete(key);
  }, [key]);
}
