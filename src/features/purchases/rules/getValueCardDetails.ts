import type { ValueCardDetails } from '@/features/commerce/store/orders/cartOperations';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';

type Purchase = {
  recipient: Pick<ValueCardRecipientDetails, 'firstName' | 'lastName' | 'email'>;
  /** The greeting of a gift, which may be empty. Undefined if the buyer keeps the card. */
  greeting?: string;
  /** Empty for a guest, because guests aren't asked for their own name. */
  buyerName: string;
  isLoggedIn: boolean;
  amount?: number;
};

/** Returns what the server needs to know about the recipient and the sender of a value card. A member who keeps the
 * card is not sent as the recipient, because the server already has their e-mail address. */
export const getValueCardDetails = (purchase: Purchase): ValueCardDetails => {
  const { recipient, greeting, buyerName, isLoggedIn, amount } = purchase;
  const isGift = greeting !== undefined;
  const name = `${recipient.firstName} ${recipient.lastName}`;
  return {
    receiverDetails: isGift || !isLoggedIn ? { name, target: recipient.email } : undefined,
    senderDetails: { name: isGift ? buyerName : name, greeting: greeting ?? '' },
    amount,
    extraMessage: '',
  };
};
