import { View } from 'react-native';

/** Space between two header buttons, such as "16px". */
export function HeaderBtnGap({ width = '8px' }: { width?: string }) {
  return <View style={{ width: parseInt(width, 10) }} />;
}
