/*
 * Supplies the building blocks from which each standing of the partnership is drawn. StatusView
 * stacks an icon, a heading, an optional subtitle and a card, then puts the action below the card.
 * Address is meant for the inside of that card and TextAction for the action slot. None of them
 * reads the partnership from the store; what they show comes in through props, and only colours
 * come from the theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { BusyPressable } from '@/components/BusyPressable';
import { Heading } from '@/components/Heading';

type Props = {
  icon: IconName;
  title: string;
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
  return (
    <View style={styles.view}>
      <Icon name={icon} size={40} color={theme.colorPrimary} />
      <Heading size={24} style={styles.title}>
        {title}
      </Heading>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <View style={styles.card}>{children}</View>
      {action}
    </View>
  );
}

/**
 * Without iconColor the icon takes the primary colour of the theme, the same as the address beside
 * it.
 */
type AddressProps = { icon: IconName; iconColor?: string; email: string };

/** The other person's e-mail address on one line of a card. */
export function Address({ icon, iconColor, email }: AddressProps) {
  // The row has a fixed height, so the address is held to one line. The text may shrink while the
  // icon keeps its size, and a long address is cut short instead of pushing the icon out.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <Icon name={icon} size={24} color={iconColor ?? theme.colorPrimary} />
      <Text numberOfLines={1} style={styles.email}>
        {email}
      </Text>
    </View>
  );
}

/**
 * Apart from label, these props go to BusyPressable untouched. The action has to return its
 * promise, as a dispatched thunk does, because that is the only sign of when the work ends.
 */
type TextActionProps = {
  label: string;
  action: () => Promise<void>;
  question?: string;
  answers?: { yes?: string };
};

/** The way out of a standing: a plain text under its card. */
export function TextAction({ label, ...props }: TextActionProps) {
  // The label serves twice, as the visible caption and as the name read out by a screen reader.
  // The named props follow the spread, so they would win over equal names in it.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <BusyPressable
      {...props}
      accessibilityLabel={label}
      spinnerColor={theme.accent}
      style={styles.action}
    >
      <Text style={styles.label}>{label}</Text>
      <Icon name="close-circle" size={18} color={theme.colorThird} />
    </BusyPressable>
  );
}

/**
 * In card, flatCard is spread first so that the alignment, margin and padding after it take
 * precedence. The action is at least 44 by 44, which keeps a short caption easy to hit.
 */
const useStyles = makeStyles((theme) => ({
  view: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  title: {
    marginTop: 8,
    lineHeight: 30,
    textAlign: 'center',
  },
  subtitle: {
    marginTop: 8,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorThird,
  },
  card: { ...flatCard(theme), alignSelf: 'stretch', marginTop: 20, paddingVertical: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 44,
    paddingHorizontal: 16,
  },
  email: { flexShrink: 1, fontSize: 18, color: theme.colorPrimary },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    minHeight: 44,
    marginTop: 10,
    paddingHorizontal: 16,
  },
  label: { fontSize: 16, color: theme.colorThird },
}));
