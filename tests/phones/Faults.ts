import { readFileSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { format } from 'node:util';

const MOST_SHOWN = 20;

/** What went wrong on one phone, to be told in a few lines. */
export class Faults {
  private step = '';
  private readonly stepsByFault = new Map<string, Set<string>>();
  private sourceMap: SourceMap | undefined;

  constructor(
    private readonly phone: string,
    private readonly bundle: string,
  ) {}

  /**
   * What goes wrong from now on is said to have happened there. `scripts/phones.mjs` reads it from the file
   * if the app stands still and nothing here runs any more.
   */
  begin(step: string): void {
    this.step = step;
    writeFileSync(`${this.bundle}.step`, step);
  }

  /** Takes whatever was thrown or logged. */
  readonly add = (...what: unknown[]): void => {
    const error = what.find(isError);
    const text = error ? error.message : format(...what);
    const [firstLine = ''] = text.trim().split('\n');
    const place = this.placeOf(error ?? new Error());
    const fault = `${firstLine.slice(0, 300)}${place && ` (${place})`}`;
    const steps = this.stepsByFault.get(fault) ?? new Set();
    this.stepsByFault.set(fault, steps.add(this.step));
  };

  get count(): number {
    return this.stepsByFault.size;
  }

  print(): void {
    for (const [fault, steps] of [...this.stepsByFault].slice(0, MOST_SHOWN)) {
      const [first, ...others] = steps;
      const more = others.length > 0 ? ` and ${others.length} more` : '';
      console.error(`✗ ${this.phone}, ${first}${more}: ${fault}`);
    }
    const hidden = this.count - MOST_SHOWN;
    if (hidden > 0) console.error(`  … and ${hidden} more faults`);
  }

  /** The own line that led there, of the app or of the demo service, as it stands in the sources. */
  private placeOf({ stack = '' }: Error): string {
    const ownLines = stack.split('\n').flatMap((frame) => {
      const [, line, column] = frame.includes(this.bundle)
        ? (/:(\d+):(\d+)\)?$/.exec(frame) ?? [])
        : [];
      return line ? [this.sourceOf(Number(line), Number(column))] : [];
    });
    const served = /server\/features\/[^\s:]+:\d+/.exec(stack)?.[0];
    return ownLines.find((source) => source.startsWith('src/')) ?? served ?? '';
  }

  private sourceOf(line: number, column: number): string {
    this.sourceMap ??= new SourceMap(JSON.parse(readFileSync(`${this.bundle}.map`, 'utf8')));
    const entry = this.sourceMap.findEntry(line - 1, column - 1);
    if (!('originalSource' in entry)) return '';
    return `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}`;
  }
}

/** The phone's own errors are no instances of ours. */
const isError = (value: unknown): value is Error =>
  typeof value === 'object' && value !== null && 'stack' in value && 'message' in value;
