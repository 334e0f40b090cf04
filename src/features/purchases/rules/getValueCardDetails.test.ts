import { getValueCardDetails } from './getValueCardDetails';

const recipient = { firstName: 'Bo', lastName: 'Ek', email: 'bo@otter.test' };
const receiverDetails = { name: 'Bo Ek', target: 'bo@otter.test' };
const anna = { isLoggedIn: true, buyerName: 'Anna Lind' };
const guest = { isLoggedIn: false, buyerName: '' };

it.each([
  { who: 'a member for himself', buyer: anna, expected: { senderDetails: { name: 'Bo Ek', greeting: '' } } },
  {
    who: 'a member for a friend',
    buyer: anna,
    greeting: 'Hi!',
    expected: { receiverDetails, senderDetails: { name: 'Anna Lind', greeting: 'Hi!' } },
  },
  {
    who: 'a guest for himself',
    buyer: guest,
    expected: { receiverDetails, senderDetails: { name: 'Bo Ek', greeting: '' } },
  },
  {
    who: 'a guest for a friend, without a word',
    buyer: guest,
    greeting: '',
    expected: { receiverDetails, senderDetails: { name: '', greeting: '' } },
  },
])('tells the club whom a card is for when bought by $who', ({ buyer, greeting, expected }) => {
  expect(getValueCardDetails({ ...buyer, recipient, greeting })).toEqual({ ...expected, extraMessage: '' });
});
