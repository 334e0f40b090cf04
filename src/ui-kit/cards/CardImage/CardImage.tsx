/*
 * Sizes an image from the height of its card and lays the start time over its upper half on a
 * gradient. The parent supplies just the height; the width follows from a ratio that depends on
 * the screen size. Passing `children` replaces the gradient together with the time, so such
 * content has to bring its own background and position.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_LARGER_SCREENS,
  CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_SMALLER_SCREENS,
} from '@/foundation/config/constants';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { type ImageSource, MImage } from '@/ui-kit/pictures/MImage/MImage';
import { MText } from '@/ui-kit/text/MText/MText';
import { isLargerThanBreakpoint } from '@/ui-kit/util/breakpoints';

type Props = {
  imageAsset?: ImageAsset | null;
  imagePlaceHolder: ImageSource;
  cardHeight: number;
  startTime: string;
  startTimeTestID?: string;
  accessibilityLabel?: string;
  /** Shown on top of the image instead of the start time. */
  children?: ReactNode;
};

/** The left side of a card for a class, service time or event: the image, and on top of it the start time or
 * `children`. */
export function CardImage({
  imageAsset,
  imagePlaceHolder,
  cardHeight,
  startTime,
  startTimeTestID,
  accessibilityLabel,
  children,
}: Props) {
  const { black, gray } = useThemeColors();
  // The breakpoint is checked during render, so a changed window size takes effect at the next
  // render.
  const ratio = isLargerThanBreakpoint('sm')
    ? CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_LARGER_SCREENS
    : CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_SMALLER_SCREENS;
  // The wrapper and the image share this width, so they stay aligned. A ratio of 0.75, for
  // instance, would make a card of height 120 show an image 90 wide.
  const width = cardHeight * ratio;
  // The `??` below falls back to the start time for null or undefined only. If `children` is
  // `false`, neither it nor the time appears.
  return (
    <View style={{ width }}>
      <MImage
        hideLoader
        imageAsset={imageAsset}
        imageHeight={cardHeight}
        imagePlaceHolder={imagePlaceHolder}
        imageWidth={width}
      />
      {children ?? (
        <Gradient colors={[black[600], black[0]]} style={styles.shade}>
          <MText
            accessibilityLabel={accessibilityLabel}
            type="primarySmBoldUpper"
            color={gray[100]}
            numberOfLines={1}
            testID={startTimeTestID}
            textAlign="center"
            title={startTime}
          />
        </Gradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { height: '50%', left: 0, paddingTop: 16, position: 'absolute', right: 0, top: 0 },
});
