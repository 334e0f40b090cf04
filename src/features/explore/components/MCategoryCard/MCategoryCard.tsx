import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { WebCategory } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MExploreCard } from '@/ui-kit/cards/MExploreCard/MExploreCard';
import type { MFeaturedWebCategory } from '@/ui-kit/cards/MFeaturedWebCategory/MFeaturedWebCategory';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';
import { cardPress } from '@/ui-kit/util/cardTouchProps';
import { getScreenWidth } from '@/ui-kit/util/screen';

/** Either card can show any category. */
type Props = ComponentProps<typeof MFeaturedWebCategory>;

const productTestNames: Partial<Record<string, string>> = {
  VALUE_CARD: 'gift_card_web_category',
  SUBSCRIPTION: 'subscription_web_category',
};

const getTestName = ({ productType, type }: WebCategory) => {
  if (productType === 'GROUP_ACTIVITY') return 'class_web_category';
  if (type === 'INFORMATION') return 'information_web_category';
  return productTestNames[productType ?? ''] ?? 'other_web_category';
};

export function MCategoryCard({ item, information, forceImage, handlePressWebCategory, categoryLevel }: Props) {
  const { t } = useTranslation();
  const { id, name, type } = item;
  const productType = item.productType ?? '';
  return (
    <TouchableOpacity
      {...a11yLinkButton({ hint: t('accessibility:categoryCardHint', { name, productType }) })}
      {...cardPress}
      onPress={() => handlePressWebCategory(id, name, item.productType, type, item.description)}
      testID={getTestID(getTestName(item))}
    >
      <MExploreCard
        image={extractWebCategoryMainImage(item, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
        title={name.trim()}
        subTitle={item.description}
        information={information}
        forceImage={forceImage}
        categoryLevel={categoryLevel}
      />
    </TouchableOpacity>
  );
}
