/*
 * Turns the state from useValueCards into one of several views: loading, an error card with a
 * retry, a card for an empty shop, or the list of products. The `purchase` object links the parts:
 * selecting a product in the list starts a purchase, PurchaseDialogs shows its dialogs, and the
 * footer button uses it to open the cart. That button stays disabled until the cart contains a
 * value card.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MValueCardProductList } from '../../components/MValueCardProductList/MValueCardProductList';
import { PurchaseDialogs } from '../../components/PurchaseDialogs/PurchaseDialogs';
import { useValueCards } from './useValueCards';

/** The shop in which members and guests buy the value cards of a facility. */
export function ValueCards() {
  const { t } = useTranslation();
  // `products` is an empty array, never undefined, while loading and after a failure. Its length
  // alone can't tell these cases from an empty shop, so hasFailed is tested too and isLoading goes
  // to Page. A facility without a web category neither loads nor fails, and so gets the card for
  // an empty shop.
  const { purchase, categoryName, isLoading, hasFailed, load, products, ...shop } = useValueCards();
  return (
    <Page
      title={categoryName}
      isLoading={isLoading}
      loadingText={t('common:fetchingValueCards')}
      footer={
        <MButton
          buttonType="large_contained"
          {...getDisabledProps(!shop.hasValueCardInCart)}
          onPress={purchase.goToCart}
          testID={getTestID('view_cart_button')}
          title={t('common:viewCart')}
        />
      }
    >
      {hasFailed && <LoadErrorCard onTryAgain={load} />}
      {!hasFailed && products.length === 0 && (
        <MListEmptyCard
          placeholderTitle={t('valueCards:noValueCardsFound')}
          placeholderSubTitle={t('groupActivity:noResultsSubText')}
          iconName="file-text"
        />
      )}
      {products.length > 0 && (
        <PageScrollView>
          <LightText
            accessibilityRole="header"
            type="primaryMdBoldUpper"
            testID={getTestID('select_value_cards_title')}
            title={t('valueCards:selectValueCards')}
          />
          <MValueCardProductList
            data={products}
            currency={shop.currency}
            addedToCart={shop.addedToCart}
            pressReadMore={shop.openDetails}
            onSelect={purchase.select}
          />
        </PageScrollView>
      )}
      <PurchaseDialogs purchase={purchase} />
    </Page>
  );
}
