/*
 * Builds the category page in layers: the picture with two gradients at the back, the scrolling
 * description over it, and the header on top. `useWebCategoryDetails` supplies the data and
 * decides between loading card, error card and content. The header and the button at the bottom
 * stand outside that choice, so the member can go back in each state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MButtonContainer } from '@/ui-kit/pages/MButtonContainer/MButtonContainer';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { getTestID } from '@/ui-kit/util/a11y';
import { useWebCategoryDetails } from './useWebCategoryDetails';

/** Shows the description of a web category. The text scrolls over the category's picture. */
export function WebCategoryDetails() {
  const { t } = useTranslation();
  // The header gets the transparent colour, so that the picture stays visible behind the title.
  const { black, transparent } = useThemeColors();
  const { isLoading, hasFailed, reload, name, description, picture, goBack } = useWebCategoryDetails();
  // Order matters here: later siblings are drawn over earlier ones. If the header came before the
  // content, the picture and the text could cover it.
  return (
    <PageFrame testID={getTestID('web_category_detail_page')}>
      {isLoading && <LoadingCard />}
      {hasFailed && <LoadErrorCard onTryAgain={reload} />}
      {!isLoading && !hasFailed && (
        <>
          <View style={styles.picture}>
            <MImage imageAsset={picture} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
            <Gradient colors={[setOpacity(black[600], 0.6), black[0]]} style={styles.topGradient} />
            <Gradient colors={[black[0], black[600]]} style={styles.bottomGradient} />
          </View>
          <ScrollView
            contentContainerStyle={styles.text}
            showsVerticalScrollIndicator={false}
            style={styles.scroll}
            tabIndex={0}
            testID={getTestID('web_category_detail_scroll_view')}
          >
            <MHtmlRenderComponent content={description} />
          </ScrollView>
        </>
      )}
      <View style={styles.header}>
        <PageHeader
          title={name}
          isTitleBold
          titleFullWidth
          color={transparent}
          isBackContain
          onPressBack={goBack}
          testID={getTestID('web_category_detail_header')}
        />
      </View>
      <MButtonContainer>
        <MButton buttonType="large_contained" title={t('common:okay')} onPress={goBack} />
      </MButtonContainer>
    </PageFrame>
  );
}

/**
 * Shared by the picture and its bottom gradient, so that the gradient always spans the whole
 * picture.
 */
const PICTURE_HEIGHT = 380;
const HEADER_TOP = 45;
/** The text is cut off here when it scrolls up, so that it doesn't cover the title. */
const HEADER_BOTTOM = HEADER_TOP + 65;

/**
 * The picture is positioned absolutely and takes no room in the layout, so the scroll view's
 * margin counts from the top of the content. `HEADER_BOTTOM` is 45 + 65 = 110, and the text's top
 * padding is 280 - 110 = 170, so the text starts at 110 + 170 = 280, over the lower part of the
 * 380 high picture. Moving the header changes where the text is cut off, but not where it starts.
 */
const styles = StyleSheet.create({
  picture: { height: PICTURE_HEIGHT, left: 0, position: 'absolute', right: 0, top: 0 },
  topGradient: { height: 145, left: 0, position: 'absolute', right: 0, top: 0 },
  bottomGradient: { bottom: 0, height: PICTURE_HEIGHT, left: 0, position: 'absolute', right: 0 },
  scroll: { marginTop: HEADER_BOTTOM },
  text: { paddingBottom: 70, paddingHorizontal: 24, paddingTop: 280 - HEADER_BOTTOM },
  header: { left: 0, position: 'absolute', right: 0, top: HEADER_TOP },
});
