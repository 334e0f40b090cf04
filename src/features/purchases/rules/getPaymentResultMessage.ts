type Payment = { hasFailed: boolean; isPaidLater: boolean; isNoShowFee: boolean };

/** Returns the text keys of the message that tells the member whether a payment succeeded. An order that is paid later
 * is called a reservation. */
export const getPaymentResultMessage = ({ hasFailed, isPaidLater, isNoShowFee }: Payment) => {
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
