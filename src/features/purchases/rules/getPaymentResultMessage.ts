type Payment = { hasFailed: boolean; isPaidLater: boolean; isNoShowFee: boolean };

/** How a payment ended, in the words that the member reads first. */
export const getPaymentNews = ({ hasFailed, isPaidLater, isNoShowFee }: Payment) => {
  if (hasFailed)
    return isPaidLater
      ? ({ title: 'subscription:reservationError', text: 'subscription:reservationUnsuccessful' } as const)
      : ({ title: 'subscription:paymentError', text: 'subscription:thePaymentWasUnsuccessful' } as const);
  if (isPaidLater)
    return { title: 'subscription:reservationIsSuccessful', text: 'subscription:thankYouForReservation' } as const;
  return {
    title: 'subscription:paymentSucceeded',
    text: isNoShowFee ? 'orders:thankYouForYourPayment' : 'subscription:thankYouForYourPurchase',
  } as const;
};
