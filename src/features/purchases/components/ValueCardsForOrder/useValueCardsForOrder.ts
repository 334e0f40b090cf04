/*
 * Turns the orders state of the store into two lists of card properties, and the member's presses
 * into requests. A request changes the reservations in the store, and each render compares the
 * cards with those reservations to decide whether a press applies or removes a card. Local state
 * holds only the entered number, the search error and the latest result. Each action first clears
 * the old messages, then stops if there is no order id, and finally shows its outcome.
 */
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
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { formatUnits } from '../../rules/formatUnits';
import { sortValueCardsByValidForOrder } from '../../rules/sortValueCardsByValidForOrder';
import { useCustomerValueCards } from '../../useCustomerValueCards';
import { useGetValueCardImage } from '../../useGetValueCardImage';
import type { ValueCardMessage } from '../ValueCardRow/ValueCardRow';

export type OrderToPay = {
  /**
   * While this is undefined, presses only clear the messages and no request is sent.
   */
  orderId: number | undefined;
  /** The latest loaded version of the order. Its items decide which value cards can pay. */
  order: Order | null;
  /** True for the order of a sign-up. The store keeps it apart from the cart. */
  isSubscriptionFlow?: boolean;
};

/** Returns the value cards that the member found by entering a card number, without duplicates. After a restart the
 * search results are gone, so the cards that were applied come from the order's reservations. */
function useFoundCards(ownCards: VyrValueCard[]) {
  const searchResults = useAppSelector((state) => state.orders.valueCardSearchResults);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  return useMemo(() => {
    // `ownCards` contains only valid cards, so a reserved card of the member that is no longer
    // valid is not in this list and is shown among the found cards instead.
    const ownIds = ownCards.map((card) => card.getId());
    const reservationsOfOtherCards = reservations.filter(({ valueCard }) => !ownIds.includes(valueCard.id));
    const foundCards = [...reservationsOfOtherCards, ...searchResults].map(({ valueCard }) => valueCard);
    // A `Map` keeps the position of the first entry with a key but the value of the last. If card
    // 7 is both reserved and in the search results, it stays at the place of the reservation and
    // shows the data of the search result.
    const uniqueCards = new Map(foundCards.map((card) => [card.id, card])).values();
    return Array.from(uniqueCards, (card) => new VyrValueCard(card));
  }, [searchResults, reservations, ownCards]);
}

