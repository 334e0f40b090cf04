import type { ClubEvent } from '@/foundation/models/records';
import { groupByDay } from '@/foundation/util/daySections';

/** An event without a start time comes last. */
const getStartTime = ({ occasions }: ClubEvent) => Date.parse(occasions?.startTime) || Number.POSITIVE_INFINITY;

const compareStartTimes = (one: ClubEvent, other: ClubEvent) => {
  const [start, otherStart] = [getStartTime(one), getStartTime(other)];
  return start === otherStart ? 0 : start - otherStart;
};

export const getEventsForSectionList = (events: ClubEvent[]) =>
  groupByDay([...events].sort(compareStartTimes), ({ duration }) => duration?.start);
