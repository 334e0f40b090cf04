/*
 * Lays out square thumbnails in a horizontally scrolling row and puts a narrow gradient over the
 * right edge when they need more room than the page offers. The decision comes from arithmetic on
 * the number of images and the screen width, so nothing has to be measured after layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MGroupTrainingImageThumb } from '@/ui-kit/pictures/MGroupTrainingImageThumb/MGroupTrainingImageThumb';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { getScreenWidth } from '@/ui-kit/util/screen';

/**
 * Also used by the detail page to select images of a fitting size.
 */
export const IMAGE_SIZE = 100;
const GAP = 8;
/** The padding of the page, left and right together. */
const SIDES = 48;

/** A row of further images of a class. If the row is wider than the page, its right edge fades out. */
export function ImageStrip({ images }: { images: ImageAsset[] }) {
  const { t } = useTranslation();
  const { black } = useThemeColors();
  // The last image has no gap after it, so one `GAP` is subtracted. On a screen 375 wide, 327
  // remain: three images need 316 and get no fade, four need 424 and do.
  const isWiderThanPage = images.length * (IMAGE_SIZE + GAP) - GAP > getScreenWidth() - SIDES;
  return (
    <View>
      <ScrollView
        {...a11yGroup({ label: t('accessibility:imageCarousel'), hint: t('accessibility:imageCarouselHint') })}
        horizontal
        contentContainerStyle={styles.images}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        testID="image carousel"
      >
        {images.map((image) => (
          <MGroupTrainingImageThumb
            key={image.reference ?? image.contentUrl}
            imageAsset={image}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
          />
        ))}
      </ScrollView>
      {isWiderThanPage && (
        <LinearGradient
          colors={[black[0], black[600]]}
          end={{ x: 1, y: 0 }}
          pointerEvents="none"
          start={{ x: 0, y: 0 }}
          style={styles.fade}
        />
      )}
    </View>
  );
}

/**
 * The fade lies over the scroll view, and `pointerEvents="none"` lets drags that start on it reach
 * the images.
 */
const styles = StyleSheet.create({
  images: { gap: GAP },
  fade: { bottom: 0, position: 'absolute', right: 0, top: 0, width: 25 },
});
