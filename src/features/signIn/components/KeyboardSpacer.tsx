import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

/** Closes a scrolling form: its last controls can be scrolled above the open keyboard. */
export function KeyboardSpacer() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return <View style={{ height }} />;
}
