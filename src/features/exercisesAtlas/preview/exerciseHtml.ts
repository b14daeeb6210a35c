/*
 * Unpacks an exercise's stored body, passes it through `siteAddresses` and sets it into a whole
 * HTML document in the theme's colours. It catches nothing, so a caller has to be ready for a body
 * that can't be unpacked.
 */
import { inflateText } from '@/core/inflateText';
import { siteAddresses } from '@/core/siteAddresses';
import type { StyledTheme } from '@/core/theme/styledTheme';

/** The page of an exercise: its clip, edge to edge, above the description. */
export function exerciseHtml(body: string, theme: StyledTheme): string {
  const { bg = '#fff', colorPrimary = '#000', borderColorLight = '#fff', mode } = theme;
  // Any mode but 'light', a missing one too, takes the border's colour.
  const videoGround = mode === 'light' ? '#efefef' : borderColorLight;
  // The video's 56.25vw is 9/16 of the width, 202.5px on a 360px screen, and holds its room before
  // the clip loads. Its extra 20px and the -10px margin undo a paragraph's side padding.
  return `<!DOCTYPE html>
<html lang="pl">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no, minimal-ui">
<meta charset="utf-8">
<style>
html, body { font-family: sans-serif; margin: 0; padding: 0 0 40px; background: ${bg}; color: ${colorPrimary}; position: relative; overflow: scroll; -webkit-overflow-scrolling: touch; }
* { box-sizing: border-box; }
p, span, h1, h2, h3, h4, h5, h6, a { -moz-user-select: none; -khtml-user-select: none; -webkit-user-select: none; user-select: none; }
p { font-size: 15px; line-height: 1.5em; margin: 0; padding: 0 10px; }
img { height: auto; max-width: 100%; margin-bottom: 5px; border-radius: 8px; }
.gallery-img-rwd { width: 100%; }
span.bold { display: inline-block; font-weight: 700; font-size: 18px; width: 100%; margin-bottom: 5px; }
video { position: relative; height: auto !important; width: calc(100% + 20px) !important; min-height: 56.25vw; margin-left: -10px; margin-top: -1.5em; border-radius: 0 0 8px 8px; background: ${videoGround}; }
.play-youtube { display: none; }
</style>
</head>
<body>
${siteAddresses(inflateText(body))}
</body>
</html>`;
}
