import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Feature, feature } from '@/foundation/config/features';
import type { WebCategory } from '@/foundation/models/records';
import { trackEvent } from '@/foundation/util/analytics';
import { MFeaturedWebCategory } from '@/ui-kit/cards/MFeaturedWebCategory/MFeaturedWebCategory';
import { MCategoryCard } from '../../components/MCategoryCard/MCategoryCard';
import type { PressWebCategory } from '../../useWebCategoryPress';

type Props = { item: WebCategory; index: number; onPress: PressWebCategory };

const APP_LINK_PICTURE = require('@/assets/images/app-link-category-image.png');

/** Returns the name of the facility or company that offers the category. Undefined if the whole club offers it, or if
 * this build doesn't show these names. */
const getLevelName = ({ businessUnit, company }: WebCategory) =>
  feature(Feature.SHOW_LOCAL_GLOBAL).enabled ? (businessUnit?.name ?? company?.name) : undefined;

/** The card of one web category. Memoized, because a long list scrolls smoothly only if its cards don't re-render. */
export const ExploreEntry = memo(function ExploreEntry({ item, index, onPress }: Props) {
  const cardProps = {
    item,
    index,
    information: item.type === 'INFORMATION',
    forceImage: item.type === 'CUSTOM_APP_LINK' ? APP_LINK_PICTURE : undefined,
    categoryLevel: getLevelName(item),
  };
  if (!item.highlight) return <MCategoryCard {...cardProps} handlePressWebCategory={onPress} />;
  const handleFeaturedPress: PressWebCategory = async (...category) => {
    await onPress(...category);
    await trackEvent('Clicked on featured web category', 'Explore', 'Click', item.name);
  };
  return (
    <View style={styles.featured}>
      <MFeaturedWebCategory {...cardProps} handlePressWebCategory={handleFeaturedPress} />
    </View>
  );
});

const styles = StyleSheet.create({ featured: { marginVertical: 6 } });
