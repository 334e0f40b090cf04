import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import type { Order, PaymentLink } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTrackPayment } from '@/foundation/store/auth/paymentsInProgress';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { AppThunk } from '@/foundation/store/types';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { waitForMS } from '@/foundation/util/waitForMS';
import { getPaymentOutcome, type PayableType, type ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { resetPaymentLink } from '../store/services/actions';
import { getNextPaymentState, type PaymentEvent, type PaymentState } from './getNextPaymentState';

type Options = {
  payableType: PayableType;
  /** Takes the steps that must come before the payment, and then requests the link to the bank's page. Resolves to
   * undefined if a step failed and the member has already been told why. */
  requestLink: () => Promise<Outcome<PaymentLink> | undefined>;
  /** Undefined until the order or the invoice is known. */
  fetchOrder?: FetchOrder;
  /** Opens the result page. The parameters come from the bank's page, or from the order if the server reports the
   * payment first. */
  onResult: (parameters: ReturnUrlParameters) => void;
  /** Leaves the screen, because the order no longer exists on the server. */
  onOrderNotFound?: () => void;
};
/** An order is preliminary until it is settled, which means paid or confirmed to be paid later. */
type OrderStatus = Pick<Order, 'id' | 'preliminary'> & Partial<Pick<Order, 'leftToPay'>>;
/** Fetches the order again to see whether it is settled. An invoice is returned in the form of an order.
 * `isReportedPaid` is true if the bank's page has reported a payment: an invoice with an unclear status then counts as
 * paid. */
type FetchOrder = (options: { isReportedPaid: boolean }) => Promise<Outcome<OrderStatus | null>>;
/** The options as they were when Confirm was pressed. After a failed payment, `returnParameters` holds what the bank's
 * page returned. */
type PaymentAttempt = Options & { returnParameters?: ReturnUrlParameters };

const MAX_FETCHES = 3;
const MS_BETWEEN_FETCHES = 3000;
/** The longest time that the member has to wait while the app checks whether a failed payment went through after
 * all. */
const MAX_WAIT_MS = 5000;

/** Fetches the order repeatedly until it is settled, because the server may learn of a payment later than the app.
 * Gives up after three requests, or once the usual timeout for a response has passed. Returns the latest order, or
 * undefined if the latest request failed. */
const fetchOrderUntilSettled = async (fetchOrder: FetchOrder, isScreenOpen: () => boolean) => {
  const startedAt = Date.now();
  for (let fetchCount = 1; ; fetchCount++) {
    const { result } = await fetchOrder({ isReportedPaid: true });
    const isSettled = result?.preliminary === false;
    const isLastFetch = fetchCount === MAX_FETCHES || Date.now() - startedAt >= HTTP_RESPONSE_TIMEOUT;
    if (isSettled || isLastFetch || !isScreenOpen()) return result;
    await waitForMS(MS_BETWEEN_FETCHES);
  }
};

/** Returns the parameters from the bank's page if they report a payment, otherwise undefined. They are only set if the
 * payment counts as failed, so the server hasn't confirmed the reported payment. */
const getReportedPayment = ({ payableType, returnParameters = {} }: PaymentAttempt) =>
  getPaymentOutcome(payableType, returnParameters) === 'PAID' ? returnParameters : undefined;

const isFormEnabled = (state: PaymentState) => state === 'form' || state === 'unsure';

/** Removes a link from the store, so that no other screen opens the bank's page of this order. */
const removeLinkFromStore =
  ({ url }: PaymentLink): AppThunk =>
  (dispatch, getState) => {
    if (getState().services.paymentLink?.url === url) dispatch(resetPaymentLink());
  };

/** Handles a payment from the press on Confirm to the result page. While `page` is set, the screen must render
 * `BankPage` instead of its form, and while `hasFailed` is true, the payment error dialog. */
export function usePayment(options: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const navigation = useAppNavigation();
  const [renderedState, setRenderedState] = useState<PaymentState>('form');
  const [link, setLink] = useState<PaymentLink>();
  const [hasFailed, setHasFailed] = useState(false);
  /** The current state, which `renderedState` only follows at the next render. */
  const state = useRef<PaymentState>('form');
  /** The payment that the latest press on Confirm started. By the time it ends, `options` may be about another
   * order. */
  const attempt = useRef<PaymentAttempt>(undefined);
  const getCurrentAttempt = () => attempt.current ?? options;
  const hasLeftPage = useHasLeftPage();

  /** Returns false if nothing changes, because the event came too late or the member has left the screen. */
  const applyEvent = (event: PaymentEvent) => {
    const nextState = getNextPaymentState(state.current, event);
    if (hasLeftPage() || nextState === state.current) return false;
    state.current = nextState;
    setRenderedState(nextState);
    return true;
  };

  const showError = ({ code, options: values }: ErrorMessage) => showToast(t(`errors:${code}`, values), 'error');

  /** Fetches the order, and opens the result page if it is settled. Shows no errors, but returns the request's outcome.
   * While `verifyPayment` runs, the result page is left to that function, which has the receipt's id. */
  const openResultIfSettled = async () => {
    const thisAttempt = getCurrentAttempt();
    const reportedPayment = getReportedPayment(thisAttempt);
    const isReportedPaid = Boolean(reportedPayment);
    const outcome = (await thisAttempt.fetchOrder?.({ isReportedPaid })) ?? { result: null };
    if (outcome.result?.preliminary === false && state.current !== 'verifying') {
      // If a settled order still has an amount left, the member will pay it later.
      const { id, leftToPay } = outcome.result;
      applyEvent('CART_ENDED'); // leaves states such as `form`, which ignore `ENDED`
      if (applyEvent('ENDED')) {
        setHasFailed(false);
        thisAttempt.onResult({
          payLater: leftToPay?.amount ? 'true' : undefined,
          ...reportedPayment,
          orderid: String(id),
        });
      }
    }
    return outcome;
  };
  /** Resolves to undefined if the server is slow. The result page may still open after that. */
  const openResultIfSettledWithTimeout = () => Promise.race([openResultIfSettled(), waitForMS(MAX_WAIT_MS)]);

  /** Ends the state `checking`: opens the result page if the order is settled, and otherwise enables the form again. */
  const checkOrder = async () => {
    const thisAttempt = getCurrentAttempt();
    const { error } = await openResultIfSettled();
    if (!error) {
      applyEvent('STILL_OPEN'); // ignored if the result page has opened
    } else if (applyEvent('READ_FAILED')) {
      showError(error);
      if (error.code === 'ID_NOT_FOUND') thisAttempt.onOrderNotFound?.();
    }
  };

  /** Applies an event that leads to the state `checking`, and then checks the order, so that nobody pays twice. */
  const checkOrderAfter = async (event: PaymentEvent) => {
    if (applyEvent(event)) await checkOrder();
  };

  const showFailure = (returnParameters: ReturnUrlParameters) => {
    if (attempt.current) attempt.current.returnParameters = returnParameters;
    setHasFailed(true);
  };

  /** Checks with the server that a payment was made, because the bank's page only claims it. If the order is still
   * unpaid, the payment has failed. If the order can't be fetched, the payment counts as made, so that nobody pays
   * twice. */
  const verifyPayment = async (parameters: ReturnUrlParameters) => {
    const { fetchOrder, onResult } = getCurrentAttempt();
    const order = fetchOrder && (await fetchOrderUntilSettled(fetchOrder, () => !hasLeftPage()));
    if (order?.preliminary) {
      if (applyEvent('STILL_OPEN')) showFailure(parameters);
    } else if (applyEvent('ENDED')) {
      onResult(parameters);
    }
  };

  /** Handles the parameters that the bank's page returned. Returns false if they don't say how the payment ended. */
  const handleReturn = (parameters: ReturnUrlParameters) => {
    const { payableType, onResult } = getCurrentAttempt();
    const outcome = getPaymentOutcome(payableType, parameters);
    if (outcome === 'PAID' && applyEvent('SAID_PAID')) void verifyPayment(parameters);
    if (outcome === 'REFUSED' && applyEvent('ENDED')) onResult(parameters);
    if (outcome === 'FAILED' && applyEvent('PAGE_CLOSED')) {
      showFailure(parameters);
      // The payment might have gone through after all, so the form stays disabled until the order has been checked or
      // the check times out. If the check opens the result page, the event below has no effect.
      void openResultIfSettledWithTimeout().then((fetched) =>
        applyEvent(fetched?.result ? 'STILL_OPEN' : 'READ_FAILED'),
      );
    }
    return outcome !== null;
  };

  const pay = async () => {
    // After a failed check, the order may have been paid already.
    if (state.current === 'unsure') await checkOrderAfter('PRESSED');
    if (state.current !== 'form' || !applyEvent('PRESSED')) return;
    const thisAttempt = { ...options };
    attempt.current = thisAttempt;
    const outcome = await thisAttempt.requestLink();
    if (outcome?.result) dispatch(removeLinkFromStore(outcome.result));
    if (attempt.current !== thisAttempt) return; // Confirm has been pressed again meanwhile
    if (outcome?.result) {
      if (applyEvent('LINK_CAME')) setLink(outcome.result);
      return;
    }
    if (!applyEvent('STEP_FAILED')) return;
    if (outcome?.error) showError(outcome.error);
    await checkOrder();
  };

  /** Runs every few seconds while the payment error dialog is open, because the payment may still go through. */
  const checkForLatePayment = useEffectEvent(openResultIfSettled);
  useEffect(() => {
    if (!hasFailed) return undefined;
    let isDialogClosed = false;
    const poll = async () => {
      while (!isDialogClosed) {
        await waitForMS(MS_BETWEEN_FETCHES);
        if (!isDialogClosed) await checkForLatePayment();
      }
    };
    void poll();
    return () => {
      isDialogClosed = true;
    };
  }, [hasFailed]);

  const leaveAfterFailure = async (leave: () => void) => {
    setHasFailed(false);
    if (!attempt.current?.returnParameters?.cancelled) {
      const stateBefore = state.current; // `checking` if the check that followed the failure is still running
      await openResultIfSettledWithTimeout();
      /** True if the result page has opened, or if the member has pressed Confirm again. */
      const hasBecomeBusy = !isFormEnabled(state.current) && state.current !== stateBefore;
      const hasOpenedOtherPage = hasLeftPage() || !navigation.isFocused();
      if (hasBecomeBusy || hasOpenedOtherPage) return;
    }
    leave();
  };

  const isFocused = useIsFocused();
  const checkOnReturn = useEffectEvent(() => checkOrderAfter('CAME_BACK'));
  useEffect(() => {
    if (isFocused) void checkOnReturn();
  }, [isFocused]);

  const isBusy = !isFormEnabled(renderedState);
  useTrackPayment(isBusy || hasFailed);

  return {
    pay,
    /** True while the form must be disabled: a payment is in progress, or its result page is open. */
    isBusy,
    /** The props of `BankPage`, or undefined while the form is visible. */
    page:
      (renderedState === 'paying' || renderedState === 'verifying') && link
        ? {
            url: link.url,
            isVerifying: renderedState === 'verifying',
            onReturn: handleReturn,
            onPressBack: () => void checkOrderAfter('PAGE_CLOSED'),
          }
        : undefined,
    hasFailed,
    /** Closes the payment error dialog, so that the member can pay again. If a last check shows that the failed payment
     * went through after all, the result page opens. */
    closeFailureDialog: () => {
      setHasFailed(false);
      void openResultIfSettled();
    },
    /** Closes the payment error dialog and calls `leave`. Unless the member cancelled the payment, first checks whether
     * it went through after all. If it did, opens the result page instead of calling `leave`. */
    leaveAfterFailure: (leave: () => void) => void leaveAfterFailure(leave),
    /** Call this when the cart has been settled elsewhere, for example on another device. It opens the result page. */
    checkEndedCart: () => void checkOrderAfter('CART_ENDED'),
    /** Call this when the member goes back to an earlier step of the sign-up. If the link to the bank's page is still
     * being requested, the page won't open. */
    discardPendingLink: () => void applyEvent('STEPPED_BACK'),
  };
}

export type Payment = ReturnType<typeof usePayment>;
