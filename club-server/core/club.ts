import type { Instant } from '@/foundation/models/records';
import type { Records } from '../records';
import { createDemoRecords } from '../seed/createDemoRecords';
import { Clock } from './clock';
import { Faults } from './faults';
import { RequestLog } from './requestLog';
import { TokenStore } from './tokens';

/** An email that a real club's server would have sent. */
type SentEmail = { time: Instant; to: string; kind: string; subject: string };

/** The state of a running demo club. Nothing is stored on disk. */
export type Club = {
  clock: Clock;
  records: Records;
  tokens: TokenStore;
  sentEmails: SentEmail[];
  log: RequestLog;
  faults: Faults;
};

/** Creates a demo club with new demo data. Its clock starts at `now` or, without it, at the real time. */
export function createClub(now?: Instant): Club {
  const clock = new Clock(now);
  return {
    clock,
    records: createDemoRecords(clock.now()),
    tokens: new TokenStore(),
    sentEmails: [],
    log: new RequestLog(),
    faults: new Faults(),
  };
}
