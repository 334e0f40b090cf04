/*
 * Fills the shared bookable card with the lines for a service time: duration and places left, the
 * coach or resource, and the facility. The number of places comes from a rule that gets the free
 * slots and the capacity. The resource line needs both a name and a type, and the facility line
 * depends on a setting.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset, Money, ServiceSlot } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';
import { IconWithText } from '@/ui-kit/text/IconWithText/IconWithText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getPlacesLeft } from '../../rules/getPlacesLeft';
import { BookableCard } from '../BookableCard/BookableCard';

type Props = {
  startTime: string;
  startDate: string;
  duration: string;
  bookingName: string;
  location: string;
  /**
   * Not shown directly: it goes into getPlacesLeft together with the capacity.
   */
  availableSlots?: number;
  capacity?: ServiceSlot['capacity'];
  price?: Money;
  imageAsset?: ImageAsset | null;
  /** The name of the coach or court, or general text such as "View resources" if there are several. */
  selectableResource?: string;
  /** "STAFF" for a coach. All other types are rooms or equipment. */
  resourceType?: string;
  /**
   * Affects only the icon, and only for the type "STAFF".
   */
  multipleInstructors?: boolean;
  onPress: () => void;
};

/**
 * The type is tested first, so the number of resources doesn't matter for rooms and equipment.
 * "STAFF" gives "user", or "users" if there are several; a court gives "flag" in both cases.
 */
const getResourceIcon = (type: string, hasSeveral: boolean): IconName => {
  if (type !== 'STAFF') return 'flag';
  return hasSeveral ? 'users' : 'user';
};

/**
 * The accessibility hint gets the location even if the setting hides the line that shows it.
 */
export function MServiceCard({
  startTime,
  startDate,
  duration,
  bookingName,
  location,
  availableSlots,
  capacity,
  price,
  imageAsset,
  selectableResource,
  resourceType,
  multipleInstructors = false,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { accent, black } = useThemeColors();
  // This setting is about the names of instructors, but it also decides whether service cards show the facility.
  const showsLocation = useSetting('showGroupActivityEmployeeResourceNames');
  // With 0 or no result the line is left out. 1 takes the singular text, and 2 or more take the
  // plural.
  const placesLeft = getPlacesLeft({ availableSlots, capacity });
  return (
    <BookableCard
      accessibilityHint={t('accessibility:serviceBookingCardHint', { bookingName, startTime, duration, location })}
      bookingName={bookingName}
      imageAsset={imageAsset}
      onPress={onPress}
      price={price}
      startDate={startDate}
      startTime={startTime}
      testID={getTestID('service_card')}
      testIDPrefix="service_card"
    >
      <View style={styles.line}>
        <IconWithText icon="clock" text={duration} testID={getTestID('service_card_duration')} />
        {placesLeft ? (
          <IconWithText
            icon="users"
            text={`${placesLeft} ${t(placesLeft > 1 ? 'bookingsPage:slotsLeft' : 'bookingsPage:slotLeft')}`}
            color={accent[1700]}
            testID={getTestID('service_card_capacity')}
          />
        ) : null}
      </View>
      {selectableResource && resourceType ? (
        <IconWithText
          icon={getResourceIcon(resourceType, multipleInstructors)}
          text={selectableResource}
          testID={getTestID('service_card_instructor')}
        />
      ) : null}
      {showsLocation ? (
        <View style={styles.leftOfPrice}>
          <IconWithText icon="map-pin" color={black[100]} text={location} testID={getTestID('service_card_location')} />
        </View>
      ) : null}
    </BookableCard>
  );
}

/**
 * The facility is taken out of the column and pinned 9 points above the bottom, level with the
 * price. Its right offset of 90 keeps it clear of the price, which itself starts 16 points from
 * the edge: that leaves 90 - 16 = 74 points for the price before the two overlap.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  leftOfPrice: { bottom: 9, left: 16, position: 'absolute', right: 90 },
});
