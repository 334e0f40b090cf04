/*
 * Creates a device, two profile answers and a long history of visits, all for member 1001.
 */
import type { Answer, Device, Visit } from '../records';
import type { Calendar } from './calendar';

export const createDevices = ({ timeOnDay }: Calendar): Device[] => [
  {
    id: 1,
    owner: 1001,
    deviceId: 'annas-older-phone',
    deviceModel: 'Pebble 3',
    platform: 'android',
    manufaturer: 'Pebble',
    firebaseToken: '',
    lastBecamePrimary: timeOnDay(-3, '12:00'),
  },
];

/**
 * `parameter` is the id of a question: 1 asks for the nickname and 6 for the favourite colour,
 * whose value is an option object instead of a string.
 */
export const createAnswers = (): Answer[] => [
  { id: 1, owner: 1001, parameter: 1, value: 'Annie' },
  { id: 2, owner: 1001, parameter: 6, value: { name: 'Green' } },
];

const daysBetweenVisits = 5;
/**
 * Gives 1095 / 5 = 219 visits, from day -1 back to day -1091.
 */
const threeYears = 3 * 365;

/** Anna's visits, the latest one first. */
export const createWorkouts = ({ timeOnDay }: Calendar): Visit[] =>
  Array.from({ length: threeYears / daysBetweenVisits }, (_, index) => ({
    id: index + 1,
    owner: 1001,
    timepoint: timeOnDay(-1 - index * daysBetweenVisits, '17:30'),
  }));
