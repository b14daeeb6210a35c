/*
 * Centres a heading, an optional second line and whatever the caller puts beneath them, in the
 * theme's colours.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { TextSemiBold } from './TextSemiBold';

type Props = {
  title?: string;
  subtitle?: string;
  /** What to do about it. */
  children?: ReactNode;
};

/** Stands in place of a list that holds nothing. */
export function EmptyNote({ title = '', subtitle = '', children }: Props) {
  // The title is drawn whether given or not, while the subtitle is left out, gap and all, when it
  // equals its default.
  const styles = useStyles();
  return (
    <View style={styles.note}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      {subtitle !== '' && <TextSemiBold style={styles.subtitle}>{subtitle}</TextSemiBold>}
      {children}
    </View>
  );
}

/**
 * The gap alone spaces the parts, so children need no top margin.
 */
const useStyles = makeStyles((theme) => ({
  note: { gap: 32, paddingVertical: 48, paddingHorizontal: 32 },
  title: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  subtitle: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
