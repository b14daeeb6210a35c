import type { ComponentProps } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { IconButton } from './IconButton';

type Props = ComponentProps<typeof IconButton> & {
  size: number;
  /** Without one only the outline is drawn. */
  face?: string;
};

/** A round button with an icon, such as the one that adds a row's product. */
export function RoundButton({ size, color, face, style, ...button }: Props) {
  const theme = useTheme();
  return (
    <IconButton
      {...button}
      size={size}
      color={color ?? (face ? '#fff' : theme.colorPrimary)}
      style={[
        { borderRadius: size / 2 },
        face ? { backgroundColor: face } : { borderWidth: 1, borderColor: theme.borderColorLight },
        style,
      ]}
    />
  );
}
