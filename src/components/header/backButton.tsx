import { HeaderBackButton } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

type HeaderLeftProps = Parameters<NonNullable<NativeStackNavigationOptions['headerLeft']>>[0] & {
  onPress?: () => void;
};

/** In the browser the kit's own back button speaks English and is a link to an address. */
function BackButton({ canGoBack, onPress, tintColor }: HeaderLeftProps) {
  if (!canGoBack) return null;
  return <HeaderBackButton accessibilityLabel="Wstecz" tintColor={tintColor} onPress={onPress} />;
}

export const backButton = (): NativeStackNavigationOptions => ({
  headerLeft: (props) => <BackButton {...props} />,
});

/** A back button that runs `handleBack` and nothing else. */
export const customBackButton = (handleBack: () => void): NativeStackNavigationOptions => ({
  headerLeft: (props) => <BackButton {...props} canGoBack onPress={handleBack} />,
});
