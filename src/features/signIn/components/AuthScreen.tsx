import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { AuthHeader } from './AuthHeader';
import { KeyboardSpacer } from './KeyboardSpacer';

type Props = ComponentProps<typeof AuthHeader> & { children: ReactNode };

/** A screen of the account stack: its header over a scrolling form. */
export function AuthScreen({ title, navigation, children }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <AuthHeader title={title} navigation={navigation} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}
      >
        {children}
        <KeyboardSpacer />
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
