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

const getLevel = ({ businessUnit, company }: WebCategory) =>
  feature(Feature.SHOW_LOCAL_GLOBAL).enabled ? (businessUnit?.name ?? company?.name) : undefined;

/** A long list scrolls smoothly only if what it has drawn is not drawn again. */
export const ExploreEntry = memo(function ExploreEntry({ item, index, onPress }: Props) {
  const card = {
    item,
    index,
    information: item.type === 'INFORMATION',
    forceImage: item.type === 'CUSTOM_APP_LINK' ? APP_LINK_PICTURE : undefined,
    categoryLevel: getLevel(item),
  };
  if (!item.highlight) return <MCategoryCard {...card} handlePressWebCategory={onPress} />;
  const pressFeatured: PressWebCategory = async (...category) => {
    await onPress(...category);
    await trackEvent('Clicked on featured web category', 'Explore', 'Click', item.name);
  };
  return (
    <View style={styles.featured}>
      <MFeaturedWebCategory {...card} handlePressWebCategory={pressFeatured} />
    </View>
  );
});

const styles = StyleSheet.create({ featured: { marginVertical: 6 } });
