import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls `onReturn` when the screen gets the focus again, after another one lay above it or another tab was
 * open. The first look at it doesn't count: then it loads by itself.
 */
export function useReturn(onReturn: () => void): void {
  const navigation = use(NavigationContext);
  const look = useEffectEvent(onReturn);
  useEffect(() => {
    if (!navigation) return;
    let wasLeft = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) look();
        wasLeft = false;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
