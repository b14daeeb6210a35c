import { Text, type TextProps } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { linesOf } from './linesOf';

/** The heaviest cut of the app's font. */
export function TextBlack({ style, ...props }: TextProps) {
  const styles = useStyles();
  return <Text {...props} numberOfLines={linesOf(props)} style={[style, styles.text]} />;
}

const useStyles = makeStyles((theme) => ({
  // Android knows a cut by its file's name, iOS by its weight in the family.
  text:
    theme.os === 'ios'
      ? { fontFamily: 'Source Sans Pro', fontWeight: '900' }
      : { fontFamily: 'SourceSansPro-Black', fontWeight: 'normal' },
}));
