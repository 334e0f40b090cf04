import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { WebCategory } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MExploreCard } from '@/ui-kit/cards/MExploreCard/MExploreCard';
import type { MFeaturedWebCategory } from '@/ui-kit/cards/MFeaturedWebCategory/MFeaturedWebCategory';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';
import { cardTouchProps } from '@/ui-kit/util/cardTouchProps';
import { getScreenWidth } from '@/ui-kit/util/screen';

/** The same props as for `MFeaturedWebCategory`, so that a list can use either card for a category. */
type Props = ComponentProps<typeof MFeaturedWebCategory>;

const testIdsByProductType: Partial<Record<string, string>> = {
  VALUE_CARD: 'gift_card_web_category',
  SUBSCRIPTION: 'subscription_web_category',
};

const getCategoryTestId = ({ productType, type }: WebCategory) => {
  if (productType === 'GROUP_ACTIVITY') return 'class_web_category';
  if (type === 'INFORMATION') return 'information_web_category';
  return testIdsByProductType[productType ?? ''] ?? 'other_web_category';
};

/** The card of a web category that isn't featured. `information` marks a category that only has text, and
 * `categoryLevel` is the name of the facility or company that offers it. */
export function MCategoryCard({ item, information, forceImage, handlePressWebCategory, categoryLevel }: Props) {
  const { t } = useTranslation();
  const { id, name, productType, type, description } = item;
  return (
    <TouchableOpacity
      {...a11yLinkButton({ hint: t('accessibility:categoryCardHint', { name, productType: productType ?? '' }) })}
      {...cardTouchProps}
      onPress={() => handlePressWebCategory(id, name, productType, type, description)}
      testID={getTestID(getCategoryTestId(item))}
    >
      <MExploreCard
        image={extractWebCategoryMainImage(item, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
        title={name.trim()}
        subTitle={description}
        information={information}
        forceImage={forceImage}
        categoryLevel={categoryLevel}
      />
    </TouchableOpacity>
  );
}
