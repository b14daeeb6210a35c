import { use, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveTabBar } from '../screen/AboveTabBar';
import { AboveKeyboard } from './AboveKeyboard';
import { dragClosesKeyboard } from './dragClosesKeyboard';
import { FieldScroll, type FieldScrollProps } from './FieldScroll';

type Props = FieldScrollProps & {
  /** Stays below the scrolling part: the button that sends the form, for instance. */
  footer?: ReactNode;
};

/** A screen's form: it scrolls above the keyboard with the field in use in sight. A drag closes the keyboard. */
export function FormScroll({ footer, contentContainerStyle, ...scroll }: Props) {
  const insets = useSafeAreaInsets();
  const bottom = use(AboveTabBar) ? 0 : insets.bottom;
  return (
    <View style={{ flex: 1, paddingBottom: footer ? bottom : 0 }}>
      <AboveKeyboard>
        <FieldScroll
          {...dragClosesKeyboard}
          {...scroll}
          contentContainerStyle={[{ paddingBottom: footer ? 0 : bottom }, contentContainerStyle]}
        />
        {footer}
      </AboveKeyboard>
    </View>
  );
}
