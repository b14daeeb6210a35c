/*
 * Compresses one long text with Node's zlib and expects `inflateText` to restore it from base64,
 * and to throw on three inputs that hold no whole stream.
 */
import { deflateSync, gzipSync } from 'node:zlib';
import { inflateText } from './inflateText';

const html = '<p>Zażółć gęślą jaźń 💪</p>'.repeat(500);

test.each([
  ['zlib', deflateSync(html)],
  ['gzip', gzipSync(html)],
])('%s becomes the text again', (_, bytes) => {
  expect(inflateText(bytes.toString('base64'))).toBe(html);
});

test.each([
  ['a plain text', '<p>Zupa</p>'],
  ['base64 of something else', 'YWJjZA=='],
  ['half of a body', deflateSync(html).toString('base64').slice(0, 80)],
])('%s fails', (_, text) => {
  expect(() => inflateText(text)).toThrow();
});
