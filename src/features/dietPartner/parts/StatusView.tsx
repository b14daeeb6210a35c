/*
 * Lays out one standing from top to bottom: icon, title, optional subtitle, card and action. It
 * holds no state and sends nothing; the caller supplies the texts and the controls.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  icon: IconName;
  title: string;
  /**
   * Left out, as for a linked pair, it takes no room, since its margin belongs to the text itself.
   */
  subtitle?: string;
  /** What stands on the card. */
  children: ReactNode;
  /** Stands under the card. */
  action?: ReactNode;
};

/** One standing of the partnership: what it is, and a card with what can be done about it. */
export function StatusView({ icon, title, subtitle, children, action }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // The title carries the header role so that screen readers can jump to it. The action is drawn
  // outside the card and brings its own margin.
  return (
    <View style={styles.view}>
      <Icon name={icon} size={40} color={theme.colorPrimary} />
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        {title}
      </TextSemiBold>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <View style={styles.card}>{children}</View>
      {action}
    </View>
  );
}

/**
 * The view centres its children, so the card needs alignSelf "stretch" to fill the width instead
 * of shrinking to its content.
 */
const useStyles = makeStyles((theme) => ({
  view: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  title: {
    marginTop: 8,
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  subtitle: {
    marginTop: 8,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorThird,
  },
  card: {
    alignSelf: 'stretch',
    marginTop: 20,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.bgLight,
  },
}));
