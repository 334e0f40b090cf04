import { useEffect } from 'react';

const payments = new Set<object>();
let reportEnd: (() => void)[] = [];

const tellWhenOver = () => {
  if (payments.size) return;
  for (const report of reportEnd) report();
  reportEnd = [];
};

/** Whoever is paying hears how it ended, even when the club has ended his login meanwhile. */
export const usePaymentUnderWay = (isUnderWay: boolean) => {
  useEffect(() => {
    if (!isUnderWay) return undefined;
    const payment = {};
    payments.add(payment);
    return () => {
      payments.delete(payment);
      tellWhenOver();
    };
  }, [isUnderWay]);
};

/** For who goes on from a result, though its page may stay for a while. */
export const endPayments = () => {
  payments.clear();
  tellWhenOver();
};

/** Resolves at once when nobody is paying. */
export const waitForPayments = () =>
  new Promise<void>((resolve) => {
    reportEnd.push(resolve);
    tellWhenOver();
  });
