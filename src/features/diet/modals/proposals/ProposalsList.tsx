import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The proposals, one below the other. */
  children: ReactNode;
  /** What to know before choosing; it stays in place under them. */
  notice: ReactNode;
};

export function ProposalsList({ children, notice }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <TextSemiBold accessibilityRole="header" style={styles.header}>
        Możesz wymienić na
      </TextSemiBold>
      <ScrollView style={styles.proposals}>{children}</ScrollView>
      <View style={styles.footer}>
        <Icon name="information-circle" size={16} color={theme.colorThird} />
        <View style={styles.notice}>{notice}</View>
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  header: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 20,
    color: theme.colorPrimary,
  },
  // Where a screen is too low for both, the notice gives way.
  proposals: { minHeight: 160, paddingHorizontal: 16 },
  footer: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  notice: { flex: 1 },
}));
