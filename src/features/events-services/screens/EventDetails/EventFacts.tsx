/*
 * Turns an event's raw dates and slot numbers into the texts of a `MEventBasicInformation` card.
 * The locale decides how the dates look, and a setting is passed on to tell the card whether to
 * show the free places.
 */
import type { ClubEvent } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MEventBasicInformation } from '@/ui-kit/cards/MEventBasicInformation/MEventBasicInformation';

type Props = { event: ClubEvent; facilityName: string };

/** The dates, the free places and the facility of an event. */
export function EventFacts({ event: { duration, slots }, facilityName }: Props) {
  const { t } = useTranslation('eventDetails');
  const { getLocaleDate } = useDateTimeHelper();
  const showsSlots = Boolean(useSetting('showAvailableEventSlots'));
  const [start, end] = [getLocaleDate(duration?.start), getLocaleDate(duration?.end)];
  // Zero counts as known, so an event for 20 people that is full gives "0 of 20" with the
  // translated words, not the "not available" text. A negative number gives the latter.
  const areSlotsKnown = slots?.leftToBook >= 0; // false if the number is missing
  return (
    <MEventBasicInformation
      startDate={`${t('start')} - ${start}    ${t('end')} - ${end}`}
      availableSlots={
        areSlotsKnown ? `${slots.leftToBook} ${t('of')} ${slots.totalBookable} ${t('available')}` : t('notAvailable')
      }
      facility={facilityName}
      showAvailableEventSlots={showsSlots}
    />
  );
}
