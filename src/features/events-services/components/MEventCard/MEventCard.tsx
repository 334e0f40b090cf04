/*
 * Fills the shared bookable card with the lines for an event: its period, free slots, place and
 * number of occasions. Name, picture, price and press handler go straight through to that card,
 * while the lines for slots and occasions depend on conditions checked here.
 */
import type { ImageAsset, Money } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { IconWithText } from '@/ui-kit/text/IconWithText/IconWithText';
import { getTestID } from '@/ui-kit/util/a11y';
import { BookableCard } from '../BookableCard/BookableCard';

type Props = {
  /**
   * Also part of the test id, in lower case. An empty name gives "event_item_other".
   */
  bookingName: string;
  startTime: string;
  /**
   * Used twice: with the end date in the period line, and alone for the card's picture.
   */
  startDate: string;
  endDate: string;
  location: string;
  /** Undefined if the number is unknown. The card then doesn't show it. */
  availableSlots?: number;
  /** How many times the event takes place, as text. Empty if unknown. */
  occasion: string;
  price?: Money;
  imageAsset?: ImageAsset | null;
  onPress: () => void;
};

/**
 * The lines are passed as children, so they appear between the name and the price in the order
 * written below.
 */
export function MEventCard({
  bookingName,
  startTime,
  startDate,
  endDate,
  location,
  availableSlots = -1, // not shown, because it is below 0
  occasion,
  price,
  imageAsset,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { accent, black } = useThemeColors();
  // The slot line needs both this setting and a number of at least 0. An event with 0 free slots
  // therefore still shows its 0.
  const showsSlots = useSetting('showAvailableEventSlots');
  return (
    <BookableCard
      accessibilityHint={t('accessibility:eventBookingCard')}
      bookingName={bookingName}
      imageAsset={imageAsset}
      onPress={onPress}
      price={price}
      startDate={startDate}
      startTime={startTime}
      testID={getTestID(`event_item_${(bookingName || 'other').toLowerCase()}`)}
      testIDPrefix="event_card"
    >
      <IconWithText icon="calendar" text={`${startDate} - ${endDate}`} testID={getTestID('event_card_dates')} />
      {showsSlots && availableSlots >= 0 ? (
        <IconWithText
          icon="users"
          text={`${availableSlots} ${t('events:slotsAvailable')}`}
          color={accent[1700]}
          testID={getTestID('event_card_available_slots')}
        />
      ) : null}
      <IconWithText icon="map-pin" color={black[100]} text={location} testID={getTestID('event_card_location')} />
      {occasion ? <IconWithText icon="flag" text={`${occasion} ${t('eventDetails:occasions')}`} /> : null}
    </BookableCard>
  );
}
