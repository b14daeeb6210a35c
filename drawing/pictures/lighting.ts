let lastId = 0;

interface Light {
  /** How far the light reaches round the edge, in units of the drawing. */
  depth?: number;
  /** Colour of the side away from the light. */
  shade?: string;
  /** 0 for velvet, 1 for a wet cherry. */
  gloss?: number;
  /** Length of the shadow it throws on what lies beneath. */
  drop?: number;
  /** For thick lines, whose width doesn't count as size: how far the drawing reaches from (0, 0). */
  reach?: number;
}

/** Gives flat shapes a body, with the light from the upper left. */
export function solid(
  content: string,
  { depth = 6, shade = '#6b1d2c', gloss = 0.5, drop = 0, reach = 0 }: Light = {},
): string {
  const id = `solid${++lastId}`;
  const edge = (name: string, offset: number, blur: number, colour: string, opacity: number) => `
    <feOffset in="SourceAlpha" dx="${offset}" dy="${offset * 1.2}"/>
    <feGaussianBlur stdDeviation="${blur}" result="${name}Moved"/>
    <feComposite in="SourceAlpha" in2="${name}Moved" operator="out" result="${name}Edge"/>
    <feFlood flood-color="${colour}" flood-opacity="${opacity}"/>
    <feComposite in2="${name}Edge" operator="in" result="${name}"/>`;
  const thrown = drop
    ? `<feGaussianBlur in="SourceAlpha" stdDeviation="${drop * 0.7}"/><feOffset dx="${drop * 0.4}" dy="${drop}" result="moved"/>
       <feFlood flood-color="#3b2a20" flood-opacity=".4"/><feComposite in2="moved" operator="in" result="thrown"/>`
    : '';
  const region = reach
    ? `filterUnits="userSpaceOnUse" x="${-reach}" y="${-reach}" width="${2 * reach}" height="${2 * reach}"`
    : 'x="-30%" y="-30%" width="160%" height="160%"';
  return `<filter id="${id}" ${region} color-interpolation-filters="sRGB">
    ${edge('dark', -depth * 0.8, depth * 0.8, shade, 0.5)}
    ${edge('light', depth * 0.5, depth * 0.5, '#fffbe8', gloss)}
    ${thrown}
    <feMerge>${drop ? '<feMergeNode in="thrown"/>' : ''}<feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="light"/></feMerge>
  </filter><g filter="url(#${id})">${content}</g>`;
}

/** Sets a flat icon on the ground. */
export function grounded(content: string): string {
  const id = `ground${++lastId}`;
  return `<filter id="${id}" filterUnits="userSpaceOnUse" x="-62" y="-62" width="124" height="124"><feDropShadow dx="1.6" dy="4" stdDeviation="2.8" flood-color="#3b2a20" flood-opacity=".35"/></filter><g filter="url(#${id})">${content}</g>`;
}

/** Softens what it holds: reflections, steam, shadows on the ground. */
export function blurred(content: string, radius: number): string {
  const id = `blur${++lastId}`;
  return `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#${id})">${content}</g>`;
}
