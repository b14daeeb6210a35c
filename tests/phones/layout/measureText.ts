import { MeasureMode, type MeasureFunction } from 'yoga-layout/load';
import type { View } from '../native/DrawnViews';
import { breakLines, type Line } from './breakLines';
import { androidPadding } from './fonts';
import { PIXELS, type Screen } from './Screen';
import { enlarge, fieldRuns, textRuns } from './textRuns';

export const isField = ({ name }: View) => name.includes('TextInput');
export const isText = (view: View) => view.name === 'RCTText' || isField(view);

/** A field of one line lets its text run on. */
export const hasOneLine = (view: View) =>
  isField(view) && !view.name.includes('Multiline') && !view.props.multiline;

export function linesOf(view: View, mostWidth: number, { letters }: Screen): Line[] {
  const runs = isField(view) ? fieldRuns(view) : textRuns(view);
  return breakLines(
    runs.map((run) => enlarge(run, letters)),
    hasOneLine(view) ? Infinity : mostWidth,
    isField(view) ? 0 : view.props.numberOfLines,
  );
}

export const paddingOf = (lines: Line[], os: Screen['os']) =>
  os === 'android' ? androidPadding(lines[0]!.runs[0]?.style ?? {}) : { top: 0, bottom: 0 };

const toWholePixels = (size: number) => Math.ceil(size * PIXELS - 0.001) / PIXELS;

/** Yoga's question for the size of a text. Phones never say more than there is room for. */
export const measureText =
  (viewOf: () => View, screen: Screen): MeasureFunction =>
  (mostWidth, widthMode, mostHeight, heightMode) => {
    const limit = widthMode === MeasureMode.Undefined ? Infinity : mostWidth;
    const lines = linesOf(viewOf(), limit, screen);
    const { top, bottom } = paddingOf(lines, screen.os);
    const width = Math.max(...lines.map((line) => line.width));
    const height = lines.reduce((sum, line) => sum + line.height, top + bottom);
    return {
      width: widthMode === MeasureMode.Exactly ? mostWidth : within(width, mostWidth, widthMode),
      height: within(height, mostHeight, heightMode),
    };
  };

const within = (size: number, most: number, mode: MeasureMode) =>
  mode === MeasureMode.Undefined ? toWholePixels(size) : Math.min(toWholePixels(size), most);
