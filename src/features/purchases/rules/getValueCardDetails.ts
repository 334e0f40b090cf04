import type { ValueCardDetails } from '@/features/commerce/store/orders/cartOperations';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';

type Purchase = {
  /** The person who gets the card: the buyer, unless the card is a gift. */
  recipient: Pick<ValueCardRecipientDetails, 'firstName' | 'lastName' | 'email'>;
  /** The greeting of a gift, which may be empty. Undefined if the buyer keeps the card. */
  greeting?: string;
  /** Empty for a guest, who only enters the recipient's name. */
  buyerName: string;
  isLoggedIn: boolean;
  amount?: number;
};

/** Returns the part of the request that says who sends a value card to whom. The recipient is left out if a member
 * keeps the card, because the server already knows the member. */
export const getValueCardDetails = (purchase: Purchase): ValueCardDetails => {
  const { recipient, greeting, buyerName, isLoggedIn, amount } = purchase;
  const isGift = greeting !== undefined;
  const isKeptByMember = isLoggedIn && !isGift;
  const recipientName = `${recipient.firstName} ${recipient.lastName}`;
  return {
    receiverDetails: isKeptByMember ? undefined : { name: recipientName, target: recipient.email },
    // Buyers who keep the card have entered their own name as the recipient's.
    senderDetails: { name: isGift ? buyerName : recipientName, greeting: greeting ?? '' },
    amount,
    extraMessage: '',
  };
};
