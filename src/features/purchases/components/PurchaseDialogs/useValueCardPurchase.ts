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
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import { getName } from '@/ui-kit/rules/customerTexts';
import { getValueCardDetails } from '../../rules/getValueCardDetails';
import { personalDetailsForValueCardsAndServices } from '../../store/valueCards/actions';

/** The dialog that is open:
 * - GUEST: asks a guest to log in, if the product can't be bought without an account. The purchase ends here.
 * - RECIPIENT: asks for the name and e-mail address of the person who gets the card.
 * - RECEIVER: asks whether this person is the buyer or somebody else.
 * - GREETING: asks for a greeting to somebody else.
 * - ADDED: confirms that the card is in the cart. */
type Step = 'GUEST' | 'RECIPIENT' | 'RECEIVER' | 'GREETING' | 'ADDED';
type Selection = { product: ValueCardProduct; amount?: number; hasFailed?: boolean };

/** Guides the buyer through the dialogs that add a value card to the cart. `customerType` only matters if there is no
 * cart yet. */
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
  /** The value card that was selected most recently. The request that adds the previous one might still be running. */
  const latestSelection = useRef<Selection>(undefined);
  const [greetingDialogKey, setGreetingDialogKey] = useState(0);
  const [recipient, setRecipient] = useState<ValueCardRecipientDetails | null>(null);
  const greeting = useRef('');

  useEffect(
    () => () => {
      dispatch(resetValueCardModals()); // resets `isValueCardAdded`
    },
    [dispatch],
  );

  const addToCart = useIgnoreWhileRunning(async (gift: { greeting?: string }) => {
    const selection = latestSelection.current;
    if (!facilityId || !selection || !recipient) return;
    const { product, amount } = selection;
    const buyerName = isLoggedIn ? getName(profile) : '';
    const details = getValueCardDetails({ ...gift, recipient, buyerName, isLoggedIn, amount });
    const { error } = await dispatch(
      createANewOrderWithValueCardsForCart(facilityId, product.id, profile?.id, customerType, details),
    );
    // False if the buyer has meanwhile selected another card or opened another screen.
    const isSelectionVisible = latestSelection.current === selection && isFocused();
    if (error) {
      // The dialog is closed because it would cover the toast. The entered texts are kept in case the buyer tries
      // again.
      selection.hasFailed = true;
      if (isSelectionVisible) setStep(null);
      showToast(t(`errors:${error.code}`, error.options), 'error');
      return;
    }
    dispatch(personalDetailsForValueCardsAndServices(recipient));
    if (isSelectionVisible) setStep('ADDED');
    else if (!isFocused()) showToast(t('common:itemAddedToCart'), 'success');
  });

  return {
    step,
    profile,
    recipient,
    itemsCount,
    isAdding,
    /** React's key for the greeting dialog. Each purchase has a new key, so that the greeting starts empty. A second
     * try after an error keeps the key and the greeting. */
    greetingDialogKey,
    select: (product: ValueCardProduct, amount?: number) => {
      const isLoginRequired = !isLoggedIn && product.requirePersonConnectionOnInternet;
      const isRetry = latestSelection.current?.hasFailed && latestSelection.current.product.id === product.id;
      if (!isRetry) setGreetingDialogKey(greetingDialogKey + 1);
      latestSelection.current = { product, amount };
      setStep(isLoginRequired ? 'GUEST' : 'RECIPIENT');
    },
    /** Closes a dialog. Does nothing if the next dialog has already replaced it. */
    close: (stepToClose: Step) => setStep((currentStep) => (currentStep === stepToClose ? null : currentStep)),
    openRecipientDialog: () => setStep('RECIPIENT'),
    submitRecipient: (details: ValueCardRecipientDetails | null) => {
      setRecipient(details);
      if (details) setStep('RECEIVER');
    },
    openReceiverDialog: () => setStep('RECEIVER'),
    addForBuyer: () => addToCart({}),
    openGreetingDialog: () => setStep('GREETING'),
    setGreeting: (text: string) => {
      greeting.current = text;
    },
    addAsGift: () => addToCart({ greeting: greeting.current }),
    goToCart: () => {
      dispatch(resetValueCardModals());
      setStep(null);
      navigate('Cart');
    },
  };
}
