/*
 * Defines the app's text types as a compact table and turns them into React Native styles.
 * `createTextTypes` takes the theme's fonts and expands each row with `toStyle`. `MTextType` comes
 * from the keys of the table, so a new row is at once a valid `type` for `MText`.
 */
import type { TextStyle } from 'react-native';
import type { ThemeFonts } from '@/foundation/config/theme';

type Font = keyof ThemeFonts;
/**
 * Values count by position, so a row that skips one needs `undefined` there, as
 * `primaryXsBoldUpper` has for the letter spacing.
 */
type TypeRow = [font: Font, size: number, lineHeight?: number, letterSpacing?: number, extraStyle?: TextStyle];

const upper: TextStyle = { textTransform: 'uppercase' };

/**
 * `satisfies` checks the rows but keeps the exact keys, which `MTextType` needs.
 */
const typeTable = {
  primarySuperXlBold: ['primaryBold', 100],
  primary2XlBold: ['primaryBold', 45, 48, 0.01],
  primaryXlBold: ['primaryBold', 28, 41, 0.01],
  primaryLgBold: ['primaryBold', 24, 36, 0.01],
  primaryMdBoldUpper: ['primaryBold', 20, 30, 0.01, upper],
  primarySmBoldUpper: ['primaryBold', 16, 24, 0.01, upper],
  primarySmBold: ['primaryBold', 16, 24, 0.01],
  primaryXsBold: ['primaryBold', 12, 18],
  primaryXsBoldUpper: ['primaryBold', 12, 18, undefined, upper],
  primary2XsBold: ['primaryBold', 10, 18, 0.01],
  secondary2XlExtraBold: ['secondaryExtraBold', 38, 46],
  secondaryXlExtraBold: ['secondaryExtraBold', 28, 34],
  secondaryLgRegular: ['secondaryRegular', 20, 24, -0.04],
  secondaryLgBold: ['secondaryBold', 20, 24],
  secondaryLgExtraBold: ['secondaryExtraBold', 20, 24],
  secondaryMdRegular: ['secondaryRegular', 18, 22],
  secondaryMdBold: ['secondaryBold', 18, 27],
  secondaryMdExtraBold: ['secondaryExtraBold', 18, 27],
  secondaryBaseRegular: ['secondaryRegular', 16, 24],
  secondaryBaseBold: ['secondaryBold', 16, 24],
  secondaryBaseExtraBold: ['secondaryExtraBold', 16, 24],
  secondarySmRegular: ['secondaryRegular', 14, 21],
  secondarySmBold: ['secondaryBold', 14, 21],
  secondarySmStrikeThrough: ['secondaryRegular', 14, 21, undefined, { textDecorationLine: 'line-through' }],
  secondaryXsMedium: ['secondaryMedium', 13, 17],
  secondary2XsRegular: ['secondaryRegular', 12, 17],
  secondary2XsBold: ['secondaryBold', 12, 17],
  secondary3XsBold: ['secondaryBold', 10, 15],
  secondary3XsRegular: ['secondaryRegular', 10, 15],
} satisfies Record<string, TypeRow>;

export type MTextType = keyof typeof typeTable;

/**
 * Spreading `undefined` adds no key, so `primarySuperXlBold` gets a colour, font and size, but no
 * line height. `extraStyle` comes last and can replace the values before it.
 */
const toStyle = (fonts: ThemeFonts, [font, fontSize, lineHeight, letterSpacing, extraStyle]: TypeRow): TextStyle => ({
  color: '#4E4B66',
  fontFamily: fonts[font],
  fontSize,
  ...(lineHeight && { lineHeight }),
  ...(letterSpacing && { letterSpacing }),
  ...extraStyle,
});

/**
 * `Object.entries` and `Object.fromEntries` lose the exact types, hence the two casts.
 */
export const createTextTypes = (fonts: ThemeFonts) =>
  Object.fromEntries(
    Object.entries(typeTable).map(([type, values]) => [type, toStyle(fonts, values as TypeRow)]),
  ) as Record<MTextType, TextStyle>;
