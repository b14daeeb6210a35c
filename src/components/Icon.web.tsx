import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import glyphs from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Ionicons.json';
import type { Icon as PhoneIcon } from './Icon';

/**
 * The browser knows the icon font from the page itself (public/index.html), so the start needs
 * nothing of the kit that loads fonts on phones.
 */
export function Icon({ name, size = 24, color, label }: ComponentProps<typeof PhoneIcon>) {
  const meaning = label ? ({ role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  return (
    <Text
      {...meaning}
      selectable={false}
      style={{
        width: size,
        height: size,
        fontFamily: 'Ionicons',
        fontSize: size,
        lineHeight: size,
        color,
      }}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}
