import type { ThemeColors } from '@/foundation/config/theme';

const accentShades = [1300, 700, 300, 900, 200, 600] as const;

/** Returns the background colour for the avatar of a list entry without an image. The same index always gets the same
 * colour. */
export const getAvatarColor = (index: number, { accent }: ThemeColors) =>
  accent[accentShades[index % accentShades.length] ?? 1300];
