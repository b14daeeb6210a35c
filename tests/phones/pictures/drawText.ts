/*
 * Draws a text view as one placed div for each line, with a span for each run of the same style.
 * The lines come ready broken from `linesOf`, so the browser decides no breaks; `drawText` finds
 * where the first one starts and `drawRun` sets the fonts.
 */
import { Edge } from 'yoga-layout/load';
import type { Box } from '../layout/Box';
import { isIcon, sizeOf, weightOf } from '../layout/fonts';
import { hasOneLine, linesOf, paddingOf } from '../layout/measureText';
import type { Screen } from '../layout/Screen';
import { colour, css, escape, px } from './css';

/** Line by line as the phone breaks them. */
export function drawText(box: Box, screen: Screen): string {
  const { view, height, innerWidth: room } = box;
  const left = box.inset(Edge.Left);
  const lines = linesOf(view, room + 0.34, screen); // sizes are rounded to whole pixels
  const textHeight = lines.reduce((sum, line) => sum + line.height, 0);
  // A text of one line is centred between the insets: height 40, top inset 10, bottom 0 and a line
  // of 20 give a top of 15. Others start at the top, below inset and padding.
  let top = hasOneLine(view)
    ? (height + box.inset(Edge.Top) - box.inset(Edge.Bottom) - textHeight) / 2
    : box.inset(Edge.Top) + paddingOf(lines, screen.os).top;
  // The part of a line's spare room that goes before it: with a room of 200 and a line of 120,
  // `center` moves it by 40 and `right` by 80.
  const shareBefore = { center: 0.5, right: 1, end: 1 }[view.props.textAlign as string] ?? 0;

  return lines
    .map((line) => {
      const style = css({
        left: px(left + (room - line.width) * shareBefore),
        top: px(top),
        height: px(line.height),
        'line-height': px(line.height),
        'white-space': 'pre',
      });
      // Each line moves the start of the next, so they must be mapped in order and the style built
      // before this.
      top += line.height;
      return `<div style="${style}">${line.runs.map(drawRun).join('')}</div>`;
    })
    .join('');
}

function drawRun({ text, style }: { text: string; style: Parameters<typeof weightOf>[0] }): string {
  const font = isIcon(style) ? 'ionicons' : "'Source Sans Pro'";
  const weight = isIcon(style) ? 400 : weightOf(style);
  const rules = css({
    font: `${style.fontStyle ?? 'normal'} ${weight} ${sizeOf(style)}px ${font}`,
    'letter-spacing': px(style.letterSpacing),
    color: colour(style.color) ?? 'black',
    'text-decoration': style.textDecorationLine,
  });
  return `<span style="${rules}">${escape(text)}</span>`;
}
