/*
 * Renders the page that follows a booking: the name, time and place of the class, its instructors
 * and, after a payment with a value card, the units left. `useBookingSuccess` supplies the data
 * and what the two buttons do, and the components here turn that into layout. Once the class is in
 * the calendar, `isInCalendar` changes the label of the second button and sets its disabled props.
 * The class can be undefined, so its fields are read with optional chaining.
 */
import { View } from 'react-native';
import type { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MGroupTrainingLocation } from '@/ui-kit/cards/MGroupTrainingLocation/MGroupTrainingLocation';
import { MInstructor } from '@/ui-kit/cards/MInstructor/MInstructor';
import { MServiceDateTime } from '@/ui-kit/dates/MServiceDateTime/MServiceDateTime';
import { useDateTimeTexts } from '@/ui-kit/dates/MServiceDateTime/useDateTimeTexts';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { useBookingSuccess } from './useBookingSuccess';

/** Confirms the booking of a class, and offers to add it to the phone's calendar. */
export function BookingSuccess() {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const styles = useStyles();
  // `screen` collects what is left, which is the two button handlers. `instructors` is already
  // empty if the setting of the business unit hides them, so checking its length is enough to
  // leave out the whole band.
  const { groupActivity, instructors, showRoomName, valueCard, isInCalendar, ...screen } = useBookingSuccess();
  // Runs even without a class, because React needs the same hooks in the same order on each
  // render.
  const dateTime = useDateTimeTexts(groupActivity?.duration);
  return (
    <EdgeToEdgePage
      contentContainerStyle={styles.content}
      footer={
        <>
          <MButton
            buttonType="cta_2_contained"
            title={t('subscription:returnToMenu')}
            onPress={screen.openClasses}
            testID={getTestID('return_to_menu_button')}
          />
          <MButton
            buttonType="cta_2_outlined"
            title={t(isInCalendar ? 'services:addedToCalendar' : 'services:addToCalendar')}
            {...getDisabledProps(isInCalendar)}
            onPress={screen.addToCalendar}
            testID={getTestID('add_to_calendar_button')}
          />
        </>
      }
      testID={getTestID('booking_success_page')}
    >
      <Icon name="check-circle" size={84} color={accent[200]} style={styles.check} />
      <LightText
        accessibilityRole="header"
        type="primaryXlBold"
        numberOfLines={2}
        testID={getTestID('class_booked_message')}
        textAlign="center"
        title={t('bookingSuccessPage:yourClassIsBooked').toUpperCase()}
      />
      <View style={styles.name}>
        <MFieldTitle text={t('bookingSuccessPage:className')} />
        <MHeading title={groupActivity?.name} fontSize={32} lineHeight={35} testID={getTestID('booked_class_name')} />
      </View>
      <MServiceDateTime {...dateTime} />
      {instructors.length > 0 && (
        <View style={styles.band}>
          <MInstructor name={groupActivity?.instructors?.[0]?.name} avatarSize={62} instructors={instructors} />
        </View>
      )}
      <MGroupTrainingLocation
        facilityName={groupActivity?.businessUnit?.name}
        roomName={groupActivity?.locations?.[0]?.name}
        showRoomName={showRoomName}
      />
      {valueCard ? <UnitsLeft valueCard={valueCard} /> : null}
    </EdgeToEdgePage>
  );
}

/** Shows how many units are left on the value card. One is subtracted, because the card was loaded before the
 * booking. */
function UnitsLeft({ valueCard }: { valueCard: VyrValueCard }) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // A card that was loaded with 5 units gives 4, and one with a single unit gives 0.
  const remaining = valueCard.getUnitsLeft() - 1;
  // Decides what a remainder of 0 or less means. For a limited unit card it means that the units
  // are used up, which the member is told. For other cards it tells nothing useful, so no line is
  // shown.
  const canRunOut = valueCard.isUnitType() && !valueCard.isUnlimited();
  // Must come after the hooks above, since a hook below an early return would be skipped on some
  // renders.
  if (remaining <= 0 && !canRunOut) return null;
  // If 3 units were loaded, the text names 2. If 1 was loaded, `remaining` is 0 and the second
  // text is used.
  const text =
    remaining > 0
      ? t('groupActivityDetailsPage:remainingValueCards', { remain: `${remaining} ${t('profilePage:pcs')}` })
      : t('groupActivityDetailsPage:valueCardExtended'); // despite its name, says that no units are left
  return (
    <View style={styles.valueCard}>
      <Icon name="ticket-confirmation-outline" size={15} color={primary[100]} />
      <MText type="secondary2XsRegular" color={primary[100]} title={text} />
    </View>
  );
}

/**
 * Used for the padding of the page and for the band. The band's margin of -24 cancels the page's
 * padding of 24, so that its background spans the full width of the content, and its own padding
 * of 24 lines its contents up with the rest again.
 */
const SIDES = 24;

/**
 * `readableWidth` is spread first, so the gap and paddings listed after it win if it sets the same
 * keys.
 */
const useStyles = makeStyles((colors) => ({
  content: { ...readableWidth, gap: 24, paddingBottom: 24, paddingHorizontal: SIDES, paddingTop: 80 },
  check: { alignSelf: 'center' },
  name: { gap: 8 },
  band: {
    backgroundColor: colors.primary[600],
    marginHorizontal: -SIDES,
    paddingHorizontal: SIDES,
    paddingVertical: 12,
  },
  valueCard: { alignItems: 'center', flexDirection: 'row', gap: 8 },
}));
