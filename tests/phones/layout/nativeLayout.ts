import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Justify,
  PositionType,
  type Node,
} from 'yoga-layout/load';
import type { Box } from './Box';
import { hasBackButton } from './hasBackButton';
import { INSETS, type Screen } from './Screen';

export const HEADER_HEIGHT = { android: 56, ios: 44 };
const BACK_BUTTON_WIDTH = 48;
const HEADER_PADDING = 16;
/** What Android's theme gives a field, each unless the app says otherwise. */
const FIELD_PADDING = [
  { edge: Edge.Start, value: 4, unless: ['paddingStart', 'paddingLeft', 'paddingHorizontal'] },
  { edge: Edge.End, value: 4, unless: ['paddingEnd', 'paddingRight', 'paddingHorizontal'] },
  { edge: Edge.Top, value: 10, unless: ['paddingTop', 'paddingVertical'] },
  { edge: Edge.Bottom, value: 11, unless: ['paddingBottom', 'paddingVertical'] },
];

const fill = (node: Node) => {
  node.setPositionType(PositionType.Absolute);
  for (const edge of [Edge.Left, Edge.Top, Edge.Right, Edge.Bottom]) node.setPosition(edge, 0);
};

const setSize = (node: Node, width: number, height: number) => {
  node.setWidth(width);
  node.setHeight(height);
};

/** What the native half of a view adds to its styles: sizes and places that no script knows of. */
export function addNativeLayout(box: Box, screen: Screen): void {
  const { node } = box;
  const { name, props, children } = box.view;
  const headerHeight = INSETS.top + HEADER_HEIGHT[screen.os];
  if (name.includes('TextInput') && screen.os === 'android') {
    for (const { edge, value, unless } of FIELD_PADDING) {
      if ([...unless, 'padding'].every((prop) => props[prop] == null)) node.setPadding(edge, value);
    }
  } else if (name === 'RNSScreen') {
    fill(node);
    const header = children.find((child) => child.name === 'RNSScreenStackHeaderConfig')?.props;
    if (header && !header.hidden && !header.translucent) node.setPadding(Edge.Top, headerHeight);
  } else if (name === 'RNSScreenStackHeaderConfig') {
    fill(node);
    node.setPosition(Edge.Bottom, undefined);
    node.setHeight(headerHeight);
    node.setPadding(Edge.Top, INSETS.top);
    node.setPadding(Edge.Left, hasBackButton(box, screen.os) ? BACK_BUTTON_WIDTH : HEADER_PADDING);
    node.setPadding(Edge.Right, HEADER_PADDING);
    node.setFlexDirection(FlexDirection.Row);
    node.setAlignItems(Align.Center);
    node.setJustifyContent(Justify.FlexEnd);
    if (props.hidden) node.setDisplay(Display.None);
  } else if (name === 'RNSScreenStackHeaderSubview') {
    if (props.type === 'right') node.setMargin(Edge.Left, 'auto');
  } else if (name === 'RNCSafeAreaView') {
    if (isOn(props.edges?.top)) node.setPadding(Edge.Top, INSETS.top);
    if (isOn(props.edges?.bottom)) node.setPadding(Edge.Bottom, INSETS.bottom);
  } else if (name.endsWith('ModalHostView')) {
    fill(node);
    setSize(node, screen.width, screen.height);
  } else if (name.endsWith('Switch')) {
    if (screen.os === 'ios') setSize(node, 51, 31);
    else setSize(node, 47, 27);
  } else if (name.includes('DateTimePicker')) {
    setSize(node, 320, 216);
  } else if (name === 'RNCSlider' && props.height == null) {
    node.setHeight(30);
  }
}

const isOn = (edge?: string) => edge !== undefined && edge !== 'off';
