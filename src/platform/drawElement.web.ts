import { readDataUri } from './readDataUri.web';

/**
 * The element as a JPEG. A copy of it that brings all it needs along, styles, fonts and pictures, is laid
 * into an SVG, which the browser can draw on a canvas.
 */
export async function drawElement(element: HTMLElement): Promise<Blob> {
  const { offsetWidth: width, offsetHeight: height } = element;
  const [copy, fonts] = await Promise.all([copyWithStyles(element), embedFonts()]);
  Object.assign(copy.style, { position: 'relative', inset: 'auto', margin: 0, transform: 'none' });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <style>${fonts}</style>
    <foreignObject width="100%" height="100%">${new XMLSerializer().serializeToString(copy)}</foreignObject>
  </svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await picture.decode();

  const canvas = document.createElement('canvas');
  // As sharp as on a phone, so that a small QR code can still be read.
  const sharpness = Math.max(3, devicePixelRatio);
  canvas.width = Math.round(width * sharpness);
  canvas.height = Math.round(height * sharpness);
  const pencil = canvas.getContext('2d')!;
  pencil.fillStyle = '#fff'; // a JPEG knows no transparency
  pencil.fillRect(0, 0, canvas.width, canvas.height);
  pencil.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The browser can’t draw the view'))),
      'image/jpeg',
      0.8,
    ),
  );
}

async function copyWithStyles<Kind extends Element>(element: Kind): Promise<Kind> {
  const copy = element.cloneNode(false) as Kind;
  const styles = getComputedStyle(element);
  const texts = Array.from(styles, (name) => `${name}:${styles.getPropertyValue(name)}`);
  copy.setAttribute('style', await embedAddresses(texts.join(';')));
  if (copy instanceof HTMLImageElement) {
    // Also what has been on its way until now.
    copy.src = await embed((element as unknown as HTMLImageElement).src);
  }
  for (const child of element.childNodes) {
    copy.append(child instanceof Element ? await copyWithStyles(child) : child.cloneNode());
  }
  return copy;
}

const ADDRESS = /url\("(.+?)"\)/g;

/** Puts the files themselves in place of their addresses. */
async function embedAddresses(css: string): Promise<string> {
  const addresses = [...css.matchAll(ADDRESS)].map(([, address]) => address!);
  const files = await Promise.all(addresses.map(embed));
  return css.replace(ADDRESS, () => `url("${files.shift()}")`);
}

async function embedFonts(): Promise<string> {
  const sheets = [...document.styleSheets].filter(({ href }) => !href);
  const rules = sheets.flatMap(({ cssRules }) => [...cssRules]);
  const fonts = rules.filter((rule) => rule instanceof CSSFontFaceRule);
  return embedAddresses(fonts.map(({ cssText }) => cssText).join('\n'));
}

/** A file that can't be had is left out. */
async function embed(address: string): Promise<string> {
  if (address.startsWith('data:')) return address;
  try {
    const file = await (await fetch(address)).blob();
    return await readDataUri(file);
  } catch {
    return 'data:,';
  }
}
