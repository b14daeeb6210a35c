import {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

type Setter = (node: Node, value: any) => void;

/** A choice such as "flex-start" by Yoga's number for it, which it calls `FlexStart`. */
const choice =
  (choices: object, set: Setter): Setter =>
  (node, value: string) => {
    const wanted = value.replaceAll('-', '');
    const found = Object.entries(choices).find(([name]) => name.toLowerCase() === wanted);
    if (!found) throw new Error(`Phones know no "${value}" there`);
    set(node, found[1]);
  };

const SETTERS: Record<string, Setter> = {
  alignContent: choice(Align, (node, value) => node.setAlignContent(value)),
  alignItems: choice(Align, (node, value) => node.setAlignItems(value)),
  alignSelf: choice(Align, (node, value) => node.setAlignSelf(value)),
  aspectRatio: (node, value) => {
    const [width, height = 1] = String(value).split('/').map(Number);
    node.setAspectRatio(value === 'auto' ? undefined : width! / height);
  },
  boxSizing: choice(BoxSizing, (node, value) => node.setBoxSizing(value)),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  direction: choice(Direction, (node, value) => node.setDirection(value)),
  display: choice(Display, (node, value) => node.setDisplay(value)),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: choice(FlexDirection, (node, value) => node.setFlexDirection(value)),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: choice(Wrap, (node, value) => node.setFlexWrap(value)),
  gap: (node, value) => node.setGap(Gutter.All, value),
  height: (node, value) => node.setHeight(value),
  justifyContent: choice(Justify, (node, value) => node.setJustifyContent(value)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: choice(Overflow, (node, value) => node.setOverflow(value)),
  position: choice(PositionType, (node, value) => node.setPositionType(value)),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  width: (node, value) => node.setWidth(value),
};

/** What follows on "margin" and "padding"; "border" has "Width" after it. */
const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Block: Edge.Vertical,
  BlockEnd: Edge.Bottom,
  BlockStart: Edge.Top,
  Bottom: Edge.Bottom,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Inline: Edge.Horizontal,
  InlineEnd: Edge.End,
  InlineStart: Edge.Start,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  Top: Edge.Top,
  Vertical: Edge.Vertical,
};
for (const [name, edge] of Object.entries(EDGES)) {
  SETTERS[`margin${name}`] = (node, value) => node.setMargin(edge, value);
  SETTERS[`padding${name}`] = (node, value) => node.setPadding(edge, value);
  SETTERS[`border${name}Width`] = (node, value) => node.setBorder(edge, value);
  const isSide = /^(Top|Right|Bottom|Left|Start|End)$/.test(name);
  SETTERS[isSide ? name.toLowerCase() : `inset${name}`] = (node, value) =>
    node.setPosition(edge, value);
}

/** Tells Yoga whatever of a view's props it lays out by. */
export function styleNode(node: Node, props: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(props)) {
    if (value != null) SETTERS[name]?.(node, value);
  }
}
