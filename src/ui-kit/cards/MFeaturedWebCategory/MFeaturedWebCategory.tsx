/*
 * Renders a pressable card with a large image and a translucent panel of texts near its bottom
 * edge. The name and description are tidied up for display and for screen readers, while a press
 * hands the parent the values exactly as they are in `item`. `information` changes the panel and
 * text colours together, because the texts have to stand out from the panel.
 */
import { TouchableOpacity, View } from 'react-native';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { WebCategory } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { type ImageSource, MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';
import { cardTouchProps } from '@/ui-kit/util/cardTouchProps';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { getScreenWidth } from '@/ui-kit/util/screen';

type Props = {
  /**
   * Counts from 0. The hint for screen readers adds 1, so the first card is announced as number 1.
   */
  index: number;
  item: WebCategory;
  /** Whether the category only has information. Changes the colours. */
  information?: boolean;
  /** Shown instead of the category's own image. */
  forceImage?: ImageSource;
  /**
   * Receives the untrimmed name and the original description, which may still contain markup, not
   * the versions shown on the card.
   */
  handlePressWebCategory: (
    id: WebCategory['id'],
    name: WebCategory['name'],
    productType: WebCategory['productType'],
    type: WebCategory['type'],
    description: WebCategory['description'],
  ) => void;
  /**
   * If given, it takes a line of its own and the description drops from 4 lines to 3.
   */
  categoryLevel?: string;
};

/**
 * Partial on purpose: a product type without an entry gets `other_web_category`, so a new type
 * does not break the card.
 */
const testIdsByProductType: Partial<Record<string, string>> = {
  GROUP_ACTIVITY: 'class_web_category',
  INFORMATION: 'information_web_category',
  VALUE_CARD: 'gift_card_web_category',
  SUBSCRIPTION: 'subscription_web_category',
};

/** A card for a featured web category, with the texts on top of a large image. */
export function MFeaturedWebCategory({
  index,
  item,
  information = false,
  forceImage,
  handlePressWebCategory,
  categoryLevel,
}: Props) {
  const { t } = useTranslation();
  const { black, gray, primary } = useThemeColors();
  const styles = useStyles();
  const { id, productType, type } = item;
  // The name has to be a string here, since `trim` would throw on null.
  const name = item.name.trim();
  const description = getSimpleTextFormatWithRegex(item.description);
  // One fallback serves both the hint and the test ID lookup, which need a string even if the
  // category has no product type.
  const productTypeOrEmpty = productType ?? '';
  // The reverse of the choice in `MExploreCard`, because here the panel itself takes the primary
  // colour for an information category, and a title in that colour would hardly be visible.
  const titleColor = information ? gray[100] : primary[100];
  // The hint combines position, name, description and product type, so the texts inside are marked
  // as not accessible to keep them from being read separately. The image is chosen by the screen
  // width at the time of rendering.
  return (
    <TouchableOpacity
      {...a11yLinkButton({
        hint: t('accessibility:featuredCategoryCardHint', {
          index: index + 1,
          name,
          description,
          productType: productTypeOrEmpty,
        }),
      })}
      {...cardTouchProps}
      onPress={() => handlePressWebCategory(id, item.name, productType, type, item.description)}
      style={styles.card}
      testID={getTestID(testIdsByProductType[productTypeOrEmpty] ?? 'other_web_category')}
    >
      <MImage
        imageAsset={extractWebCategoryMainImage(item, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
        imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
        source={forceImage}
        forceSource
        imageHeight={355}
      />
      <View style={styles.overlay}>
        <View style={styles.uncoveredSide} />
        <View style={[styles.panel, information && styles.informationPanel]}>
          <MText accessible={false} type="primarySmBoldUpper" color={titleColor} numberOfLines={1} title={name} />
          {categoryLevel ? (
            <MText
              accessible={false}
              type="secondary3XsRegular"
              color={titleColor}
              numberOfLines={1}
              style={styles.level}
              title={categoryLevel}
            />
          ) : null}
          <MText
            accessible={false}
            type="secondarySmRegular"
            color={information ? gray[100] : black[100]}
            numberOfLines={categoryLevel ? 3 : 4}
            title={description}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `uncoveredSide` is an empty spacer that leaves the left of the image visible: 105 of an overlay
 * 300 wide, and never more than 124. The panel fills the rest. `informationPanel` sets only the
 * background and has to come after `panel` in the style array to replace it. The opacity of 0.9
 * lets the image show through slightly.
 */
const useStyles = makeStyles(({ black, primary }) => ({
  card: { borderColor: primary[200], borderLeftWidth: 2 },
  overlay: { bottom: 16, flexDirection: 'row', left: 0, position: 'absolute', right: 0 },
  uncoveredSide: { maxWidth: 124, width: '35%' },
  panel: { backgroundColor: setOpacity(black[500], 0.9), flex: 1, paddingHorizontal: 23, paddingVertical: 11 },
  informationPanel: { backgroundColor: setOpacity(primary[100], 0.9) },
  level: { marginVertical: 8 },
}));
