import { StyleSheet } from 'react-native';
import type { StyledTheme } from './styledTheme';

/** A card on the ground of a screen: `card: { ...flatCard(theme), padding: 16 }`. */
export const flatCard = (theme: StyledTheme) => ({
  borderWidth: 1,
  borderColor: theme.borderColorLight,
  borderRadius: 16,
  backgroundColor: theme.bgLight,
});

/** The same with a soft shadow, mostly for what leads somewhere. */
export const raisedCard = (theme: StyledTheme) => ({
  ...flatCard(theme),
  borderWidth: StyleSheet.hairlineWidth,
  boxShadow: theme.mode === 'light' ? '2px 2px 7px #b5bfc640' : undefined,
});
