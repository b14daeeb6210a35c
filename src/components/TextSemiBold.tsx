import { Text, type TextProps } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { linesOf } from './linesOf';

/** The semibold cut of the app's font. */
export function TextSemiBold({ style, ...props }: TextProps) {
  const styles = useStyles();
  return <Text {...props} numberOfLines={linesOf(props)} style={[style, styles.text]} />;
}

const useStyles = makeStyles((theme) => ({
  // Android knows a cut by its file's name, iOS by its weight in the family (500 is this cut's). With any
  // other weight Android looks for a file that isn't there, and takes the phone's own font.
  text:
    theme.os === 'ios'
      ? { fontFamily: 'Source Sans Pro', fontWeight: '500' }
      : { fontFamily: 'SourceSansPro-SemiBold', fontWeight: 'normal' },
}));
