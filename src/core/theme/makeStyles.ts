import { StyleSheet } from 'react-native';
import type { StyledTheme } from './styledTheme';
import { useTheme } from './useTheme';

/**
 * Styles that follow the display mode: `const useStyles = makeStyles((theme) => ({ … }))` beside
 * a component, `const styles = useStyles()` inside it. Each mode's sheet is built once.
 */
export function makeStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (theme: StyledTheme) => Styles & StyleSheet.NamedStyles<Styles>,
): () => Styles {
  const sheets = new Map<StyledTheme, Styles>();
  return function useStyles() {
    const theme = useTheme();
    let sheet = sheets.get(theme);
    if (!sheet) {
      sheet = StyleSheet.create(build(theme));
      sheets.set(theme, sheet);
    }
    return sheet;
  };
}
