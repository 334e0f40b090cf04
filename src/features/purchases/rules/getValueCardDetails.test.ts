/*
 * Covers the four combinations of member or guest and own card or gift, using one recipient
 * throughout.
 */
import { getValueCardDetails } from './getValueCardDetails';

const recipient = { firstName: 'Bo', lastName: 'Ek', email: 'bo@otter.test' };
const receiverDetails = { name: 'Bo Ek', target: 'bo@otter.test' };
const member = { isLoggedIn: true, buyerName: 'Anna Lind' };
const guest = { isLoggedIn: false, buyerName: '' };

// A missing `greeting` means that the buyer keeps the card, while an empty one still means a gift.
// The last case therefore expects the guest's empty name as the sender, not "Bo Ek".
it.each([
  {
    buyerAndRecipient: 'a member for themselves',
    buyer: member,
    expected: { senderDetails: { name: 'Bo Ek', greeting: '' } },
  },
  {
    buyerAndRecipient: 'a member for a friend',
    buyer: member,
    greeting: 'Hi!',
    expected: { receiverDetails, senderDetails: { name: 'Anna Lind', greeting: 'Hi!' } },
  },
  {
    buyerAndRecipient: 'a guest for themselves',
    buyer: guest,
    expected: { receiverDetails, senderDetails: { name: 'Bo Ek', greeting: '' } },
  },
  {
    buyerAndRecipient: 'a guest for a friend, without a greeting',
    buyer: guest,
    greeting: '',
    expected: { receiverDetails, senderDetails: { name: '', greeting: '' } },
  },
])(
  'returns the recipient and the sender of a value card bought by $buyerAndRecipient',
  ({ buyer, greeting, expected }) => {
    // `toEqual` ignores undefined properties, so `amount` and a left-out `receiverDetails` need
    // not be listed.
    expect(getValueCardDetails({ ...buyer, recipient, greeting })).toEqual({ ...expected, extraMessage: '' });
  },
);
