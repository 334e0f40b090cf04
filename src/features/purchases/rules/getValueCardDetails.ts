import type { ValueCardDetails } from '@/features/commerce/store/orders/cartOperations';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';

type Purchase = {
  recipient: Pick<ValueCardRecipientDetails, 'firstName' | 'lastName' | 'email'>;
  /** Missing when the buyer keeps the card; may be empty. */
  greeting?: string;
  /** Empty for a guest: nobody asks for his name. */
  buyerName: string;
  isLoggedIn: boolean;
  amount?: number;
};

/** The club knows where its members are; everybody else has to be told. */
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
