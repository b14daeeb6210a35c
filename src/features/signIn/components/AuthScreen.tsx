import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { makeStyles } from '@/core/theme/makeStyles';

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

type AuthHeaderProps = {
  title: string;
  navigation: { goBack: () => void; isFocused: () => boolean };
};

/** Back arrow and title in one button; the account stack shows no header of its own. */
function AuthHeader({ title, navigation }: AuthHeaderProps) {
  const styles = useStyles();
  const leave = () => {
    // A second tap, while the screen slides away, must not close the one beneath.
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <PressableOpacity accessibilityLabel={`Wróć, ${title}`} onPress={leave} style={styles.row}>
      <Icon name="arrow-back-outline" size={32} color={styles.title.color} />
      <TextBlack numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.title}>
        {title}
      </TextBlack>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  row: { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: 20 },
  title: { flexShrink: 1, marginLeft: 10, fontSize: 24, color: theme.colorPrimary },
}));
