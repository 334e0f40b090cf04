/*
 * Lays out the picture, name, price, cart button and description of the value card passed in the
 * route. A card either has a fixed price, shown as text, or lets the buyer type an amount. That
 * amount lives in useValueCardsDetails, because the price field edits it and the cart button reads
 * it. Adding to the cart goes through `purchase`, whose dialogs are rendered at the end of the
 * page.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { extractGroupActivityMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { makeStyles } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MValueCardBanner } from '@/ui-kit/cards/MValueCardBanner/MValueCardBanner';
import { MValueCardEditablePrice } from '@/ui-kit/fields/MValueCardEditablePrice/MValueCardEditablePrice';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { getScreenWidth, initialWindowSize } from '@/ui-kit/util/screen';
import { MValueCardDetailAddToCart } from '../../components/MValueCardDetailAddToCart/MValueCardDetailAddToCart';
import { PurchaseDialogs } from '../../components/PurchaseDialogs/PurchaseDialogs';
import { useValueCardsDetails } from './useValueCardsDetails';

/** Describes a value card that is for sale, and lets the buyer add it to the cart. */
export function ValueCardsDetails() {
  const { t } = useTranslation();
  // The page reaches the screen's edges, so the insets are applied by hand: the top one above the
  // header, the bottom one below the content.
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  // isAmountMissing connects two siblings: the cart button's component receives the setter and the
  // price field receives the flag as its validation state. The field gets the setter as well, so
  // both can change the flag.
  const { valueCard, purchase, currency, amount, setAmount, isAmountMissing, setIsAmountMissing } =
    useValueCardsDetails();
  // This return has to stay below the hooks, since React requires the same hooks to run on every
  // render.
  if (!valueCard) return null;
  // allowOptionalAmount decides two things that must agree: whether the amount can be edited, and
  // whether it is passed to purchase.select. For a card with a fixed price, undefined is passed
  // instead of the amount.
  const { name, price, allowOptionalAmount, imageBanner } = valueCard;
  // If no text is left, the description section is dropped and the section with the cart button
  // becomes the last one, so it loses its bottom border.
  const description = getSimpleTextFormatWithRegex(valueCard.description);
  return (
    <EdgeToEdgePage contentContainerStyle={{ paddingBottom: bottom }}>
      <View style={{ paddingTop: top }}>
        <PageHeader title={name} isTitleBold titleFullWidth color="transparent" isBackContain onPressBack={goBack} />
      </View>
      <View style={styles.picture}>
        <MImage
          imageAsset={extractGroupActivityMainImage(valueCard, ImageSelectionOptionsFactory.byWidth(getScreenWidth()))}
          imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
        />
        {imageBanner?.text ? (
          <MValueCardBanner
            bannerBackgroundColor={imageBanner.backgroundColor}
            bannerText={imageBanner.text}
            type="detail"
          />
        ) : null}
      </View>
      <View style={styles.section}>
        <LightText
          accessibilityRole="header"
          type="primaryLgBold"
          testID={getTestID('valueCard_detail_page_header')}
          title={name.toUpperCase()}
        />
        {allowOptionalAmount ? (
          <MValueCardEditablePrice
            screen="value-cards-detail"
            currency={currency}
            maxLength={7}
            optionalAmount={amount}
            setOptionalAmount={setAmount}
            optionalAmountValidation={isAmountMissing}
            setOptionalAmountValidation={setIsAmountMissing}
          />
        ) : (
          <LightText
            type="primaryXlBold"
            textAlign="right"
            testID={getTestID('valueCard_detail_page_price')}
            title={price && getFormattedPrice(price)}
          />
        )}
      </View>
      <View style={[styles.section, !description && styles.lastSection]}>
        <MValueCardDetailAddToCart
          valueCard={valueCard}
          addToCart={(product) => purchase.select(product, allowOptionalAmount ? amount : undefined)}
          allowOptionalAmount={allowOptionalAmount}
          optionalAmount={amount}
          setOptionalAmountValidation={setIsAmountMissing}
        />
      </View>
      {description ? (
        <View style={[styles.section, styles.lastSection]}>
          <LightText accessibilityRole="header" type="primarySmBold" title={t('valueCards:productDescription')} />
          <LightText
            type="secondaryBaseRegular"
            testID={getTestID('valueCard_detail_page_description')}
            title={description}
          />
        </View>
      ) : null}
      <PurchaseDialogs purchase={purchase} />
    </EdgeToEdgePage>
  );
}

/** At most half of the screen, so that the price and the button are visible without scrolling. */
const PICTURE_HEIGHT = Math.min(537, 0.5 * initialWindowSize.height);

/**
 * The height of the picture is worked out once, when the module loads, so it doesn't follow later
 * changes of the window. A window 800 high gives 400, while one 1200 high would give 600 and is
 * capped at 537. The cap applies from a height of 1074. lastSection has to come after section in a
 * style array, because the later style wins and removes the border.
 */
const useStyles = makeStyles((colors) => ({
  picture: { height: PICTURE_HEIGHT },
  section: {
    ...readableWidth,
    borderBottomColor: colors.black[400],
    borderBottomWidth: 1,
    gap: 12,
    paddingHorizontal: 24,
    paddingVertical: 20,
  },
  lastSection: { borderBottomWidth: 0 },
}));
