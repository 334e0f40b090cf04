/*
 * Draws a card for a class or booking: an image with lines of text beside it, a price in the
 * corner and a message underneath. The booking status determines the colors, where the start time
 * appears and, through `getStatusLine`, the line about places or the queue. Settings of the
 * business unit decide whether places, instructors and rooms are shown. The card is wrapped in
 * `memo`, so it renders again when a prop is a new object, array or function, even with equal
 * contents.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import type { CustomerValueCard, ImageAsset, Money } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MClassExternalMessage } from '@/ui-kit/cards/MClassExternalMessage/MClassExternalMessage';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { IconWithText } from '@/ui-kit/text/IconWithText/IconWithText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, a11yText, getTestID } from '@/ui-kit/util/a11y';
import { isLargerThanBreakpoint } from '@/ui-kit/util/breakpoints';
import { cardTouchProps } from '@/ui-kit/util/cardTouchProps';
import type { BookingStatus } from '../../rules/bookingStatus';
import { BookingCardImage } from './BookingCardImage';
import { CARD_HEIGHT, MESSAGE_HEIGHT } from './cardSizes';
import { getStatusLine, type Places } from './getStatusLine';

/**
 * The fields of `Places` aren't named in the component; they are gathered in `places` and handed
 * to `getStatusLine` as they are, along with any other prop that isn't destructured.
 */
type Props = Places & {
  startTime: string;
  /** For the screen reader. */
  startTimeFormatted: string;
  /**
   * Always part of the screen reader's hint, but visible just for waiting lists.
   */
  duration: string;
  bookingName: string;
  /**
   * A single name is shown as it is; for several, a general text takes their place.
   */
  instructors?: { name: string }[];
  /** What the member chose with a service: a person if the type is STAFF, otherwise a room or the like. */
  serviceResource?: { type: string; name: string };
  location?: string;
  room?: string;
  /** The card's number within the day, starting at 1, for the screen reader. */
  index: number;
  bookingType?: BookingStatus;
  /**
   * 'Classes' is the schedule, 'Upcoming' the member's own bookings. It selects the hint, and
   * `serviceResource` is shown for 'Upcoming' only.
   */
  cardType: 'Classes' | 'Upcoming';
  imageAsset?: ImageAsset | null;
  /** The facility whose settings apply. Without it, the general settings do. */
  businessUnitId?: number;
  externalMessage?: string;
  /**
   * The price appears only if this is true and `price` is given.
   */
  participantsMustPay?: boolean;
  price?: Money;
  /**
   * Only whether there are any matters: then a ticket icon precedes the price.
   */
  appliedValueCards?: CustomerValueCard[];
  showDuration?: boolean;
  /**
   * Without it, the card is disabled and announced as text instead of something to press.
   */
  onPress?: () => void;
};

