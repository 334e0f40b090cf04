import { useEffect } from 'react';

const trackedPayments = new Set<object>();
let paymentsEndedListeners: (() => void)[] = [];

const notifyIfNoPayments = () => {
  if (trackedPayments.size) return;
  for (const notifyListener of paymentsEndedListeners) notifyListener();
  paymentsEndedListeners = [];
};

/** Tracks a payment while `isInProgress` is true and the component is mounted. If the server ends the login meanwhile,
 * the logout waits, so that the member still sees the result of the payment. */
export const useTrackPayment = (isInProgress: boolean) => {
  useEffect(() => {
    if (!isInProgress) return undefined;
    const payment = {}; // only identifies the payment
    trackedPayments.add(payment);
    return () => {
      trackedPayments.delete(payment);
      notifyIfNoPayments();
    };
  }, [isInProgress]);
};

/** Lets a delayed logout go ahead. Call this when the member has seen the result of a payment and moves on, because the
 * result page may stay mounted for a while. */
export const stopTrackingPayments = () => {
  trackedPayments.clear();
  notifyIfNoPayments();
};

/** Resolves at once if no payment is in progress, otherwise as soon as all of them have ended. */
export const waitForPayments = () =>
  new Promise<void>((resolve) => {
    paymentsEndedListeners.push(resolve);
    notifyIfNoPayments();
  });
