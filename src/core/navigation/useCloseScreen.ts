import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the screen it is used in, and never another one: a request may end after the user has
 * moved on, and a second tap comes while the screen slides away.
 */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  };
}
