/*
 * Draws the text and passes it to `announce` after mounting and whenever the string changes.
 */
import { useEffect } from 'react';
import { announce } from './announce';
import type { LiveTextProps } from './LiveText';
import { Text } from './Text';

/** iOS knows no live regions. */
export function LiveText(props: LiveTextProps) {
  const { children } = props;
  useEffect(() => announce(children), [children]);
  return <Text {...props} />;
}
