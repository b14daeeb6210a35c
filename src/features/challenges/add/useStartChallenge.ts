import { useNavigation } from '@react-navigation/native';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { create } from '../actions';
import type { NewChallenge } from '../records';

/** Starts the challenge that a screen has made up, and then leaves for the main tabs. */
export function useStartChallenge() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return async (challenge: NewChallenge): Promise<void> => {
    await dispatch(create(challenge));
    if (navigation.isFocused()) navigate('Main'); // else the user has gone on by themselves
  };
}
