import type { Day, Instant } from '@/foundation/models/records';
import { addDays, atClubTime, dayOf, toInstant } from './time';

export type ClockChange = { now?: Instant; frozen?: boolean /** Seconds. */; advance?: number };

/** The club's own time, which tests may stop, set and push forward. */
export class Clock {
  private shown: number;
  private setAt = Date.now();
  private frozen = false;
  private midnight: number;

  constructor(start: Instant | undefined) {
    this.shown = start ? Date.parse(start) : Date.now();
    this.midnight = this.nextMidnight();
  }

  now(): number {
    return this.frozen ? this.shown : this.shown + Date.now() - this.setAt;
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
    this.shown = (now ? Date.parse(now) : this.now()) + advance * 1000;
    this.setAt = Date.now();
    this.frozen = frozen;
    this.midnight = Math.min(this.midnight, this.nextMidnight()); // set back, it comes again
  }

  /** True once after each midnight, however many days went by at a time. */
  hasPassedMidnight() {
    if (this.now() < this.midnight) return false;
    this.midnight = this.nextMidnight();
    return true;
  }

  private nextMidnight() {
    return Date.parse(atClubTime(addDays(this.today(), 1)));
  }
}
