/*
 * Describes the look of the text links as plain data, without any rendering. `TextLink` looks up
 * its variant here, puts `touchArea` on the touchable, uses `shade` as the key into the primary
 * colour, and spreads what remains onto `MText`.
 */
import type { ViewStyle } from 'react-native';
import type { MTextProps } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

/**
 * The table below is a `Record` over this union, so a new name does not compile until it has an
 * entry there.
 */
export type TextLinkVariant =
  'belowButtons' | 'belowExplanation' | 'besideQuestion' | 'alone' | 'inNote' | 'readMore' | 'viewMore';
/**
 * A field added here reaches `MText` as a prop unless `TextLink` takes it out first.
 */
type VariantProps = Pick<MTextProps, 'textAlign' | 'numberOfLines'> & {
  type: MTextType;
  /** The shade of the theme's primary colour. */
  shade: 100 | 200;
  /**
   * `TextLink` merges the caller's `style` after this, so the caller wins where both set the same
   * property.
   */
  touchArea: ViewStyle;
};

/** The styles of a link, named after the place where the link is used. */
export const textLinkVariants: Record<TextLinkVariant, VariantProps> = {
  belowButtons: {
    type: 'secondaryXsMedium',
    textAlign: 'center',
    shade: 100,
    touchArea: { justifyContent: 'center', minHeight: 44 },
  },
  belowExplanation: {
    type: 'secondaryBaseRegular',
    textAlign: 'center',
    shade: 100,
    touchArea: { paddingVertical: 10 },
  },
  besideQuestion: {
    type: 'secondary2XsRegular',
    numberOfLines: 1,
    shade: 100,
    touchArea: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 7 },
  },
  alone: {
    type: 'secondaryBaseRegular',
    shade: 200,
    touchArea: { height: 48, justifyContent: 'center', padding: 10 },
  },
  inNote: {
    type: 'secondarySmRegular',
    shade: 100,
    touchArea: { ...extendTouchArea(12), alignSelf: 'flex-start' },
  },
  readMore: { type: 'secondary3XsBold', numberOfLines: 1, shade: 100, touchArea: extendTouchArea(15) },
  viewMore: { type: 'secondaryXsMedium', shade: 200, touchArea: extendTouchArea(14, 10) },
};
