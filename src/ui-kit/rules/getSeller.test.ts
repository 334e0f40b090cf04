import { getSeller } from './getSeller';

const company = { name: 'Kobalune AB' };
const address = { careOf: 'c/o Berg', street: 'Götgatan 1', postalCode: '118 46', city: 'Stockholm' };
const country = { alpha2: 'SE', name: 'Sweden' };

it.each([
  {
    seller: 'everything',
    details: { company, address: { ...address, country } },
    text: 'Kobalune AB \nc/o Berg Götgatan 1 118 46 Stockholm \nSweden ',
  },
  {
    seller: 'no name and no city',
    details: { company: {}, address: { street: 'Götgatan 1', country } },
    text: 'Götgatan 1 Sweden ',
  },
  { seller: 'no address', details: { company }, text: '-' },
  { seller: 'no company', details: { address }, text: '-' },
  { seller: 'nothing', details: undefined, text: '-' },
])('writes a seller with $seller', ({ details, text }) => {
  expect(getSeller(details)).toBe(text);
});
