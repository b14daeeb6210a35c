/** Stands in the browser for `Animated.FlatList` and `Animated.SectionList`: see metro.config.js. */
export default function noAnimatedList(): never {
  throw new Error('The browser build has no animated lists: animate a view around the list.');
}
