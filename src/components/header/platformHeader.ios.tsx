import { HeaderBackButton } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** The system draws a whole header by itself. Its glass belongs behind its own buttons, not behind ours. */
export const platformHeader = (): NativeStackNavigationOptions => ({
  headerShadowVisible: false,
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
});

/** A back button that runs `handleBack` and nothing else. */
export const customBackButton = (handleBack: () => void): NativeStackNavigationOptions => ({
  ...platformHeader(),
  headerLeft: (props) => (
    <HeaderBackButton
      {...props}
      accessibilityLabel="Wstecz"
      displayMode="minimal"
      onPress={handleBack}
      style={{ left: -16, zIndex: 1, backgroundColor: 'transparent' }}
    />
  ),
});
