import type { Instant } from '@/foundation/models/records';
import type { Records } from '../records';
import { laySeed } from '../seed/createDemoRecords';
import { Clock } from './clock';
import { Faults } from './faults';
import { RequestLog } from './requestLog';
import { TokenBook } from './tokens';

/** What the club would have posted or mailed. */
type Letter = { time: Instant; to: string; kind: string; subject: string };

export type Club = {
  clock: Clock;
  records: Records;
  tokens: TokenBook;
  letters: Letter[];
  log: RequestLog;
  faults: Faults;
};

export function openClub(now?: Instant): Club {
  const clock = new Clock(now);
  return {
    clock,
    records: laySeed(clock.now()),
    tokens: new TokenBook(),
    letters: [],
    log: new RequestLog(),
    faults: new Faults(),
  };
}
