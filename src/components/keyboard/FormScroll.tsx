import {
  use,
  useImperativeHandle,
  useRef,
  type ComponentProps,
  type ReactNode,
  type Ref,
} from 'react';
import { Keyboard, ScrollView, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveTabBar } from '../screen/AboveTabBar';
import { AboveKeyboard } from './AboveKeyboard';
import { dragClosesKeyboard } from './dragClosesKeyboard';

export type FormScrollHandle = {
  scrollToTop: () => void;
  /** Brings a part of the content to the top. */
  scrollTo: (part: View | null) => void;
};

type Props = Omit<
  ComponentProps<typeof ScrollView>,
  'onLayout' | 'onScroll' | 'onScrollBeginDrag' | 'ref'
> & {
  ref?: Ref<FormScrollHandle>;
  /** Stays below the scrolling part: the button that sends the form, for instance. */
  footer?: ReactNode;
};

/**
 * Between the field in use and the keyboard. A row of suggestions fits in: Android doesn't tell when the
 * open keyboard grows by one, as it does between a number and a text.
 */
const GAP = 72;

/**
 * A screen's form: it scrolls above the keyboard with the field in use in sight. A drag closes the
 * keyboard, a tap on a control doesn't.
 */
export function FormScroll({ ref, children, footer, contentContainerStyle, ...scroll }: Props) {
  const insets = useSafeAreaInsets();
  const bottom = use(AboveTabBar) ? 0 : insets.bottom;
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const offset = useRef(0);
  const height = useRef(0);
  const sentTo = useRef(0); // the way there takes a while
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
      if (leastOffset <= offset.current) return;
      // A field higher than the room begins at its top.
      send(Math.min(Math.max(leastOffset, sentTo.current), top));
    });
  };

  return (
    <View style={{ flex: 1, paddingBottom: footer ? bottom : 0 }}>
      <AboveKeyboard>
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          {...dragClosesKeyboard}
          scrollEventThrottle={16}
          onScrollBeginDrag={() => {
            sentTo.current = 0;
          }}
          {...scroll}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          onLayout={({ nativeEvent }) => {
            height.current = nativeEvent.layout.height;
            showFieldInUse();
          }}
          contentContainerStyle={[{ paddingBottom: footer ? 0 : bottom }, contentContainerStyle]}
        >
          <View ref={content} onFocus={() => Keyboard.isVisible() && showFieldInUse()}>
            {children}
          </View>
        </ScrollView>
        {footer}
      </AboveKeyboard>
    </View>
  );
}
