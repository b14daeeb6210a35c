import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { makeStyles } from '@/core/theme/makeStyles';
import { AuthHeader } from './AuthHeader';

type Props = ComponentProps<typeof AuthHeader> & { children: ReactNode };

/** A screen of the account stack: its header over a scrolling form. */
export function AuthScreen({ title, navigation, children }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <AuthHeader title={title} navigation={navigation} />
      <FormScroll contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}>
        {children}
      </FormScroll>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
