/** One piece of a ring. Angles in radians, from 12 o'clock on, clockwise. */
type Arc = {
  innerRadius: number;
  outerRadius: number;
  startAngle: number;
  endAngle: number;
  /** How round the corners are, where the piece is large enough. */
  cornerRadius?: number;
};

/** The outline of a piece of a ring around (0, 0), for the `d` of an SVG path. */
export function arcPath({
  innerRadius: inner,
  outerRadius: outer,
  startAngle: start,
  endAngle: end,
  cornerRadius = 0,
}: Arc): string {
  const span = end - start;
  if (!(span > 0)) return '';
  if (span >= 2 * Math.PI - 1e-6) return `${circle(outer, 1)}${circle(inner, 0)}`;

  const at = (radius: number, angle: number) =>
    `${round(radius * Math.sin(angle))} ${round(-radius * Math.cos(angle))}`;
  const half = Math.sin(Math.min(span, Math.PI) / 2);
  const widest = half === 1 ? Infinity : (inner * half) / (1 - half);
  const corner = Math.max(0, Math.min(cornerRadius, (outer - inner) / 2, widest));
  // A corner touches the arcs this far from the piece's ends, and the ends this far from the centre.
  const outerTurn = Math.asin(corner / (outer - corner));
  const innerTurn = Math.asin(corner / (inner + corner));
  const outerEnd = Math.sqrt((outer - corner) ** 2 - corner ** 2);
  const innerEnd = Math.sqrt((inner + corner) ** 2 - corner ** 2);

  const arc = (radius: number, turn: number, sweep: 0 | 1) =>
    `A${round(radius)} ${round(radius)} 0 ${span - 2 * turn > Math.PI ? 1 : 0} ${sweep} `;
  const bend = `A${round(corner)} ${round(corner)} 0 0 1 `;
  return [
    `M${at(innerEnd, start)}L${at(outerEnd, start)}`,
    `${bend}${at(outer, start + outerTurn)}`,
    `${arc(outer, outerTurn, 1)}${at(outer, end - outerTurn)}`,
    `${bend}${at(outerEnd, end)}L${at(innerEnd, end)}`,
    `${bend}${at(inner, end - innerTurn)}`,
    `${arc(inner, innerTurn, 0)}${at(inner, start + innerTurn)}`,
    `${bend}${at(innerEnd, start)}Z`,
  ].join('');
}

/** Drawn the other way round inside another circle, it is a hole. */
const circle = (radius: number, sweep: 0 | 1) =>
  `M0 ${-radius}A${radius} ${radius} 0 0 ${sweep} 0 ${radius}A${radius} ${radius} 0 0 ${sweep} 0 ${-radius}Z`;

const round = (value: number) => Math.round(value * 1000) / 1000;
