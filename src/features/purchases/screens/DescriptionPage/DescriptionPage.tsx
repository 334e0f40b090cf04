import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { CoverPicture } from '@/ui-kit/pictures/CoverImage/CoverImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/readableWidth';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { MPriceContainer } from './MPriceContainer';
import { useDescriptionPage } from './useDescriptionPage';

/** All about a membership or an addition to one. Who opens the page from a choice may have it made here. */
export function DescriptionPage() {
  const { t } = useTranslation('profilePage');
  const { item, image, interval, price, isPriceTop = false, isSelected, pressSelect, goBack } = useDescriptionPage();
  const pictureHeight = Math.min(getScreenHeight() * PICTURE_SHARE, PICTURE_HEIGHT);
  return (
    <PageFrame testID={getTestID('web_category_detail_page')}>
      <CoverPicture image={image} height={pictureHeight} fadeHeight="60%" />
      <PageHeader
        title={item?.imageBanner?.text}
        isTitleBold
        titleFullWidth
        color="transparent"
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

const styles = StyleSheet.create({
  head: { ...column, gap: 8, justifyContent: 'flex-end', paddingHorizontal: 24 },
  text: { ...column, paddingHorizontal: 24, paddingVertical: 16 },
});
