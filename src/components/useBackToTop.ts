import { useLayoutEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/** For a `FlatList` whose rows are chosen by `choice`, such as a search: each new choice begins at its top. */
export function useBackToTop(choice: unknown) {
  const list = useRef<FlatList>(null);
  useLayoutEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [choice]);
  return list;
}
