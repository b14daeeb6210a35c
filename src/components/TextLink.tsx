import type { StyleProp, TextStyle } from 'react-native';
import { openAddress } from '@/platform/openAddress';
import { Text } from './Text';

type Props = { address: string; children: string; style?: StyleProp<TextStyle> };

/** Words within a text that open a page outside of the app. */
export const TextLink = ({ address, children, style }: Props) => (
  <Text
    role="link"
    onPress={() => openAddress(address).catch(() => undefined)}
    style={[{ textDecorationLine: 'underline' }, style]}
  >
    {children}
  </Text>
);
