/*
 * Draws a product page from the route's parameters, which `useDescriptionPage` delivers together
 * with the selection state. The picture comes first, followed by a transparent header, the name at
 * the bottom edge of the picture area, and the scrolling HTML description. A press on the footer
 * button runs `toggleSelection`, which either reports the new choice and flips `isSelected`, or
 * shows an error and changes nothing. The flipped value returns through the hook and switches the
 * button's style and text.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { CoverImage } from '@/ui-kit/pictures/CoverImage/CoverImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { MPriceContainer } from './MPriceContainer';
import { useDescriptionPage } from './useDescriptionPage';

/** Describes a membership or an add-on, with a button to select it. `isPriceTop` moves the price to the top and hides
 * the button. */
export function DescriptionPage() {
  const { t } = useTranslation('profilePage');
  const {
    item,
    image,
    interval,
    price,
    isPriceTop = false,
    isSelected,
    toggleSelection,
    goBack,
  } = useDescriptionPage();
  // A screen 800 high gives 336, while one 1000 high would give 420 and is cut to 380. The heading
  // below uses the same height minus `HEADER_HEIGHT`, 271 in the first case, so change both
  // together or the name no longer lines up with the picture.
  const pictureHeight = Math.min(getScreenHeight() * PICTURE_SHARE_OF_SCREEN, MAX_PICTURE_HEIGHT);
  return (
    <PageFrame testID={getTestID('web_category_detail_page')}>
      <CoverImage image={image} height={pictureHeight} fadeHeight="60%" />
      <PageHeader
        title={item?.imageBanner?.text}
        isTitleBold
        titleFullWidth
        color="transparent"
        isBackContain
        onPressBack={goBack}
        testID={getTestID('web_category_detail_header')}
      />
      <View style={[styles.heading, { minHeight: pictureHeight - HEADER_HEIGHT }]}>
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
            onPress={toggleSelection}
          />
        </PageFooter>
      )}
    </PageFrame>
  );
}

/**
 * The limit takes effect on screens higher than about 905, where 42% passes 380.
 */
const MAX_PICTURE_HEIGHT = 380;
const PICTURE_SHARE_OF_SCREEN = 0.42;
const HEADER_HEIGHT = 65;

/**
 * `heading` pushes its content to the bottom of a minimum height, so a name with two lines or a
 * price at the top grows upwards first.
 */
const styles = StyleSheet.create({
  heading: { ...readableWidth, gap: 8, justifyContent: 'flex-end', paddingHorizontal: 24 },
  text: { ...readableWidth, paddingHorizontal: 24, paddingVertical: 16 },
});
