import type { ComponentProps } from 'react';
import { View } from 'react-native';
import Ionicons from '@expo/vector-icons/Ionicons';

export type IconName = ComponentProps<typeof Ionicons>['name'];

type Props = {
  name: IconName;
  size?: number;
  color?: string;
  /** What a screen reader says; without it the icon is decoration and is passed over. */
  label?: string;
};

export function Icon({ name, size = 24, color, label }: Props) {
  const meaning = label
    ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel: label } as const)
    : { 'aria-hidden': true };
  // The box keeps the icon's place while the icon font loads.
  return (
    <View {...meaning} style={{ width: size, height: size }}>
      <Ionicons name={name} size={size} color={color} />
    </View>
  );
}
