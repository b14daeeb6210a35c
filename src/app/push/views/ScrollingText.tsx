import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** Text that scrolls when it is too long for its place. */
export function ScrollingText({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = length > place + 1;
  return (
    // Where there is something to scroll, the finger doesn't swipe the alert away.
    <View
      onStartShouldSetResponder={() => scrolls}
      onResponderTerminationRequest={() => false}
      style={styles.place}
    >
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="always"
        onLayout={(event) => setPlace(event.nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setLength(height)}
        style={styles.scroll}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
