import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/column';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { MPriceContainer } from './MPriceContainer';
import { useDescriptionPage } from './useDescriptionPage';

/** All about a membership or an addition to one. Who opens the page from a choice may have it made here. */
export function DescriptionPage() {
  const { t } = useTranslation('profilePage');
  const { black, transparent } = useThemeColors();
  const styles = useStyles();
  const { item, image, interval, price, isPriceTop = false, isSelected, pressSelect, goBack } = useDescriptionPage();
  const pictureHeight = Math.min(getScreenHeight() * PICTURE_SHARE, PICTURE_HEIGHT);
  return (
    <PageFrame testID={getTestID('web_category_detail_page')}>
      <View style={[styles.picture, { height: pictureHeight }]}>
        <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
        <LinearGradient colors={[setOpacity(black[600], 0.6), black[0]]} style={styles.upperShade} />
        <LinearGradient colors={[black[0], black[600]]} style={styles.lowerShade} />
      </View>
      <PageHeader
        title={item?.imageBanner?.text}
        isTitleBold
        titleFullWidth
        titleNumberOfLines={2}
        color={transparent}
        isBackContain
        onPressBack={goBack}
        testID={getTestID('web_category_detail_header')}
      />
      <View style={[styles.head, { minHeight: pictureHeight - HEADER_HEIGHT }]}>
        <LightText {...a11yHeader({ label: item?.name })} type="primaryXlBold" numberOfLines={2} title={item?.name} />
        {isPriceTop ? <MPriceContainer interval={interval} price={price} /> : null}
      </View>
      <ScrollView
        contentContainerStyle={styles.text}
        showsVerticalScrollIndicator={false}
        tabIndex={0}
        testID={getTestID('web_category_detail_scroll_view')}
      >
        {item?.description ? <MHtmlRenderComponent content={item.description} /> : null}
      </ScrollView>
      {isPriceTop ? null : (
        <PageFooter>
          <MPriceContainer isBottom interval={interval} price={price} />
          <MButton
            buttonType={isSelected ? 'large_contained' : 'large_outlined'}
            title={t(isSelected ? 'selected' : 'select')}
            onPress={pressSelect}
          />
        </PageFooter>
      )}
    </PageFrame>
  );
}

const PICTURE_HEIGHT = 380;
const PICTURE_SHARE = 0.42;
const HEADER_HEIGHT = 65;

const useStyles = makeStyles(() => ({
  picture: { left: 0, position: 'absolute', right: 0, top: 0 },
  upperShade: { height: 145, left: 0, position: 'absolute', right: 0, top: 0 },
  lowerShade: { bottom: 0, height: '60%', left: 0, position: 'absolute', right: 0 },
  head: { ...column, gap: 8, justifyContent: 'flex-end', paddingHorizontal: 24 },
  text: { ...column, paddingHorizontal: 24, paddingVertical: 16 },
}));
