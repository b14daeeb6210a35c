import { HeaderBackButton } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';

type HeaderLeftProps = Parameters<NonNullable<NativeStackNavigationOptions['headerLeft']>>[0] & {
  onPress?: () => void;
};

/** In the browser the kit's own back button speaks English and is a link to an address. */
function BackButton({ canGoBack, onPress, tintColor }: HeaderLeftProps) {
  // Without the button the title begins where the screen's content does.
  if (!canGoBack) return <View style={{ width: 4 }} />;
  return (
    <HeaderBackButton
      accessibilityLabel="Wstecz"
      tintColor={tintColor}
      // The kit's own is a picture, and missing on a screen that was opened without a connection.
      backImage={({ tintColor: color }) => (
        <View style={{ margin: 3 }}>
          <Icon name="arrow-back" size={24} color={color} />
        </View>
      )}
      onPress={onPress}
      style={{ marginHorizontal: 0 }}
    />
  );
}

/** What the browser's header needs beyond the settings that all platforms share. */
export const platformHeader = () =>
  ({
    headerShadowVisible: true,
    headerLeft: (props) => <BackButton {...props} />,
    // A phone's header keeps its buttons off the edge by itself.
    headerLeftContainerStyle: { paddingStart: 8 },
    // The title ends where the buttons begin; the kit's own title would run beneath wide ones.
    headerRightContainerStyle: { paddingEnd: 8, flexBasis: 'auto' },
    headerTitleContainerStyle: { flexShrink: 1 },
  }) as NativeStackNavigationOptions;

/** A back button that runs `handleBack` and nothing else. */
export const customBackButton = (handleBack: () => void): NativeStackNavigationOptions => ({
  ...platformHeader(),
  headerLeft: (props) => <BackButton {...props} canGoBack onPress={handleBack} />,
});
