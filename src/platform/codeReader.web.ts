import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import wasm from 'zxing-wasm/reader/zxing_reader.wasm';
import type { Code, CodeType } from './CodeCamera';

const FORMATS = { ean13: 'ean_13', ean8: 'ean_8', qr: 'qr_code' } as const;

/** Gives what reads codes of these types from a film's present picture. */
export async function createCodeReader(
  types: CodeType[],
): Promise<(film: HTMLVideoElement) => Promise<Code[]>> {
  // By itself the reader would fetch this file from a foreign host.
  await prepareZXingModule({ overrides: { locateFile: () => wasm }, fireImmediately: true });
  const detector = new BarcodeDetector({ formats: types.map((type) => FORMATS[type]) });
  return async (film) => {
    const found = await detector.detect(film);
    return found.map(({ format, rawValue }) => ({
      type: types.find((type) => FORMATS[type] === format)!,
      data: rawValue,
    }));
  };
}
