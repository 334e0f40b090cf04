/*
 * Renders the cart page: the order's facility and items, a checkout button, a dialog that confirms
 * removals and a prompt for guests. The state and actions come from two hooks, one for the order
 * and its dialogs, the other for the products that the item list shows. Removal takes two steps: a
 * handler of the list opens the dialog, and only its confirmation calls `remove`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Page } from '@/ui-kit/pages/Page/Page';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MCartFacilityEdit } from '../../components/MCartFacilityEdit/MCartFacilityEdit';
import { MCartItemList } from '../../components/MCartItemList/MCartItemList';
import { CartItemKind } from '../../rules/cartItems';
import { useCartScreen } from './useCartScreen';
import { useProductsInCart } from './useProductsInCart';

export function Cart() {
  const { t } = useTranslation();
  // `returnToServiceList` is both a flag and a handler: if it is set, the header gets a close
  // button that calls it, otherwise a back button. `openRemovalDialog` is called with an item kind
  // during rendering and must return the handler for that kind, so it mustn't open the dialog by
  // itself at that point.
  const { order, isCartLoading, returnToServiceList, openRemovalDialog, ...cart } = useCartScreen();
  // The page shows as loading until both hooks are done, but the checkout button is disabled only
  // while the cart itself is loading, so it doesn't depend on the products.
  const { isLoading, products } = useProductsInCart();
  return (
    <Page
      title={t('subscription:yourCart').toUpperCase()}
      header={{
        isBackContain: !returnToServiceList,
        isCloseContain: Boolean(returnToServiceList),
        onPressClose: returnToServiceList,
        testID: getTestID('your_cart_page_header'),
      }}
      isLoading={isCartLoading || isLoading}
      loadingText={cart.isRemoving ? t('common:itemRemoving') : t('common:loading')}
      footer={
        <MButton
          buttonType="large_contained"
          accessibilityHint={t('accessibility:checkoutButtonHint')}
          disabled={isCartLoading}
          onPress={cart.checkOut}
          testID={getTestID('cart_checkout_button')}
          title={t('valueCards:checkout')}
        />
      }
    >
      {order ? (
        <View style={styles.content}>
          <View style={styles.facility}>
            <MCartFacilityEdit facility={order.businessUnit.name} />
          </View>
          <MCartItemList
            {...products}
            order={order}
            onRemoveValueCardBooking={openRemovalDialog(CartItemKind.VALUE_CARD)}
            onRemoveServiceBooking={openRemovalDialog(CartItemKind.SERVICE)}
            onRemoveGroupActivityBooking={openRemovalDialog(CartItemKind.GROUP_ACTIVITY)}
            onRemoveEventBooking={openRemovalDialog(CartItemKind.EVENT)}
          />
        </View>
      ) : null}
      <MConfirmationModal
        accessibilityHint={t('accessibility:removeItemFromCartConfirmModalHint')}
        addQuestionMarkToDescription
        description={t('services:removeItemFromCartMsg')}
        isOpenModal={cart.isRemovalDialogOpen}
        onCancel={cart.closeRemovalDialog}
        onConfirm={cart.remove}
        title={t('services:areYouSure').toUpperCase()}
      />
      <GuestPrompt isOpen={cart.isGuestPromptOpen} onClose={cart.closeGuestPrompt} />
    </Page>
  );
}

/**
 * `readableWidth` is spread first so that the horizontal padding of 24 wins if both set it.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  facility: { ...readableWidth, paddingHorizontal: 24 },
});
