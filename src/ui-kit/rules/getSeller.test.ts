/*
 * Checks the text for the seller on a receipt, which is a single dash when the company or the
 * address is missing.
 */
import { getSeller } from './getSeller';

const company = { name: 'Kobalune AB' };
const address = { careOf: 'c/o Berg', street: 'Götgatan 1', postalCode: '118 46', city: 'Stockholm' };
const country = { alpha2: 'SE', name: 'Sweden' };

// Each separator belongs to the part before it: without a city its line break goes too, and
// Götgatan 1 and Sweden share a line.
it.each([
  {
    contents: 'a complete address',
    details: { company, address: { ...address, country } },
    text: 'Kobalune AB \nc/o Berg Götgatan 1 118 46 Stockholm \nSweden ',
  },
  {
    contents: 'no name and no city',
    details: { company: {}, address: { street: 'Götgatan 1', country } },
    text: 'Götgatan 1 Sweden ',
  },
  { contents: 'no address', details: { company }, text: '-' },
  { contents: 'no company', details: { address }, text: '-' },
  { contents: 'no details', details: undefined, text: '-' },
])('formats the seller on a receipt that contains $contents', ({ details, text }) => {
  expect(getSeller(details)).toBe(text);
});
