/*
 * Gives the HTML that a view shows by itself, chosen by the view's native name. Text and SVG go to
 * modules of their own, while images, switches, spinners and headers are drawn here. Web views,
 * sliders and the like become a striped area that bears their name. A name that fits nothing gives
 * an empty string, so a plain container shows just its background, border and inner boxes.
 */
import type { Box } from '../layout/Box';
import { weightOf, widthOf } from '../layout/fonts';
import { isText } from '../layout/measureText';
import { hasBackButton } from '../layout/hasBackButton';
import { HEADER_HEIGHT } from '../layout/nativeLayout';
import { INSETS, type Screen } from '../layout/Screen';
import { colour, css, escape, px } from './css';
import { drawSvg } from './drawSvg';
import { drawText } from './drawText';
import { imageAddress } from './imageAddress';

type Props = Record<string, any>;

/** What a view shows by itself, below what lies in it. */
export function drawContent(box: Box, props: Props, screen: Screen): string {
  const { view, width, height } = box;
  const { name } = view;
  // The first test that fits decides, so the order counts: a name with `Image` in it never reaches
  // the tests below that one.
  if (isText(view)) return drawText(box, screen);
  if (name.startsWith('RNSVGSvgView')) return drawSvg(view, width, height);
  if (name.includes('Image')) return drawImage(props);
  if (name.endsWith('Switch')) return drawSwitch(props);
  if (/ActivityIndicator|ProgressBar/.test(name)) {
    return `<div style="inset:15%;border-radius:50%;border:2px dotted ${colour(props.color) ?? 'gray'}"></div>`;
  }
  if (name === 'RNSScreenStackHeaderConfig') return drawHeader(box, props, screen);
  if (/WebView|Video|Slider|Camera|DateTimePicker/.test(name)) return drawUnknown(name);
  return '';
}

function drawImage(props: Props): string {
  const address = imageAddress(props.source ?? props.src);
  if (!address) return '';
  const fit = props.contentFit ?? props.resizeMode ?? 'cover';
  // Two of the modes have other names in CSS, so `stretch` becomes `fill` and `center` becomes
  // `scale-down`; the rest, such as `cover` and `contain`, pass through.
  const cssFit = { stretch: 'fill', center: 'scale-down' }[fit as string] ?? fit;
  if (!props.tintColor) {
    const style = `width:100%;height:100%;object-fit:${cssFit}`;
    return `<img src="${escape(address)}" style="${style}">`;
  }
  // A tinted image is a coloured area that shows only where the picture is opaque. Masks don't
  // know the words of `object-fit`, so `fill` turns into `100% 100%` and `scale-down` into `auto`.
  const size = { fill: '100% 100%', 'scale-down': 'auto' }[cssFit as string] ?? cssFit;
  const mask = `url('${escape(address)}') center/${size} no-repeat`;
  return `<div style="inset:0;background:${colour(props.tintColor)};mask:${mask}"></div>`;
}

function drawSwitch(props: Props): string {
  // The state and the track's colour can each come under either of two prop names, so both are
  // asked.
  const isOn = props.value || props.on;
  const track = isOn ? (colour(props.onTintColor ?? props.trackTintColor) ?? 'green') : 'lightgray';
  // Top and bottom fix the thumb's height and `aspect-ratio` makes its width the same: in a switch
  // 30px high it measures 26 by 26. The side it is pinned to shows the state.
  const thumb = css({ top: '2px', bottom: '2px', [isOn ? 'right' : 'left']: '2px' });
  return (
    `<div style="inset:0;border-radius:99px;background:${track}"></div>` +
    `<div style="${thumb};aspect-ratio:1;border-radius:99px;background:white"></div>`
  );
}

/** Each system has its own looks for a header. Here are its parts where they stand. */
function drawHeader(box: Box, props: Props, { os }: Screen): string {
  const { boxes, width } = box;
  const leadsBack = hasBackButton(box, os);
  const isThere = (type: string) => boxes.find((box) => box.view.props.type === type);
  const start = leadsBack ? 56 : 16;
  // The title must end 8px before the right part, or before the header's edge if there is none.
  const end = (isThere('right')?.place.left ?? width) - 8;
  // A centre part takes the title's place on both systems, a left part on Android alone. The title
  // is then empty, but the back arrow is still drawn.
  const isReplaced = isThere('center') || (os === 'android' && isThere('left'));
  const title = isReplaced ? '' : (props.title ?? '');
  const font = { fontSize: 17, fontWeight: props.titleFontWeight ?? 600 };
  // The spare pixel keeps a title that just fits from being cut to an ellipsis; a longer one is
  // held to the room between `start` and `end`.
  const titleWidth = Math.min(widthOf(title, font) + 1, end - start);
  // On iOS the title is centred in the whole header unless a neighbour is in the way. In a width
  // of 320 a title of 100 stands at 110; if a right part makes `end` 192, it moves back to 92.
  // Android puts it at `start`.
  const middle = (width - titleWidth) / 2;
  const row = `top:${INSETS.top}px;line-height:${HEADER_HEIGHT[os]}px`;
  const style = css({
    left: px(os === 'ios' ? Math.max(start, Math.min(middle, end - titleWidth)) : start),
    width: px(titleWidth),
    color: colour(props.titleColor),
    font: `${weightOf(font)} 17px 'Source Sans Pro'`,
    overflow: 'hidden',
    'text-overflow': 'ellipsis',
    'white-space': 'nowrap',
  });
  const back = `left:14px;font:24px sans-serif;color:${colour(props.color)}`;
  const arrow = leadsBack ? `<div style="${back};${row}">‹</div>` : '';
  return `${arrow}<div style="${style};${row}">${escape(title)}</div>`;
}

/** What only a phone can draw. */
const drawUnknown = (name: string) =>
  `<div style="inset:0;font:10px sans-serif;background:repeating-linear-gradient(45deg,#0001 0 6px,#0000 6px 12px)">${name}</div>`;
