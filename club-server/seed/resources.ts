import type { BookingResource } from '@/foundation/models/records';
import { mainPictures } from './pictures';

const staff = (id: number, name: string, colour: string): BookingResource => ({
  id,
  name,
  type: 'STAFF',
  assets: mainPictures(name, { colour }),
});
const room = (id: number, name: string, colour: string): BookingResource => ({
  ...staff(id, name, colour),
  type: 'ROOM',
});

export const resources = (): BookingResource[] => [
  staff(811, 'Greta Gosling', 'c98b2b'),
  staff(812, 'Milo Maple', 'a4452c'),
  staff(813, 'Olive Oakley', '6b7f2a'),
  { id: 814, name: 'pip Pebble', type: 'STAFF', assets: [] },
  room(821, 'Blue Room', '2c5fa4'),
  room(822, 'Court One', '37796c'),
  room(823, 'Court Two', '796c37'),
];
