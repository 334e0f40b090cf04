import type { ClubEvent } from '@/foundation/models/records';
import { groupByDay } from '@/foundation/util/daySections';

/** Returns the start of an event in milliseconds. Infinity puts events without a start time last. */
const getStartTime = ({ occasions }: ClubEvent) => Date.parse(occasions?.startTime) || Number.POSITIVE_INFINITY;

const compareStartTimes = (one: ClubEvent, other: ClubEvent) => {
  const [start, otherStart] = [getStartTime(one), getStartTime(other)];
  return start === otherStart ? 0 : start - otherStart; // infinity minus infinity would not be a number
};

/** Groups events by day, and sorts the events of each day by start time. */
export const getEventsForSectionList = (events: ClubEvent[]) =>
  groupByDay([...events].sort(compareStartTimes), ({ duration }) => duration?.start);
