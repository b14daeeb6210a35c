import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';

/**
 * What the screen's header shows, as the screen knows it now:
 *
 *     useHeader({ title, headerRight: () => <HeaderBtnShare handlePress={share} /> });
 *
 * Without `options` the header stays as the route says.
 */
export function useHeader(options: NativeStackNavigationOptions | undefined): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (options) navigation.setOptions(options);
  }, [navigation, options]);
}
