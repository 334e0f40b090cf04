/*
 * Turns one class of the schedule into a booking card, and calculates the height of its row
 * without rendering it. The class comes from the list, while its product, the member's booking and
 * the value cards are looked up in the store by id. The calculated height and the rendered row
 * have to agree, so a change to the card's size or the gap concerns both.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getLocalPrice } from '@/foundation/util/money';
import { CARD_HEIGHT, MESSAGE_HEIGHT } from '../../components/MBookingCard/cardSizes';
import { MBookingCard } from '../../components/MBookingCard/MBookingCard';
import { getBookingStatus } from '../../rules/bookingStatus';
import { getClassImage } from '../../rules/cardImages';
import { getValidValueCardsForProduct } from '../../rules/valueCards';
import { selectBookingsByClassId } from '../../store/bookings/selectors';

type Props = {
  groupActivity: GroupActivity;
  /** Starts at 0 on each day. */
  indexInDay: number;
  /**
   * Should keep its identity between renders. `memo` compares props by reference, so a new
   * function would render each row again.
   */
  onPress: (groupActivity: GroupActivity) => void;
};

/**
 * The space below a card. It counts towards the calculated height and is also the row's bottom
 * padding, so both use this constant.
 */
const GAP = 15;
/** The list needs the height of each row before it renders the row. */
export const getClassRowHeight = ({ externalMessage }: GroupActivity) =>
  CARD_HEIGHT + (externalMessage ? MESSAGE_HEIGHT : 0) + GAP;

/** One class in the schedule. Reads the member's booking and value cards from the store itself, so that a change
 * re-renders only the rows that it affects. */
export const ClassRow = memo(function ClassRow({ groupActivity, indexInDay, onPress }: Props) {
  const { id, name, duration, slots, businessUnit, instructors, locations, externalMessage } = groupActivity;
  // A class may come without a product, so the lookups below have to work with an undefined id.
  const productId = groupActivity.groupActivityProduct?.id;
  const { getFormattedDuration, getLocaleTime } = useDateTimeHelper();
  const product = useAppSelector((state) => state.groupActivities.groupActivityProductsList?.[productId]);
  const valueCards = useAppSelector((state) => state.customer.valueCards);
  // Without a booking for this class, the lookup gives undefined, and the status is worked out
  // from the class alone.
  const status = useAppSelector((state) => getBookingStatus(groupActivity, selectBookingsByClassId(state).get(id)));
  // `|| undefined` turns a position of 0 or null into undefined, so the card gets either a real
  // position or none.
  const memberWaitingListPosition = useAppSelector(
    (state) => selectBookingsByClassId(state).get(id)?.waitingListBooking?.waitingListPosition || undefined,
  );
  const image = useMemo(() => getClassImage(product), [product]);
  // Filtering creates a new array each time. It is memoized here and not done in the selector,
  // because a selector that returns a new array makes the row render after each change in the
  // store.
  const validValueCards = useMemo(() => getValidValueCardsForProduct(valueCards, productId), [valueCards, productId]);
  const startTime = getLocaleTime(duration.start);
  // The card's index starts at 1, so the first class of a day, with `indexInDay` 0, gets 1.
  return (
    <View style={styles.row}>
      <MBookingCard
        appliedValueCards={validValueCards}
        bookingName={name || 'Title'}
        bookingType={status}
        cardType="Classes"
        currentWaitingListPosition={memberWaitingListPosition}
        dropInSlots={slots?.leftToBookIncDropin}
        duration={getFormattedDuration(duration.start, duration.end)}
        externalMessage={externalMessage}
        imageAsset={image}
        index={indexInDay + 1}
        instructors={instructors}
        location={businessUnit?.name}
        onPress={() => onPress(groupActivity)}
        participantsMustPay={product?.participantsMustPay}
        price={getLocalPrice(groupActivity.price, product?.price)}
        room={locations?.[0]?.name}
        spotCount={slots?.leftToBook}
        startTime={startTime}
        startTimeFormatted={startTime}
        totalSlots={slots?.total}
        waitingListPosition={slots?.inWaitingList}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingBottom: GAP } });
