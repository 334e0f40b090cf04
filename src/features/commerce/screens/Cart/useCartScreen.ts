/*
 * Holds the state and actions of the cart screen: the order from the store, the two-step removal
 * of an item, the way back to the service list and the start of the checkout. A removal starts
 * when `openRemovalDialog` stores the item with its kind, and `remove` then dispatches the
 * operation for that kind. The order is read from the store and never changed here, so the screen
 * follows whatever the operations write there. An empty cart sends the user home.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { OrderItem } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { CartItemKind } from '../../rules/cartItems';
import { getNoOfServiceItemsInOrder } from '../../rules/cartOrder';
import {
  removeEventItemFromOrder,
  removeGroupActivityItemFromOrder,
  removeServiceItemFromOrder,
  removeValueCardsFromOrder,
} from '../../store/orders/cartOperations';
import { selectOrderForCart } from '../../store/orders/selectors';
import { searchServicesAgain } from '../../store/services/operations';

type Removal = { item: OrderItem; kind: CartItemKind };

/**
 * `remove` looks up the operation by kind and calls it with the order id and the item id, so a new
 * entry has to accept these two arguments.
 */
const removeItemByKind = {
  [CartItemKind.VALUE_CARD]: removeValueCardsFromOrder,
  [CartItemKind.SERVICE]: removeServiceItemFromOrder,
  [CartItemKind.GROUP_ACTIVITY]: removeGroupActivityItemFromOrder,
  [CartItemKind.EVENT]: removeEventItemFromOrder,
};

export function useCartScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { navigate, goBack } = useAppNavigation();
  const returnHome = useReturnHome();
  const { navigateBackTo, navigationPropsForNavigateBackToScreen: listParams } = useRouteParams('Cart');
  const order = useAppSelector(selectOrderForCart);
  const isGuest = useAppSelector((state) => !state.auth.customerId);
  /** True while an item other than a value card is being removed, or while the cart is being reloaded, for example
   * after a lost response. */
  const isCartLoading = useAppSelector((state) => Boolean(state.orders.isCartDetailsLoading));
  const [isRemoving, setIsRemoving] = useState(false);
  // Also decides whether the removal dialog is open: it is open exactly while an item is stored
  // here.
  const [pendingRemoval, setPendingRemoval] = useState<Removal>();
  const [isGuestPromptOpen, setIsGuestPromptOpen] = useState(false);

  const isEmpty = new VyrOrder(order).isItemsForCartEmpty();
  // Runs on focus, and again if `isEmpty` changes while the screen is focused. Removing the last
  // item therefore leaves the screen too, without any navigation in `remove`.
  useFocusEffect(
    useCallback(() => {
      if (isEmpty) returnHome();
    }, [isEmpty, returnHome]),
  );

  // A cart opened from the service list has a close button, which also updates that list. The phone's back button would
  // not do that, so it is disabled.
  const isFromServiceList = navigateBackTo === 'SERVICE_LIST';
  useHardwareBack(
    useCallback(() => {
      if (!isFromServiceList) goBack();
    }, [isFromServiceList, goBack]),
  );

  const remove = async () => {
    // Closes the dialog at once. The check and the dispatch below still see the item, because
    // `pendingRemoval` is the constant of the render that created this function.
    setPendingRemoval(undefined);
    if (!order || !pendingRemoval) return;
    setIsRemoving(true);
    const { error } = await dispatch(removeItemByKind[pendingRemoval.kind](order.id, pendingRemoval.item.id));
    setIsRemoving(false);
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
  };

  /** Also searches again for bookable times, because one of them has been added to the cart. */
  const returnToServiceList = () => {
    // Not awaited, so the navigation below starts while the search is still running.
    dispatch(searchServicesAgain());
    if (listParams) navigate('ServiceList', listParams);
  };

  return {
    order,
    isCartLoading,
    isRemoving,
    isRemovalDialogOpen: Boolean(pendingRemoval),
    // Takes the kind first and returns the handler for an item, so that each list can be given a
    // handler for its own kind.
    openRemovalDialog: (kind: CartItemKind) => (item: OrderItem) => setPendingRemoval({ item, kind }),
    closeRemovalDialog: () => setPendingRemoval(undefined),
    remove,
    returnToServiceList: isFromServiceList ? returnToServiceList : undefined,
    checkOut: () => {
      // A guest with one service in the cart gets the prompt, while a guest with only a value card
      // goes on to `OrderConfirm`, as does a logged-in member.
      if (isGuest && getNoOfServiceItemsInOrder(order) > 0) setIsGuestPromptOpen(true);
      else navigate('OrderConfirm');
    },
    isGuestPromptOpen,
    closeGuestPrompt: () => setIsGuestPromptOpen(false),
  };
}
