/** SVG code for a part of a picture. It contains no filters or styles, because phones can't render them. */
export type Drawing = string;
export type Point = { x: number; y: number };

const round = (value: number) => Math.round(value * 10) / 10;

/** Returns the point that is `length` away at an angle in degrees: 0 is up, 90 is right. */
export const movePoint = ({ x, y }: Point, direction: number, length: number): Point => {
  const angle = (direction * Math.PI) / 180;
  return { x: x + length * Math.sin(angle), y: y - length * Math.cos(angle) };
};

export const group = (transform: string, ...drawings: Drawing[]): Drawing =>
  `<g transform="${transform}">${drawings.join('')}</g>`;
export const placedAt = (x: number, y: number, scale: number, ...drawings: Drawing[]) =>
  group(`translate(${round(x)} ${round(y)}) scale(${scale})`, ...drawings);
export const rotated = (degrees: number, ...drawings: Drawing[]) => group(`rotate(${degrees})`, ...drawings);
export const mirrored = (...drawings: Drawing[]) => group('scale(-1 1)', ...drawings);
export const faded = (opacity: number, ...drawings: Drawing[]): Drawing =>
  `<g opacity="${opacity}">${drawings.join('')}</g>`;

export const circle = (x: number, y: number, radius: number, fill: string): Drawing =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}"/>`;
export const ellipse = (x: number, y: number, width: number, height: number, fill: string): Drawing =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(width / 2)}" ry="${round(height / 2)}" fill="${fill}"/>`;
export const rect = (x: number, y: number, width: number, height: number, fill: string, corner = 0): Drawing =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="${fill}"/>`;
export const fillPath = (path: string, fill: string): Drawing => `<path d="${path}" fill="${fill}"/>`;
export const strokePath = (path: string, stroke: string, width: number): Drawing =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Draws a line with round ends of different widths, such as an arm or a leg. */
export function limb(from: Point, fromRadius: number, to: Point, toRadius: number, fill: string): Drawing {
  const [width, height] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(width, height);
  if (length <= Math.abs(fromRadius - toRadius)) return circle(from.x, from.y, Math.max(fromRadius, toRadius), fill);
  const direction = Math.atan2(height, width);
  const tangentAngle = Math.acos((fromRadius - toRadius) / length);
  const getEdgePoint = ({ x, y }: Point, radius: number, angle: number) =>
    `${round(x + radius * Math.cos(angle))} ${round(y + radius * Math.sin(angle))}`;
  const [leftAngle, rightAngle] = [direction - tangentAngle, direction + tangentAngle];
  const [startLargeArc, endLargeArc] = fromRadius > toRadius ? [1, 0] : [0, 1];
  return fillPath(
    `M${getEdgePoint(from, fromRadius, leftAngle)}L${getEdgePoint(to, toRadius, leftAngle)}A${toRadius} ${toRadius} 0 ${endLargeArc} 1 ${getEdgePoint(to, toRadius, rightAngle)}` +
      `L${getEdgePoint(from, fromRadius, rightAngle)}A${fromRadius} ${fromRadius} 0 ${startLargeArc} 1 ${getEdgePoint(from, fromRadius, leftAngle)}Z`,
    fill,
  );
}

/** Defines a gradient from top to bottom. Shapes can use it as their fill: `url(#name)`. */
export const linearGradient = (name: string, ...colours: string[]): Drawing =>
  `<linearGradient id="${name}" x1="0" y1="0" x2="0" y2="1">${gradientStops(colours)}</linearGradient>`;
/** Defines a gradient that fades out from the centre. */
export const radialGradient = (name: string, colour: string, strength = 0.8): Drawing =>
  `<radialGradient id="${name}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;
const gradientStops = (colours: string[]) =>
  colours
    .map((colour, index) => `<stop offset="${round(index / (colours.length - 1))}" stop-color="${colour}"/>`)
    .join('');

/** Mixes two colours in the format `#rrggbb`. `share` is how much of the second colour to use, from 0 to 1. */
export const mixColours = (colour: string, other: string, share: number) => {
  const [first, second] = [colour, other].map((text) => [...Buffer.from(text.slice(1), 'hex')]);
  const mixed = first?.map((part, index) => Math.round(part + ((second?.[index] ?? part) - part) * share)) ?? [];
  return `#${Buffer.from(mixed).toString('hex')}`;
};

export type ColourList = [string, ...string[]];
/** Returns the colour at `index`, and starts over after the last colour. */
export const pickColour = (colours: ColourList, index: number) => colours[index % colours.length] ?? colours[0];
