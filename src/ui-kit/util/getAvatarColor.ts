import type { ThemeColors } from '@/foundation/config/theme';

const steps = [1300, 700, 300, 900, 200, 600] as const;

/** Colours the letters that stand for pictures, the same in a list and wherever its entries show again. */
export const getPictureColor = (index: number, { accent }: ThemeColors) => accent[steps[index % steps.length] ?? 1300];
