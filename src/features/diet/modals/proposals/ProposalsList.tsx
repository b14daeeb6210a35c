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
      <ScrollView style={styles.footer} contentContainerStyle={styles.footerContent}>
        <Icon name="information-circle" size={16} color={theme.colorThird} />
        <View style={styles.notice}>{notice}</View>
      </ScrollView>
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
  // Takes what the notice leaves. On a low screen that is too little, so the notice scrolls too.
  proposals: { flexBasis: 160, flexShrink: 0, paddingHorizontal: 16 },
  footer: { flexGrow: 0, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  footerContent: { flexDirection: 'row', gap: 8, padding: 12 },
  notice: { flex: 1 },
}));
