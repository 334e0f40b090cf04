import { useEffect, useMemo, useState } from 'react';
import { clearOrdersErrorMessages } from '@/features/commerce/store/orders/actions';
import {
  removeReservationForOrder,
  reserveValueCardForOrder,
  searchValueCard,
} from '@/features/commerce/store/orders/operations';
import type { CustomerValueCard, Order } from '@/foundation/models/records';
import { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { type ErrorMessage, getFieldErrorMessageOrGenericErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getUnitsText } from '../../rules/formatUnits';
import { sortValueCardsByValidForOrder } from '../../rules/sortValueCardsByValidForOrder';
import { useCustomerValueCards } from '../../useCustomerValueCards';
import { useValueCardImage } from '../../useGetValueCardImage';
import type { ValueCardMessage } from '../ValueCardRow/ValueCardRow';

export type OrderToPay = {
  orderId: number | undefined;
  /** As last read, to tell which cards can pay for it. */
  order: Order | null;
  isSubscriptionFlow?: boolean;
};

/** Those that were found by their number: after a restart only their reservations tell of them. Each card once, as it was
 * when last found. */
function useFoundCards(ownCards: VyrValueCard[]) {
  const found = useAppSelector((state) => state.orders.valueCardSearchResults);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  return useMemo(() => {
    const ownIds = ownCards.map((card) => card.getId());
    const reserved = reservations.filter(({ valueCard }) => !ownIds.includes(valueCard.id));
    return [
      ...new Map([...reserved, ...found].map(({ valueCard }) => [valueCard.id, new VyrValueCard(valueCard)])).values(),
    ];
  }, [found, reservations, ownCards]);
}

export function useValueCardsForOrder({ orderId, order, isSubscriptionFlow = false }: OrderToPay) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const getImage = useValueCardImage();
  const customerCards = useCustomerValueCards();
  const ownCards = useMemo(() => customerCards.filter((card) => card.isValid()), [customerCards]);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const foundCards = useFoundCards(ownCards);
  const isChanging = useAppSelector(({ orders }) =>
    Boolean(orders.isReserveValueCardLoading || orders.isRemoveReservationLoading),
  );
  const [number, setNumber] = useState('');
  const [searchError, setSearchError] = useState<string | null>(null);
  /** How the last press ended, and for which card. */
  const [end, setEnd] = useState<{ cardId: number; message: ValueCardMessage } | null>(null);

  useEffect(
    () => () => {
      dispatch(clearOrdersErrorMessages());
    },
    [dispatch],
  );

  const forget = () => {
    setSearchError(null);
    setEnd(null);
  };
  const explain = ({ code, options, fieldErrors }: ErrorMessage, field = fieldErrors?.[0]?.field ?? '', own = {}) =>
    getFieldErrorMessageOrGenericErrorMessage(field, code, options, fieldErrors, t, own) ?? '';
  const tellSuccess = (cardId: number) =>
    setEnd({ cardId, message: { type: 'success', text: t('subscription:successfullyAddedToTheOrder') } });
  const tellError = (cardId: number, error: ErrorMessage) =>
    setEnd({ cardId, message: { type: 'error', text: explain(error) } });

  const search = useOneAtATime(async () => {
    forget();
    if (!orderId) return;
    const { result, error } = await dispatch(searchValueCard(orderId, number));
    if (error) {
      const own = {
        FIELD_MANDATORY: t('errors:CUSTOM_VALUE_CARD_CODE_REQUIRED'),
        ID_NOT_FOUND: t('errors:CUSTOM_VALUE_CARD_CODE_NOT_FOUND'),
      };
      setSearchError(explain(error, 'valueCardNumber', own));
      return;
    }
    setNumber('');
    tellSuccess(result.reservation.valueCard.id);
  });

  const reserve = async (card: CustomerValueCard) => {
    forget();
    if (!orderId) return;
    const { error } = await dispatch(reserveValueCardForOrder(orderId, card.number, isSubscriptionFlow));
    if (error) tellError(card.id, error);
    else tellSuccess(card.id);
  };

  const remove = async (card: CustomerValueCard, reservationId: number) => {
    forget();
    if (!orderId) return;
    const { error } = await dispatch(removeReservationForOrder(orderId, reservationId, isSubscriptionFlow));
    if (error) tellError(card.id, error);
  };

  const getBalance = ({ unitsLeft, amountLeft }: CustomerValueCard) => {
    if (unitsLeft) return getUnitsText(unitsLeft, t);
    return amountLeft ? getFormattedPrice(amountLeft) : '';
  };

  const describe = (card: CustomerValueCard) => {
    const reservation = reservations.find(({ valueCard }) => valueCard.id === card.id);
    return {
      id: card.id,
      title: card.valueCardProduct?.name ?? '',
      balance: getBalance(card),
      image: getImage(card),
      message: end?.cardId === card.id ? end.message : undefined,
      activated: Boolean(reservation),
      loading: isChanging,
      canUse: Boolean(reservation) || new VyrValueCard(card).canPayForOrderByValueCard(order),
      onPress: () => (reservation ? remove(card, reservation.id) : reserve(card)),
    };
  };
  const list = (cards: VyrValueCard[]) =>
    [...cards]
      .sort((one, other) => sortValueCardsByValidForOrder(one, other, order))
      .flatMap((card) => card.toData() ?? [])
      .map(describe);

  return {
    number,
    setNumber,
    search,
    searchError,
    isSearching: useAppSelector((state) => Boolean(state.orders.isSearchValueCardLoading)),
    foundCards: list(foundCards),
    ownCards: list(ownCards),
  };
}
