import { useEffect, useRef, useState } from 'react';
import { resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { createANewOrderWithValueCardsForCart } from '@/features/commerce/store/orders/cartOperations';
import { selectLoadingOrderForCart } from '@/features/commerce/store/orders/selectors';
import type { ValueCardProduct } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import { getName } from '@/ui-kit/rules/customerTexts';
import { getValueCardDetails } from '../../rules/getValueCardDetails';
import { personalDetailsForValueCardsAndServices } from '../../store/valueCards/actions';

/** The dialogs of a purchase, in their order. Only guests meet the first one, and it ends there. */
type Step = 'GUEST' | 'RECIPIENT' | 'RECEIVER' | 'GREETING' | 'ADDED';
type Wanted = { product: ValueCardProduct; amount?: number; hasFailed?: boolean };

/** Leads from a chosen product to a card in the cart. `customerType` is for a cart that begins with it. */
export function useValueCardPurchase(facilityId: number | undefined, customerType: number | undefined) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { navigate, isFocused } = useAppNavigation();
  const isLoggedIn = useAppSelector((state) => Boolean(state.auth.customerId));
  const profile = useAppSelector((state) => state.customer.customerProfile);
  const itemsCount = useAppSelector((state) => new VyrOrder(state.orders.cartDetails).getItemCountForCart());
  const isAdding = useAppSelector(selectLoadingOrderForCart);
  const [step, setStep] = useState<Step | null>(null);
  /** What was selected last. Its dialogs may have given way to those of something else by the time that it is added. */
  const wanted = useRef<Wanted>(undefined);
  const [giftNumber, setGiftNumber] = useState(0);
  const [recipient, setRecipient] = useState<ValueCardRecipientDetails | null>(null);
  const greeting = useRef('');

  useEffect(
    () => () => {
      dispatch(resetValueCardModals());
    },
    [dispatch],
  );

  const add = useOneAtATime(async (gift: { greeting?: string }) => {
    const added = wanted.current;
    if (!facilityId || !added || !recipient) return;
    const { product, amount } = added;
    const buyerName = isLoggedIn ? getName(profile) : '';
    const details = getValueCardDetails({ ...gift, recipient, buyerName, isLoggedIn, amount });
    const { error } = await dispatch(
      createANewOrderWithValueCardsForCart(facilityId, product.id, profile?.id, customerType, details),
    );
    const isInFront = wanted.current === added && isFocused();
    if (error) {
      // A toast would lie under the dialog. What was typed stays for the next try.
      added.hasFailed = true;
      if (isInFront) setStep(null);
      showToast(t(`errors:${error.code}`, error.options), 'error');
      return;
    }
    dispatch(personalDetailsForValueCardsAndServices(recipient));
    if (isInFront) setStep('ADDED');
    else if (!isFocused()) showToast(t('common:itemAddedToCart'), 'success');
  });

  return {
    step,
    profile,
    recipient,
    itemsCount,
    isAdding,
    /** Another one for each gift, whose greeting begins empty. */
    giftNumber,
    select: (product: ValueCardProduct, amount?: number) => {
      const isRefused = !isLoggedIn && product.requirePersonConnectionOnInternet;
      const isNextTry = wanted.current?.hasFailed && wanted.current.product.id === product.id;
      if (!isNextTry) setGiftNumber(giftNumber + 1);
      wanted.current = { product, amount };
      setStep(isRefused ? 'GUEST' : 'RECIPIENT');
    },
    /** Closes a dialog, unless the next one is open already. */
    close: (closed: Step) => setStep((open) => (open === closed ? null : open)),
    askRecipient: () => setStep('RECIPIENT'),
    takeRecipient: (details: ValueCardRecipientDetails | null) => {
      setRecipient(details);
      if (details) setStep('RECEIVER');
    },
    askReceiver: () => setStep('RECEIVER'),
    keep: () => add({}),
    askGreeting: () => setStep('GREETING'),
    takeGreeting: (text: string) => {
      greeting.current = text;
    },
    give: () => add({ greeting: greeting.current }),
    goToCart: () => {
      dispatch(resetValueCardModals());
      setStep(null);
      navigate('Cart');
    },
  };
}
