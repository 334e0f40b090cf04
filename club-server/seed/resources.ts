/*
 * Creates the staff and rooms that services refer to by id, with pictures found by name.
 */
import type { BookingResource } from '@/foundation/models/records';
import { getMainPictures } from './pictures';

const staff = (id: number, name: string): BookingResource => ({
  id,
  name,
  type: 'STAFF',
  assets: getMainPictures(name),
});
/**
 * The type must come after the spread, or rooms would stay 'STAFF'.
 */
const room = (id: number, name: string): BookingResource => ({
  ...staff(id, name),
  type: 'ROOM',
});

export const createResources = (): BookingResource[] => [
  staff(811, 'Greta Gosling'),
  staff(812, 'Milo Maple'),
  staff(813, 'Olive Oakley'),
  staff(814, 'pip Pebble'),
  room(821, 'Blue Room'),
  room(822, 'Court One'),
  room(823, 'Court Two'),
];
