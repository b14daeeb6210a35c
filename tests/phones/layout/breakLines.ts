import { lineHeightOf, widthOf, type TextStyle } from './fonts';

/** Text in one style. What stands in a text without being one, such as an icon, brings its width. */
export interface Run {
  text: string;
  style: TextStyle;
  width?: number;
}

export interface Line {
  runs: Required<Run>[];
  width: number;
  height: number;
  /** It ends in "…", since there is more than may be shown. */
  isCut?: true;
}

/** A line break, or a word with the spaces after it; a space that may not break belongs to the word. */
const WORDS = /\n|(?:\S|\u00a0)+[^\S\n\u00a0]*|[^\S\n\u00a0]+/g;

/** Breaks between words, and inside a word only if it is longer than a line. */
export function breakLines(runs: Run[], mostWidth: number, mostLines = 0): Line[] {
  const lines: Line[] = [];
  let words: Required<Run>[] = [];
  let width = 0;
  const endLine = (style: TextStyle) => {
    const last = words.at(-1);
    const spaceAtEnd = last ? last.width - widthWithoutSpace(last) : 0;
    const styles = words.length > 0 ? words.map((word) => word.style) : [style];
    const height = Math.max(...styles.map(lineHeightOf));
    lines.push({ runs: words, width: width - spaceAtEnd, height });
    words = [];
    width = 0;
  };
  const add = (word: Required<Run>) => {
    if (width > 0 && width + widthWithoutSpace(word) > mostWidth) endLine(word.style);
    words.push(word);
    width += word.width;
  };

  for (const { text, style, width: ownWidth } of runs) {
    for (const word of text.match(WORDS) ?? []) {
      const run = { text: word, style, width: ownWidth ?? widthOf(word, style) };
      if (word === '\n') endLine(style);
      else if (widthWithoutSpace(run) <= mostWidth) add(run);
      else for (const sign of word) add({ text: sign, style, width: widthOf(sign, style) });
    }
  }
  if (words.length > 0 || lines.length === 0) endLine(runs.at(-1)?.style ?? {});
  if (mostLines === 0 || lines.length <= mostLines) return lines;
  return [...lines.slice(0, mostLines - 1), cutLine(lines.slice(mostLines - 1), mostWidth)];
}

const widthWithoutSpace = ({ text, style, width }: Required<Run>) =>
  /\s$/.test(text) ? widthOf(text.trimEnd(), style) : width;

/** The first of these lines, filled up with what follows and ended with "…". */
function cutLine([first, next]: Line[], mostWidth: number): Line {
  const signs = [...first!.runs, ...next!.runs].flatMap((run) =>
    run.text.length === 1
      ? run
      : [...run.text].map((text) => ({ ...run, text, width: widthOf(text, run.style) })),
  );
  const { style } = signs[0]!;
  const dots = { text: '…', style, width: widthOf('…', style) };
  const runs = [];
  let { width } = dots;
  for (const sign of signs) {
    if (width + sign.width > mostWidth) break;
    runs.push(sign);
    width += sign.width;
  }
  return { runs: [...runs, dots], width, height: first!.height, isCut: true };
}
