import { phoneControls } from './phoneControls.web';
import type * as phone from './systemBars';

/** The page itself stands in for the bars: its background, and the colour of the browser's frame. */
function paint(mode: 'light' | 'dark', color?: string): void {
  const page = document.documentElement;
  page.dataset.theme = mode;
  page.style.colorScheme = mode; // scroll bars and the browser's own controls
  if (!color) return;

  document.body.style.backgroundColor = color;
  let meta = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (!meta) {
    meta = document.createElement('meta');
    meta.name = 'theme-color';
    document.head.append(meta);
  }
  meta.content = color;
}

export const systemBars: typeof phone.systemBars = {
  setStatusBar: (style, background) =>
    paint(style === 'light-content' ? 'dark' : 'light', background),
  showStatusBar(isShown) {
    phoneControls.screen.hasStatusBar = isShown;
  },
  setNavigationBar: (color, buttons) => paint(buttons === 'light' ? 'dark' : 'light', color),
};
