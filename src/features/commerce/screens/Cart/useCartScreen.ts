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

const removalOf = {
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
  /** Its content is on its way: after a removal, or because an answer about the cart was lost. */
  const isCartLoading = useAppSelector((state) => Boolean(state.orders.isCartDetailsLoading));
  const [isRemoving, setIsRemoving] = useState(false);
  const [removal, setRemoval] = useState<Removal>();
  const [isGuestAsked, setIsGuestAsked] = useState(false);

  const isEmpty = new VyrOrder(order).isItemsForCartEmpty();
  useFocusEffect(
    useCallback(() => {
      if (isEmpty) returnHome();
    }, [isEmpty, returnHome]),
  );

  const isFromServiceList = navigateBackTo === 'SERVICE_LIST';
  useHardwareBack(
    useCallback(() => {
      if (!isFromServiceList) goBack();
    }, [isFromServiceList, goBack]),
  );

  const remove = async () => {
    setRemoval(undefined);
    if (!order || !removal) return;
    setIsRemoving(true);
    const { error } = await dispatch(removalOf[removal.kind](order.id, removal.item.id));
    setIsRemoving(false);
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
  };

  /** A time has been taken since the list was left. */
  const returnToServiceList = () => {
    dispatch(searchServicesAgain());
    if (listParams) navigate('ServiceList', listParams);
  };

  return {
    order,
    isCartLoading,
    isRemoving,
    isAskedToRemove: Boolean(removal),
    askToRemove: (kind: CartItemKind) => (item: OrderItem) => setRemoval({ item, kind }),
    keep: () => setRemoval(undefined),
    remove,
    returnToServiceList: isFromServiceList ? returnToServiceList : undefined,
    checkOut: () => {
      if (isGuest && getNoOfServiceItemsInOrder(order) > 0) setIsGuestAsked(true);
      else navigate('OrderConfirm');
    },
    isGuestAsked,
    endGuestQuestion: () => setIsGuestAsked(false),
  };
}
