import type { Page } from '@playwright/test';
import { muxMp4 } from '../../server/core/muxMp4';

/** Only a page with a secure address may encode. Nothing is asked over the network for it. */
const STUDIO = 'https://studio.example/';

const BITS_PER_SECOND = 95_000;
const LARGEST_FILM = 54_000; // bytes, more or less

interface Picture {
  width: number;
  height: number;
  pixels: Uint8Array;
}

/** Makes a film of pictures with the browser's H.264 encoder; usually one that suits the atlas. */
export async function encodeFilm(
  page: Page,
  pictures: Picture[],
  framesPerSecond: number,
  bitrate = Math.min(BITS_PER_SECOND, (LARGEST_FILM * 8 * framesPerSecond) / pictures.length),
): Promise<Buffer> {
  const { width, height } = pictures[0]!;
  await page.route(`${STUDIO}**`, (route) => {
    const url = route.request().url();
    // One by one: the page can't take a long film's pictures in a single answer.
    const picture = pictures[Number(url.slice(STUDIO.length) || -1)];
    return picture
      ? route.fulfill({
          contentType: 'application/octet-stream',
          body: Buffer.from(picture.pixels),
        })
      : route.fulfill({ contentType: 'text/html', body: '<!doctype html>' });
  });
  if (page.url() !== STUDIO) await page.goto(STUDIO);
  const { settings, frames } = await page.evaluate(encodeInPage, {
    width,
    height,
    count: pictures.length,
    framesPerSecond,
    bitrate,
  });
  await page.unroute(`${STUDIO}**`);
  return muxMp4({
    width,
    height,
    framesPerSecond,
    settings: Buffer.from(settings, 'base64'),
    frames: frames.map(({ bytes, isKey }) => ({ bytes: Buffer.from(bytes, 'base64'), isKey })),
  });
}

interface Order {
  width: number;
  height: number;
  count: number;
  framesPerSecond: number;
  bitrate: number;
}

/** Runs in the browser's page, so it can't use anything from outside of itself. */
async function encodeInPage({ width, height, count, framesPerSecond, bitrate }: Order) {
  const toText = (bytes: Uint8Array) =>
    btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  const frames: { bytes: string; isKey: boolean }[] = [];
  let settings = '';
  const encoder = new VideoEncoder({
    output(chunk, about) {
      const bytes = new Uint8Array(chunk.byteLength);
      chunk.copyTo(bytes);
      frames.push({ bytes: toText(bytes), isKey: chunk.type === 'key' });
      const described = about?.decoderConfig?.description;
      if (described) settings = toText(new Uint8Array(described as ArrayBuffer));
    },
    error(failure) {
      throw failure;
    },
  });
  encoder.configure({
    codec: 'avc1.42E01E',
    width,
    height,
    bitrate,
    framerate: framesPerSecond,
    latencyMode: 'quality',
    avc: { format: 'avc' },
  });
  for (let index = 0; index < count; index++) {
    const frame = new VideoFrame(await (await fetch(String(index))).arrayBuffer(), {
      format: 'RGBX',
      codedWidth: width,
      codedHeight: height,
      timestamp: (index * 1e6) / framesPerSecond,
    });
    encoder.encode(frame, { keyFrame: index === 0 });
    frame.close();
  }
  await encoder.flush();
  encoder.close();
  return { settings, frames };
}
