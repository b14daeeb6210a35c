import { useImperativeHandle, useRef, type ComponentProps, type Ref } from 'react';
import { Keyboard, ScrollView, TextInput, View } from 'react-native';

export type FieldScrollHandle = {
  scrollToTop: () => void;
  /** Brings a part of the content to the top. */
  scrollTo: (part: View | null) => void;
};

export type FieldScrollProps = Omit<
  ComponentProps<typeof ScrollView>,
  'onLayout' | 'onScroll' | 'onScrollBeginDrag' | 'ref'
> & { ref?: Ref<FieldScrollHandle> };

/**
 * Between the field in use and the keyboard. A row of suggestions fits in: Android doesn't tell when the
 * open keyboard grows by one, as it does between a number and a text.
 */
const GAP = 72;

/**
 * Keeps the field in use in sight when an `AboveKeyboard` around it gets lower. A tap on a control doesn't
 * close the keyboard.
 */
export function FieldScroll({ ref, children, ...scroll }: FieldScrollProps) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const offset = useRef(0);
  const height = useRef(0);
  const sentTo = useRef<number>(undefined); // the way there takes a while, up or down
  const send = (y: number) => {
    sentTo.current = y;
    scroller.current?.scrollTo({ y, animated: true });
  };
  useImperativeHandle(ref, () => ({
    scrollToTop: () => send(0),
    scrollTo: (part) => {
      if (!content.current) return;
      part?.measureLayout(content.current, (_left, top) => send(top));
    },
  }));

  const showFieldInUse = () => {
    const field = TextInput.State.currentlyFocusedInput?.();
    if (!field || !content.current) return;
    field.measureLayout(content.current, (_left, top, _width, fieldHeight) => {
      const leastOffset = top + fieldHeight + GAP - height.current;
      if (leastOffset <= Math.min(offset.current, sentTo.current ?? Infinity)) return;
      // A field higher than the room begins at its top.
      send(Math.min(Math.max(leastOffset, sentTo.current ?? 0), top));
    });
  };

  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...scroll}
      onScrollBeginDrag={() => {
        sentTo.current = undefined;
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        showFieldInUse();
      }}
    >
      <View ref={content} onFocus={() => Keyboard.isVisible() && showFieldInUse()}>
        {children}
      </View>
    </ScrollView>
  );
}
