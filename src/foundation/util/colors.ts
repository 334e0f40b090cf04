type Rgba = { red: number; green: number; blue: number; alpha: number };

const hexColor = /^#(?:[\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const rgbColor = /^rgba?\(\s*(\d{1,3})\s*,\s*(\d{1,3})\s*,\s*(\d{1,3})\s*(?:,\s*(\d*\.?\d+)\s*)?\)$/i;

const parseHex = (text: string) => {
  const digits = text.length < 6 ? text.replace(/[\da-f]/gi, '$&$&') : text;
  const pairs = digits.match(/[\da-f]{2}/gi) ?? [];
  const [red = 0, green = 0, blue = 0, opacity = 255] = pairs.map((pair) => Number.parseInt(pair, 16));
  return { red, green, blue, alpha: opacity / 255 };
};

const parseColor = (text: string): Rgba | null => {
  if (hexColor.test(text)) return parseHex(text);
  const channels = rgbColor.exec(text)?.slice(1);
  if (!channels) return null;
  const [red = 0, green = 0, blue = 0, alpha = 1] = channels.filter(Boolean).map(Number);
  return Math.max(red, green, blue) <= 255 && alpha <= 1 ? { red, green, blue, alpha } : null;
};

/** Returns the colour with some of its channels changed, or the string itself if it isn't a colour. */
const modifyColor = (colorText: string, getChanges: (color: Rgba) => Partial<Rgba>) => {
  const color = parseColor(colorText);
  if (!color) return colorText;
  const { red, green, blue, alpha } = { ...color, ...getChanges(color) };
  return `rgba(${[red, green, blue].map(Math.round).join(', ')}, ${Number(alpha.toFixed(3))})`;
};

/** Whether a string is a colour in hex, rgb or rgba notation. */
export const isColor = (text: string) => parseColor(text) !== null;

export const setOpacity = (colorText: string, alpha: number) => modifyColor(colorText, () => ({ alpha }));

/** Reduces the opacity by a share: 0.25 makes it a quarter lower. */
export const fade = (colorText: string, share: number) =>
  modifyColor(colorText, ({ alpha }) => ({ alpha: alpha * (1 - share) }));

/** Reduces the HSL lightness by a share, and keeps the hue and the saturation. */
export const darken = (colorText: string, share: number) =>
  modifyColor(colorText, ({ red, green, blue }) => {
    const lightness = (Math.max(red, green, blue) + Math.min(red, green, blue)) / 2;
    const darker = lightness * (1 - share);
    // The closer a colour is to black or white, the less its channels can differ from the lightness. Scaling the
    // differences by the same ratio as this limit keeps the saturation.
    const getMaxDeviation = (value: number) => Math.min(value, 255 - value);
    const deviationRatio = getMaxDeviation(darker) / (getMaxDeviation(lightness) || 1);
    const darkenChannel = (channel: number) => darker + (channel - lightness) * deviationRatio;
    return { red: darkenChannel(red), green: darkenChannel(green), blue: darkenChannel(blue) };
  });
