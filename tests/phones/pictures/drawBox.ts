/*
 * Turns a tree of laid-out boxes into nested, absolutely placed HTML. `drawBox` joins a view's
 * props with the present values of its animations, draws the inner boxes by recursion and wraps it
 * all in a div that `looks` styles. The smaller functions each translate a group of props into CSS
 * text. What comes out undefined is dropped by `css`, so most unset props leave no rule behind.
 */
import type { Box } from '../layout/Box';
import { isField, isText } from '../layout/measureText';
import type { Screen } from '../layout/Screen';
import { shownBoxes } from '../layout/shownBoxes';
import { animatedStyle } from './animatedStyle';
import { colour, css, px } from './css';
import { drawContent } from './drawContent';

type Props = Record<string, any>;

/**
 * Both lists keep the order in which CSS shorthands read their values, so the joined strings below
 * land on the right edges and corners.
 */
const EDGES = ['Top', 'Right', 'Bottom', 'Left'];
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

/** A box and all in it as HTML that lays out nothing by itself: each piece brings its place. */
export function drawBox(box: Box, screen: Screen): string {
  const { view, scrolled } = box;
  // The animated values are spread last, so that they replace props of the same name.
  const props = { ...view.props, ...animatedStyle(view) };
  const inside = shownBoxes(box).map((inner) => drawBox(inner, screen));
  const isScrolled = scrolled.x !== 0 || scrolled.y !== 0;
  // Scrolling is a wrapper moved the other way: with `scrolled.y` at 120 it stands at top -120px,
  // and an inner box placed at 150 shows at 30. Only the inner boxes go into it, so the view's own
  // content and border stay put.
  if (isScrolled) {
    inside.unshift(`<div style="left:${-scrolled.x}px;top:${-scrolled.y}px">`);
    inside.push('</div>');
  }
  // Later pieces are painted over earlier ones of the same z-index, so the border covers the
  // content and the inner boxes cover both.
  const content = drawContent(box, props, screen) + border(props) + inside.join('');
  return `<div data-view="${view.name}" style="${looks(box, props)}">${content}</div>`;
}

function looks({ view, place }: Box, props: Props): string {
  const { name } = view;
  // Scroll views, images and fields cut off what sticks out whatever their props say. Other views
  // do so only when `overflow` asks for it, and text views not even then. A false result makes
  // `css` leave the rule out.
  const cuts =
    /ScrollView$|Image/.test(name) ||
    isField(view) ||
    (['hidden', 'scroll'].includes(props.overflow) && !isText(view));
  // CSS paints the first background on top and takes a plain colour only in the last place, so the
  // gradients must come before it.
  const background = [gradients(props), colour(props.backgroundColor)].filter(Boolean);
  // The z-index is written even when it is 0: each box thereby orders its inner boxes among
  // themselves, and none of them can rise above a neighbour of its parent.
  return css({
    left: px(place.left),
    top: px(place.top),
    width: px(place.width),
    height: px(place.height),
    background: background.join(','),
    opacity: props.opacity,
    'border-radius': radius(props),
    'box-shadow': shadow(props),
    overflow: cuts && 'hidden',
    transform: transform(props.transform),
    'transform-origin': props.transformOrigin?.map(px).join(' '),
    'z-index': props.zIndex ?? 0,
  });
}

/**
 * A corner's own prop wins over the common one, even when it is 0: `borderRadius` 8 with
 * `borderTopLeftRadius` 0 gives `0px 8px 8px 8px`.
 */
const radius = (props: Props) =>
  CORNERS.map((corner) => px(props[`border${corner}Radius`] ?? props.borderRadius ?? 0)).join(' ');

/** Within the box, so that it takes nothing of the place for what lies there. */
function border(props: Props): string {
  const widths = EDGES.map((edge) => props[`border${edge}Width`] ?? props.borderWidth ?? 0);
  if (widths.every((width) => width === 0)) return '';
  // An edge without a colour gets black further down rather than a gap, which would shift the
  // later colours onto the wrong edges.
  const colours = EDGES.map((edge) => colour(props[`border${edge}Color`] ?? props.borderColor));
  const style = css({
    inset: 0,
    'border-style': props.borderStyle ?? 'solid',
    'border-width': widths.map(px).join(' '),
    'border-color': colours.map((value) => value ?? 'black').join(' '),
    'border-radius': radius(props),
  });
  return `<div style="${style}"></div>`;
}

function gradients({ experimental_backgroundImage, backgroundImage }: Props): string | undefined {
  const images = experimental_backgroundImage ?? backgroundImage;
  // A string is taken as finished CSS and passed on; only a list is translated.
  if (!Array.isArray(images)) return images;
  return images
    .map(({ direction, colorStops }) => {
      const angle = direction?.type === 'angle' ? `${direction.value}deg` : direction?.value;
      const stops = colorStops.map((stop: Props) => `${colour(stop.color)} ${stop.position ?? ''}`);
      // The list in the template is joined by commas. Without a direction the gradient runs at
      // 180deg, from top to bottom.
      return `linear-gradient(${[angle ?? '180deg', ...stops]})`;
    })
    .join();
}

function shadow({ boxShadow, elevation }: Props): string | undefined {
  // Without a list of shadows the elevation stands in as the blur: 4 gives `0 1px 4px #0004`.
  if (!Array.isArray(boxShadow)) return elevation && `0 1px ${elevation}px #0004`;
  return boxShadow
    .map(({ inset, offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color }) => {
      const sizes = [offsetX, offsetY, blurRadius, spreadDistance].map(px).join(' ');
      return `${inset ? 'inset ' : ''}${sizes} ${colour(color) ?? 'black'}`;
    })
    .join();
}

function transform(moves: Props[] | undefined): string | undefined {
  if (!Array.isArray(moves)) return undefined;
  // The moves keep their order, because each works in the coordinates that the one before it
  // leaves. `[{ translateX: 10 }, { rotate: '45deg' }]` becomes `translateX(10px) rotate(45deg)`.
  const all = moves.flatMap((move) => Object.entries(move));
  return all
    .map(([name, value]) => {
      if (name === 'matrix') return `matrix3d(${value})`;
      // Scales are bare numbers and angles bring their own unit; a number for any other move is a
      // length and needs `px`.
      return `${name}(${/^(scale|rotate|skew)/.test(name) ? value : px(value)})`;
    })
    .join(' ');
}
