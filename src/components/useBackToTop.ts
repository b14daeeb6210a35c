import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/** For a `FlatList` whose rows are chosen by `choice`, such as a search: each new choice begins at its top. */
export function useBackToTop(choice: string | number) {
  const list = useRef<FlatList>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [choice]);
  return list;
}
