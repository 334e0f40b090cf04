/*
 * Lets a member pick one facility and hands it to `onNext`. `useFacilityChoice` supplies the data
 * and holds the selection; `MFacilityFilter` receives both the selection and its setter, so a
 * choice made there comes back through the hook and enables the button in the footer. The category
 * only feeds the cover and the header, which means that the form can be used before the category
 * has arrived. The cart goes to the filter twice, as the order itself and as the facility that
 * belongs to it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { CoverImage } from '@/ui-kit/pictures/CoverImage/CoverImage';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { EdgeToEdgePage } from '../EdgeToEdgePage/EdgeToEdgePage';
import { PageHeader } from '../PageHeader/PageHeader';
import { useFacilityChoice } from './useFacilityChoice';

/**
 * Without a `webCategoryId`, no category is loaded, and the page has neither cover image nor
 * title. `onNext` is never called with null, because the press handler checks the selection again.
 */
type Props = { webCategoryId?: number; onNext: (facility: FacilityChoice) => void; testID?: string };

/** Asks the member to choose a facility for the products of a category. If there is something in the cart, its facility
 * is selected and can't be changed. */
export function FacilityChoicePage({ webCategoryId, onNext, testID }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { goBack, navigate } = useAppNavigation();
  const regions = useBusinessUnitsRegionList();
  // `selectedFacility` is null at first, so the footer button starts out disabled. `category` is
  // null until the store holds the one with this id, which is why each use of it below allows for
  // null.
  const { selectedFacility, setSelectedFacility, category, facilities, cart, cartFacility } =
    useFacilityChoice(webCategoryId);
  return (
    <EdgeToEdgePage
      footer={
        <MButton
          buttonType="large_contained"
          {...getDisabledProps(!selectedFacility)}
          onPress={() => selectedFacility && onNext(selectedFacility)}
          title={t('subscription:next')}
        />
      }
      testID={testID}
    >
      <View style={[styles.cover, { paddingTop: top }]}>
        {category && (
          <CoverImage
            image={extractWebCategoryMainImage(category, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
            height="100%"
            topDarkness={0.8}
            fadeHeight={145}
          />
        )}
        <PageHeader
          title={category?.name}
          isTitleBold
          titleFullWidth
          color="transparent"
          useFixedHeight={false}
          isBackContain
          onPressBack={goBack}
          isInfoIconContain={Boolean(category?.description)}
          onClickTitle={() => category && navigate('WebCategoryDetails', { webCategoryId: category.id })}
        />
      </View>
      <View style={styles.form}>
        <LightText accessibilityRole="header" type="primaryLgBold" title={t('valueCards:selectFacility')} />
        <MFacilityFilter
          regions={regions}
          businessUnits={facilities}
          currentBusinessUnit={cartFacility}
          selectedFacility={selectedFacility}
          setSelectedFacility={setSelectedFacility}
          regionLabel={t('common:chooseYourRegion')}
          regionPlaceholder={t('common:yourRegion')}
          facilityLabel={t('subscription:selectYourFacility')}
          facilityPlaceholder={t('subscription:selectYourFacility')}
          considerOnGoingOrder
          orderDetails={cart}
        />
      </View>
    </EdgeToEdgePage>
  );
}

/**
 * The negative margin pulls the form 50 up over the cover, so that it begins at 328 - 50 = 278.
 * The top inset is padding inside the cover's fixed height: with an inset of 47, the header has
 * 281 left, and the form doesn't move.
 */
const styles = StyleSheet.create({
  cover: { height: 328 },
  form: { ...readableWidth, gap: 24, marginTop: -50, paddingHorizontal: 24 },
});
