/*
 * Creates three doors with the same major and different minors. One refuses.
 */
import type { Door } from '../records';

export const createDoors = (): Door[] => [
  { id: 1, name: 'Front Door', major: 1, minor: 1 },
  { id: 2, name: 'Back Door', major: 1, minor: 2 },
  { id: 3, name: 'Boiler Room', major: 1, minor: 3, refuses: true },
];
