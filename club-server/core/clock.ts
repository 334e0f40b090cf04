import type { Day, Instant } from '@/foundation/models/records';
import { addDays, atClubTime, dayOf, toInstant } from './time';

export type ClockChange = {
  now?: Instant;
  frozen?: boolean;
  /** In seconds. */
  advance?: number;
};

/** The demo club's clock, which tests can stop, set and advance. */
export class Clock {
  private baseTime: number;
  private baseTimeSetAt = Date.now();
  private frozen = false;
  private upcomingMidnight: number;

  constructor(startTime: Instant | undefined) {
    this.baseTime = startTime ? Date.parse(startTime) : Date.now();
    this.upcomingMidnight = this.getNextMidnight();
  }

  now(): number {
    return this.frozen ? this.baseTime : this.baseTime + Date.now() - this.baseTimeSetAt;
  }

  instant(): Instant {
    return toInstant(this.now());
  }

  today(): Day {
    return dayOf(this.now());
  }

  state() {
    return { now: this.instant(), frozen: this.frozen };
  }

  change({ now, frozen = this.frozen, advance = 0 }: ClockChange) {
    this.baseTime = (now ? Date.parse(now) : this.now()) + advance * 1000;
    this.baseTimeSetAt = Date.now();
    this.frozen = frozen;
    // After the clock has been set back to an earlier day, midnight comes again.
    this.upcomingMidnight = Math.min(this.upcomingMidnight, this.getNextMidnight());
  }

  /** Returns true for the first call after midnight. Several midnights between two calls count as one. */
  isFirstCheckAfterMidnight() {
    if (this.now() < this.upcomingMidnight) return false;
    this.upcomingMidnight = this.getNextMidnight();
    return true;
  }

  private getNextMidnight() {
    return Date.parse(atClubTime(addDays(this.today(), 1)));
  }
}