/** Lets the member apply or remove value cards: their own, and any other whose number they enter. */
export function useValueCardsForOrder({ orderId, order, isSubscriptionFlow = false }: OrderToPay) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const getImage = useGetValueCardImage();
  const customerCards = useCustomerValueCards();
  // Memoized because `useFoundCards` depends on this array; a new array on each render would make
  // it rebuild its cards every time.
  const ownCards = useMemo(() => customerCards.filter((card) => card.isValid()), [customerCards]);
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  const foundCards = useFoundCards(ownCards);
  // One flag for all cards: while any reservation is being added or removed, every card in both
  // lists gets `loading`.
  const isChangingReservations = useAppSelector(({ orders }) =>
    Boolean(orders.isReserveValueCardLoading || orders.isRemoveReservationLoading),
  );
  const [cardNumber, setCardNumber] = useState('');
  const [searchError, setSearchError] = useState<string | null>(null);
  /** The message about the latest change, and the id of the card below which it is shown. */
  const [latestResult, setLatestResult] = useState<{ cardId: number; message: ValueCardMessage } | null>(null);

  useEffect(
    () => () => {
      // Runs when the screen unmounts, so that errors from this screen do not stay in the store.
      dispatch(clearOrdersErrorMessages());
    },
    [dispatch],
  );

  const clearMessages = () => {
    setSearchError(null);
    setLatestResult(null);
  };
  /** Returns the text of an error. If the server has rejected a field, this is the field's own error, which
   * `overrideTexts` can replace. */
  const getErrorText = (
    { code, options, fieldErrors }: ErrorMessage,
    field = fieldErrors?.[0]?.field ?? '',
    overrideTexts = {},
  ) => getFieldErrorMessageOrGenericErrorMessage(field, code, options, fieldErrors, t, overrideTexts) ?? '';
  const showSuccess = (cardId: number) =>
    setLatestResult({ cardId, message: { type: 'success', text: t('subscription:successfullyAddedToTheOrder') } });
  // Unlike the search, this passes no field, so `getErrorText` falls back to the first field that
  // the server rejected, or to an empty field name if there is none.
  const showError = (cardId: number, error: ErrorMessage) =>
    setLatestResult({ cardId, message: { type: 'error', text: getErrorText(error) } });

  const applyEnteredCard = useIgnoreWhileRunning(async () => {
    clearMessages();
    if (!orderId) return;
    // The result already contains a reservation, so no separate call to `reserveValueCardForOrder`
    // follows.
    const { result, error } = await dispatch(searchValueCard(orderId, cardNumber));
    if (error) {
      const overrideTexts = {
        FIELD_MANDATORY: t('errors:CUSTOM_VALUE_CARD_CODE_REQUIRED'),
        ID_NOT_FOUND: t('errors:CUSTOM_VALUE_CARD_CODE_NOT_FOUND'),
      };
      // The field name is given explicitly so that the text belongs to the number input, whichever
      // field comes first in the error. It is shown at the input because a failed search has no
      // card to show it below.
      setSearchError(getErrorText(error, 'valueCardNumber', overrideTexts));
      return;
    }
    // Cleared only after success. After an error the number stays, so the member can correct it.
    setCardNumber('');
    showSuccess(result.reservation.valueCard.id);
  });

  const applyCard = async (card: CustomerValueCard) => {
    clearMessages();
    if (!orderId) return;
    // Reserving takes the card's number, while removing takes the id of the reservation.
    const { error } = await dispatch(reserveValueCardForOrder(orderId, card.number, isSubscriptionFlow));
    if (error) showError(card.id, error);
    else showSuccess(card.id);
  };

  // Success needs no message here: `clearMessages` has already removed the earlier one, and only
  // an error is shown.
  const removeCard = async (card: CustomerValueCard, reservationId: number) => {
    clearMessages();
    if (!orderId) return;
    const { error } = await dispatch(removeReservationForOrder(orderId, reservationId, isSubscriptionFlow));
    if (error) showError(card.id, error);
  };

  // Units take precedence over money. A card with 3 units left gives the text for 3 units even if
  // it has an amount, and a card with 0 or no units falls through to the amount. If that is
  // missing as well, the balance is empty.
  const getBalance = ({ unitsLeft, amountLeft }: CustomerValueCard) => {
    if (unitsLeft) return formatUnits(unitsLeft, t);
    return amountLeft ? getFormattedPrice(amountLeft) : '';
  };

  const getCardProps = (card: CustomerValueCard) => {
    // Matched by card id, not by object, because the card may come from the customer's list or
    // from a search.
    const reservation = reservations.find(({ valueCard }) => valueCard.id === card.id);
    // `canUse` is true for a reserved card even if it cannot pay for the order as it is now, since
    // a press on it removes the reservation.
    return {
      id: card.id,
      title: card.valueCardProduct?.name ?? '',
      balance: getBalance(card),
      image: getImage(card),
      message: latestResult?.cardId === card.id ? latestResult.message : undefined,
      activated: Boolean(reservation),
      loading: isChangingReservations,
      canUse: Boolean(reservation) || new VyrValueCard(card).canPayForOrderByValueCard(order),
      onPress: () => (reservation ? removeCard(card, reservation.id) : applyCard(card)),
    };
  };
  // Copies the list first because `sort` changes an array in place, and these arrays are memoized.
  // `flatMap` with `?? []` drops a model that has no data, so `getCardProps` gets only real cards.
  const getSortedCardProps = (cards: VyrValueCard[]) =>
    [...cards]
      .sort((cardA, cardB) => sortValueCardsByValidForOrder(cardA, cardB, order))
      .flatMap((card) => card.toData() ?? [])
      .map(getCardProps);

  // `isSearching` calls a hook inside this object, so an early return above it would break the
  // order of hooks.
  return {
    cardNumber,
    setCardNumber,
    applyEnteredCard,
    searchError,
    isSearching: useAppSelector((state) => Boolean(state.orders.isSearchValueCardLoading)),
    foundCards: getSortedCardProps(foundCards),
    ownCards: getSortedCardProps(ownCards),
  };
}
