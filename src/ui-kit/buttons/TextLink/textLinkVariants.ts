import type { ViewStyle } from 'react-native';
import type { MTextProps } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { widenTouch } from '@/ui-kit/util/extendTouchArea';

export type LinkLookName =
  'belowButtons' | 'belowExplanation' | 'besideQuestion' | 'alone' | 'inNote' | 'readMore' | 'viewMore';
type LinkLook = Pick<MTextProps, 'textAlign' | 'numberOfLines'> & {
  type: MTextType;
  /** Of the club's own colour. */
  shade: 100 | 200;
  /** What can be pressed. */
  area: ViewStyle;
};

/** Where a link stands decides how it looks. */
export const linkLooks: Record<LinkLookName, LinkLook> = {
  belowButtons: {
    type: 'secondaryXsMedium',
    textAlign: 'center',
    shade: 100,
    area: { justifyContent: 'center', minHeight: 44 },
  },
  belowExplanation: { type: 'secondaryBaseRegular', textAlign: 'center', shade: 100, area: { paddingVertical: 10 } },
  besideQuestion: {
    type: 'secondary2XsRegular',
    numberOfLines: 1,
    shade: 100,
    area: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 7 },
  },
  alone: {
    type: 'secondaryBaseRegular',
    shade: 200,
    area: { height: 48, justifyContent: 'center', padding: 10 },
  },
  inNote: { type: 'secondarySmRegular', shade: 100, area: { ...widenTouch(12), alignSelf: 'flex-start' } },
  readMore: { type: 'secondary3XsBold', numberOfLines: 1, shade: 100, area: widenTouch(15) },
  viewMore: { type: 'secondaryXsMedium', shade: 200, area: widenTouch(14, 10) },
};
