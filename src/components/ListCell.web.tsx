import { useEffect, useRef } from 'react';
import { View, type CellRendererProps } from 'react-native';

/**
 * A browser tells of a row's new size, but not of its new place. A list that has got another row on top would
 * go by the old places, and scroll to a wrong one.
 */
export function ListCell({ index, onLayout, ...props }: CellRendererProps<unknown>) {
  const box = useRef<View>(null);
  const measuredAt = useRef(index);
  useEffect(() => {
    if (measuredAt.current === index) return;
    measuredAt.current = index;
    box.current?.measure((x, y, width, height) =>
      onLayout?.({ nativeEvent: { layout: { x, y, width, height } } } as never),
    );
  }, [index, onLayout]);
  return <View ref={box} onLayout={onLayout} {...props} />;
}
