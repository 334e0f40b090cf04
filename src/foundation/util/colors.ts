type Rgba = { red: number; green: number; blue: number; alpha: number };

const hexColor = /^#(?:[\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const rgbColor = /^rgba?\(\s*(\d{1,3})\s*,\s*(\d{1,3})\s*,\s*(\d{1,3})\s*(?:,\s*(\d*\.?\d+)\s*)?\)$/i;

const readHex = (text: string) => {
  const digits = text.length < 6 ? text.replace(/[\da-f]/gi, '$&$&') : text;
  const pairs = digits.match(/[\da-f]{2}/gi) ?? [];
  const [red = 0, green = 0, blue = 0, opacity = 255] = pairs.map((pair) => Number.parseInt(pair, 16));
  return { red, green, blue, alpha: opacity / 255 };
};

const readColor = (text: string): Rgba | null => {
  if (hexColor.test(text)) return readHex(text);
  const channels = rgbColor.exec(text)?.slice(1);
  if (!channels) return null;
  const [red = 0, green = 0, blue = 0, alpha = 1] = channels.filter(Boolean).map(Number);
  return Math.max(red, green, blue) <= 255 && alpha <= 1 ? { red, green, blue, alpha } : null;
};

const change = (text: string, getChanges: (color: Rgba) => Partial<Rgba>) => {
  const color = readColor(text);
  if (!color) return text;
  const { red, green, blue, alpha } = { ...color, ...getChanges(color) };
  return `rgba(${[red, green, blue].map(Math.round).join(', ')}, ${Number(alpha.toFixed(3))})`;
};

/** Whether a text is a colour in hex, rgb or rgba notation. */
export const isColor = (text: string) => readColor(text) !== null;

export const setOpacity = (text: string, alpha: number) => change(text, () => ({ alpha }));

/** Takes a share of the colour's own opacity away. */
export const fade = (text: string, share: number) => change(text, ({ alpha }) => ({ alpha: alpha * (1 - share) }));

/** Takes a share of the HSL lightness away; hue and saturation stay. */
export const darken = (text: string, share: number) =>
  change(text, ({ red, green, blue }) => {
    const lightness = (Math.max(red, green, blue) + Math.min(red, green, blue)) / 2;
    const darker = lightness * (1 - share);
    const getRange = (value: number) => Math.min(value, 255 - value);
    const stretch = getRange(darker) / (getRange(lightness) || 1);
    const shift = (channel: number) => darker + (channel - lightness) * stretch;
    return { red: shift(red), green: shift(green), blue: shift(blue) };
  });
