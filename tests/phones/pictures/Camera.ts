/*
 * Paints a phone's laid-out windows as HTML in Chromium and saves the result as an image. `create`
 * launches the browser, opens a page of the screen's size and installs the handler that answers
 * the page's requests. After that `shoot` may be called again and again, since it replaces the
 * page's whole content each time, until `close` ends the browser.
 */
import { existsSync } from 'node:fs';
import { chromium, type Browser, type Page } from '@playwright/test';
import { fontFile, ICON_FONT_FILE, type Weight } from '../layout/fonts';
import type { Screen } from '../layout/Screen';
import { KEYBOARD_HEIGHT } from '../native/Keyboard';
import type { Phone } from '../Phone';
import { drawBox } from './drawBox';
import { OWN_FILES } from './imageAddress';

const face = (family: string, weight: Weight, file: string) =>
  `@font-face{font-family:'${family}';font-weight:${weight};src:url('${OWN_FILES}${file}')}`;
const FONTS = ([400, 600, 900] as const).map((weight) =>
  face('Source Sans Pro', weight, fontFile(weight)),
);
const STYLES = `${FONTS.join('')}${face('ionicons', 400, ICON_FONT_FILE)}
body{margin:0;background:white;overflow:hidden}.keyboard{bottom:0;width:100%;background:silver}div,img{position:absolute;box-sizing:border-box}`;

/** Takes pictures of a phone's screen. A browser paints them, but every place in them is the phone's own. */
export class Camera {
  private constructor(
    private readonly browser: Browser,
    private readonly page: Page,
    private readonly screen: Screen,
  ) {}

  static async create(screen: Screen, serviceUrl: string): Promise<Camera> {
    const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
    const { width, height } = screen;
    const page = await browser.newPage({ viewport: { width, height } });
    // Addresses under `OWN_FILES` stay off the network: the rest of the address is decoded into a
    // path on disk, so `a%20b.png` is read as `a b.png`, and a missing file gives a 404.
    await page.route('**/*', async (route) => {
      const url = route.request().url();
      if (url.startsWith(OWN_FILES)) {
        const path = decodeURIComponent(url.slice(OWN_FILES.length));
        return route.fulfill(existsSync(path) ? { path } : { status: 404 });
      }
      // As for the app, the demo service answers whatever address is asked.
      const { pathname, search } = new URL(url);
      return route.fulfill({
        response: await route.fetch({ url: serviceUrl + pathname + search }),
      });
    });
    return new Camera(browser, page, screen);
  }

  async shoot({ windows, views }: Phone, path: string): Promise<void> {
    const content = windows.map((window) => drawBox(window, this.screen));
    // Pushed last, so that it is painted over windows whose z-index is 0.
    if (views.keyboard.isOpen) {
      content.push(`<div class="keyboard" style="height:${KEYBOARD_HEIGHT}px"></div>`);
    }
    await this.page.setContent(`<!doctype html><style>${STYLES}</style>${content.join('')}`);
    // The fonts load apart from the markup; without this wait the text could be painted in a
    // fallback font.
    await this.page.evaluate(() => document.fonts.ready);
    await this.page.screenshot({ path });
  }

  close = () => this.browser.close();
}
