import type { ComponentProps } from 'react';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { TextButton } from './TextButton';

type Props = ComponentProps<typeof TextButton> & {
  /** The face; without one only the outline is drawn. */
  color?: string;
  /** Of caption and icon. */
  textColor?: string;
  /** With one of its own the button may be as narrow as its caption. */
  height?: number;
};

export const PILL_GREEN = '#00d523';

/** A caption in a pill, such as "Zobacz więcej" where a plan is missing. `style` gives it its place. */
export function PillButton({ color, textColor, height, style, ...button }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <TextButton
      iconSize={24}
      fontSize={18}
      {...button}
      color={textColor ?? (color ? '#fff' : theme.colorPrimary)}
      style={[
        styles.pill,
        height ? { minHeight: height, borderRadius: height / 2 } : styles.wide,
        color ? { backgroundColor: color } : styles.outlined,
        style,
      ]}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    justifyContent: 'center',
    gap: 8,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 25,
  },
  wide: { minWidth: 200, paddingHorizontal: 24 },
  outlined: { borderWidth: 1, borderColor: theme.inputBorder },
}));