/** The card of a class in the schedule, or of one of the member's bookings. */
export const MBookingCard = memo(function MBookingCard({
  startTime,
  startTimeFormatted,
  duration,
  bookingName,
  instructors = [],
  serviceResource,
  location = '',
  room,
  index,
  bookingType,
  cardType,
  imageAsset,
  businessUnitId,
  externalMessage,
  participantsMustPay = false,
  price,
  appliedValueCards,
  showDuration = false,
  onPress,
  ...places
}: Props) {
  const { t } = useTranslation();
  const colors = useThemeColors();
  const styles = useStyles();
  // `Boolean` turns a missing setting into false, so the information stays hidden.
  const showsAvailable = Boolean(useSetting('showAvailableSlots', businessUnitId));
  const showsTotal = Boolean(useSetting('showNumberOfParticipants', businessUnitId));
  const showsInstructor = Boolean(useSetting('showGroupActivityEmployeeResourceNames', businessUnitId));
  const showsRoom = Boolean(useSetting('showGroupActivityRoomResourceNames', businessUnitId));

  // Falsy if there is nothing to say, which leaves out the line.
  const statusLine = getStatusLine(t, colors, bookingType, places, { showsAvailable, showsTotal });
  /** True if a label such as "Booked" takes the place of the start time on the image. "Queue" has no such label. */
  const isTimeNextToImage = bookingType !== undefined && bookingType !== 'Queue';
  /** Only shown for waiting lists, and only on narrow screens. */
  const hasDuration =
    showDuration && (bookingType === 'In queue' || bookingType === 'Queue') && !isLargerThanBreakpoint('md');
  // Undefined for an empty list, which hides the instructor line even if the setting allows it.
  const [instructor] = instructors;
  // 'In queue' and 'Queue' share a color. A status without an entry, such as 'Drop in', and a
  // class without a status get the default black below.
  const backgroundColors: Partial<Record<BookingStatus, string>> = {
    Booked: colors.accent[1600],
    'In queue': colors.accent[2000],
    Queue: colors.accent[2000],
    Cancelled: colors.accent[1400],
  };
  const hintKey = cardType === 'Classes' ? 'accessibility:accessibleMsgClass' : 'accessibility:accessibleMsgBooking';
  // Contains the formatted time and a wording for classes without a status, as the label and
  // colors on the card mean nothing to a screen reader.
  const hint = t(hintKey, {
    index,
    bookingName,
    startTime: startTimeFormatted,
    duration,
    location,
    bookingType: bookingType ?? 'available to book',
  });

  // The message is a sibling of the pressable card, not a child: it keeps its own height below the
  // card, and pressing it doesn't trigger `onPress`.
  return (
    <>
      <TouchableOpacity
        {...(onPress ? a11yLinkButton({ hint }) : a11yText({ hint }))}
        {...cardTouchProps}
        disabled={!onPress}
        onPress={onPress}
        style={[styles.card, { backgroundColor: (bookingType && backgroundColors[bookingType]) ?? colors.black[500] }]}
        testID={getTestID(`card_item_${bookingName.toLowerCase()}`)}
      >
        <BookingCardImage imageAsset={imageAsset} status={bookingType} startTime={startTime} />
        <View style={styles.texts}>
          <MText
            type="primarySmBoldUpper"
            color={colors.gray[100]}
            numberOfLines={1}
            testID="booking_card_item_title"
            title={bookingName}
          />
          <View style={styles.information}>
            {isTimeNextToImage ? (
              <MText
                type="secondarySmBold"
                color={colors.gray[100]}
                testID="booking_card_start_time"
                title={startTime}
              />
            ) : null}
            {hasDuration ? (
              <IconWithText icon="clock" color={colors.gray[100]} testID="booking_card_duration" text={duration} />
            ) : null}
            {statusLine ? (
              <IconWithText
                icon={statusLine.icon}
                color={statusLine.color}
                testID="booking_card_queue_status"
                text={statusLine.text}
              />
            ) : null}
          </View>
          {showsInstructor && instructor ? (
            <IconWithText
              icon={instructors.length > 1 ? 'users' : 'user'}
              color={colors.gray[100]}
              testID="booking_card_instructor"
              text={instructors.length > 1 ? t('bookingsPage:viewInstructors') : instructor.name}
            />
          ) : null}
          {serviceResource && cardType === 'Upcoming' ? (
            <IconWithText
              icon={serviceResource.type === 'STAFF' ? 'user' : 'flag'}
              color={colors.gray[100]}
              testID="booking_card_service_instructor"
              text={serviceResource.name}
            />
          ) : null}
          <IconWithText icon="map-pin" color={colors.black[100]} testID="booking_card_location" text={location} />
          {showsRoom && room ? (
            <IconWithText icon="flag" color={colors.black[100]} testID="booking_card_room" text={room} maxWidth="65%" />
          ) : null}
        </View>
        {participantsMustPay && price ? (
          <Price price={price} hasValueCard={Boolean(appliedValueCards?.length)} />
        ) : null}
      </TouchableOpacity>
      {externalMessage ? (
        <View style={styles.message}>
          <MClassExternalMessage message={externalMessage} />
        </View>
      ) : null}
    </>
  );
});

/**
 * Placed absolutely in the bottom corner, so it takes no room from the text lines, whose layout is
 * the same with or without a price.
 */
function Price({ price, hasValueCard }: { price: Money; hasValueCard: boolean }) {
  const { getFormattedPrice } = useCurrencyFormatter();
  const { primary } = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.price}>
      {hasValueCard && <Icon name="ticket-confirmation-outline" size={10} color={primary[100]} />}
      <MText
        type="secondary2XsBold"
        color={primary[100]}
        numberOfLines={1}
        testID="booking_card_price"
        title={getFormattedPrice(price)}
      />
    </View>
  );
}

/**
 * The heights of card and message are fixed and their overflow is hidden, so content that doesn't
 * fit is cut off. Together they take up `CARD_HEIGHT` plus `MESSAGE_HEIGHT`.
 */
const useStyles = makeStyles((colors) => ({
  card: { flexDirection: 'row', height: CARD_HEIGHT, overflow: 'hidden' },
  texts: { flex: 1, gap: 2, justifyContent: 'center', paddingHorizontal: 16 },
  information: { alignItems: 'center', columnGap: 10, flexDirection: 'row', flexWrap: 'wrap' },
  price: { alignItems: 'center', bottom: 10, flexDirection: 'row', gap: 4, position: 'absolute', right: 16 },
  message: {
    backgroundColor: colors.primary[600],
    height: MESSAGE_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingLeft: 15,
  },
}));
