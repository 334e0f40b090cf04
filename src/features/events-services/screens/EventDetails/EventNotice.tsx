/*
 * Shows one translated sentence beside an info icon. The caller picks the sentence through
 * `noticeKey`, which `useEventDetails` gets from the booking rules, and renders nothing here when
 * there is no key. This code only adds the dates of the booking period to the sentence.
 */
import { View } from 'react-native';
import type { ClubEvent } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { noticeKey: TranslationKey; bookingPeriod: ClubEvent['bookingPeriod'] };

/** A box above the event's details that tells the member who can book the event, or when. */
export function EventNotice({ noticeKey, bookingPeriod }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const { getLocaleDateAndTime, getLocaleDateWithDay } = useDateTimeHelper();
  const styles = useStyles();
  // Both values are passed whatever the key is, so a translation can use the whole period, its
  // start with the time, or neither. The names must match the placeholders in the translations.
  const text = t(noticeKey, {
    bookingStartAndEndDate: `${getLocaleDateWithDay(bookingPeriod?.start)} - ${getLocaleDateWithDay(bookingPeriod?.end)}`,
    bookingStartDateAndTime: getLocaleDateAndTime(bookingPeriod?.start),
  });
  return (
    <View style={styles.notice} testID={getTestID('offer_banner')}>
      <Icon name="info" size={20} color={gray[100]} />
      <LightText type="secondarySmRegular" style={styles.text} title={text} />
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves over, so a long sentence wraps inside
 * the box instead of running past its edge.
 */
const useStyles = makeStyles((colors) => ({
  notice: { backgroundColor: colors.black[500], borderRadius: 8, flexDirection: 'row', gap: 12, padding: 16 },
  text: { flex: 1 },
}));
