import type { ComponentProps } from 'react';
import { makeStyles } from '@/core/theme/makeStyles';
import { TextSemiBold } from './TextSemiBold';

type Props = ComponentProps<typeof TextSemiBold> & { size?: number };

/** Heads a part of a screen, for a screen reader too. */
export function Heading({ size = 18, style, ...props }: Props) {
  const styles = useStyles();
  return (
    <TextSemiBold
      accessibilityRole="header"
      {...props}
      style={[styles.text, { fontSize: size }, style]}
    />
  );
}

const useStyles = makeStyles((theme) => ({ text: { color: theme.colorPrimary } }));
