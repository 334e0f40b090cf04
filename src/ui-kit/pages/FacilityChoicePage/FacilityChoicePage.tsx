import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { extractWebCategoryMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/disabledWhile';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { column } from '@/ui-kit/util/column';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { CoverPage } from '../CoverPage/CoverPage';
import { PageHeader } from '../PageHeader/PageHeader';
import { useFacilityChoice } from './useFacilityChoice';

type Props = { webCategoryId?: number; onNext: (facility: FacilityChoice) => void; testID?: string };

/** Asks at which facility the member wants what a category offers. A cart that holds something has decided that. */
export function FacilityChoicePage({ webCategoryId, onNext, testID }: Props) {
  const { t } = useTranslation();
  const { black } = useThemeColors();
  const { top } = useSafeAreaInsets();
  const { goBack, navigate } = useAppNavigation();
  const regions = useBusinessUnitsRegionList();
  const { chosen, setChosen, category, facilities, cart, facilityOfCart } = useFacilityChoice(webCategoryId);
  return (
    <CoverPage
      footer={
        <MButton
          buttonType="large_contained"
          {...disabledWhile(!chosen)}
          onPress={() => chosen && onNext(chosen)}
          title={t('subscription:next')}
        />
      }
      testID={testID}
    >
      <View style={[styles.cover, { paddingTop: top }]}>
        {category && (
          <View style={StyleSheet.absoluteFill}>
            <MImage
              imageAsset={extractWebCategoryMainImage(category, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
              imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
            />
            <LinearGradient colors={[setOpacity(black[600], 0.8), black[0]]} style={styles.upperShade} />
            <LinearGradient colors={[black[0], black[600]]} style={styles.lowerShade} />
          </View>
        )}
        <PageHeader
          title={category?.name}
          isTitleBold
          titleFullWidth
          titleNumberOfLines={2}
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
          currentBusinessUnit={facilityOfCart}
          selectedFacility={chosen}
          setSelectedFacility={setChosen}
          regionLabel={t('common:chooseYourRegion')}
          regionPlaceholder={t('common:yourRegion')}
          facilityLabel={t('subscription:selectYourFacility')}
          facilityPlaceholder={t('subscription:selectYourFacility')}
          considerOnGoingOrder
          orderDetails={cart}
        />
      </View>
    </CoverPage>
  );
}

const styles = StyleSheet.create({
  cover: { height: 328 },
  upperShade: { height: 145, left: 0, position: 'absolute', right: 0, top: 0 },
  lowerShade: { bottom: 0, height: 145, left: 0, position: 'absolute', right: 0 },
  form: { ...column, gap: 24, marginTop: -50, paddingHorizontal: 24 },
});
