/** A piece of a picture, as SVG. Only what phones draw, too: no filters, no styles. */
export type Drawing = string;
export type Point = { x: number; y: number };

const round = (value: number) => Math.round(value * 10) / 10;

/** Compass directions: 0 is up, 90 right. */
export const step = ({ x, y }: Point, direction: number, length: number): Point => {
  const angle = (direction * Math.PI) / 180;
  return { x: x + length * Math.sin(angle), y: y - length * Math.cos(angle) };
};

export const group = (transform: string, ...drawings: Drawing[]): Drawing =>
  `<g transform="${transform}">${drawings.join('')}</g>`;
export const at = (x: number, y: number, scale: number, ...drawings: Drawing[]) =>
  group(`translate(${round(x)} ${round(y)}) scale(${scale})`, ...drawings);
export const turned = (degrees: number, ...drawings: Drawing[]) => group(`rotate(${degrees})`, ...drawings);
export const mirrored = (...drawings: Drawing[]) => group('scale(-1 1)', ...drawings);
export const faint = (opacity: number, ...drawings: Drawing[]): Drawing =>
  `<g opacity="${opacity}">${drawings.join('')}</g>`;

export const disc = (x: number, y: number, radius: number, fill: string): Drawing =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}"/>`;
export const oval = (x: number, y: number, width: number, height: number, fill: string): Drawing =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(width / 2)}" ry="${round(height / 2)}" fill="${fill}"/>`;
export const box = (x: number, y: number, width: number, height: number, fill: string, corner = 0): Drawing =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="${fill}"/>`;
export const shape = (path: string, fill: string): Drawing => `<path d="${path}" fill="${fill}"/>`;
export const line = (path: string, stroke: string, width: number): Drawing =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Two discs and the skin stretched around them: an arm, a leg, a leaf. */
export function limb(from: Point, fromRadius: number, to: Point, toRadius: number, fill: string): Drawing {
  const [width, height] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(width, height);
  if (length <= Math.abs(fromRadius - toRadius)) return disc(from.x, from.y, Math.max(fromRadius, toRadius), fill);
  const direction = Math.atan2(height, width);
  const lean = Math.acos((fromRadius - toRadius) / length);
  const edge = ({ x, y }: Point, radius: number, angle: number) =>
    `${round(x + radius * Math.cos(angle))} ${round(y + radius * Math.sin(angle))}`;
  const [left, right] = [direction - lean, direction + lean];
  const [wideStart, wideEnd] = fromRadius > toRadius ? [1, 0] : [0, 1];
  return shape(
    `M${edge(from, fromRadius, left)}L${edge(to, toRadius, left)}A${toRadius} ${toRadius} 0 ${wideEnd} 1 ${edge(to, toRadius, right)}` +
      `L${edge(from, fromRadius, right)}A${fromRadius} ${fromRadius} 0 ${wideStart} 1 ${edge(from, fromRadius, left)}Z`,
    fill,
  );
}

/** Colours from top to bottom; the name is for use as `url(#name)`. */
export const blend = (name: string, ...colours: string[]): Drawing =>
  `<linearGradient id="${name}" x1="0" y1="0" x2="0" y2="1">${stops(colours)}</linearGradient>`;
export const glow = (name: string, colour: string, strength = 0.8): Drawing =>
  `<radialGradient id="${name}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;
const stops = (colours: string[]) =>
  colours
    .map((colour, index) => `<stop offset="${round(index / (colours.length - 1))}" stop-color="${colour}"/>`)
    .join('');

/** Mixes two colours written as `#rrggbb`. */
export const mix = (colour: string, other: string, share: number) => {
  const [first, second] = [colour, other].map((text) => [...Buffer.from(text.slice(1), 'hex')]);
  const mixed = first?.map((part, index) => Math.round(part + ((second?.[index] ?? part) - part) * share)) ?? [];
  return `#${Buffer.from(mixed).toString('hex')}`;
};

export type Colours = [string, ...string[]];
/** Takes turns through the colours. */
export const pick = (colours: Colours, turn: number) => colours[turn % colours.length] ?? colours[0];
