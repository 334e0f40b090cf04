/*
 * Shows one item of a booked order as labelled fields, followed by its location and a calendar
 * button. It keeps no state: the page decides whether the item is in the calendar and does the
 * saving, and this component only switches the button's text, colour and disabled state
 * accordingly.
 */
import { TouchableOpacity, View } from 'react-native';
import type { ServiceOrderItem } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MField } from '@/ui-kit/text/MField/MField';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';

type Props = {
  item: ServiceOrderItem;
  location: string;
  /**
   * The page sets this after the item has been saved. It keeps the saved ids in component state,
   * so this is false again when the page is next mounted.
   */
  isInCalendar: boolean;
  onAddToCalendar: () => void;
  /**
   * Leaves out the line below the item, which otherwise separates it from the next one.
   */
  isLast: boolean;
};

/** A booked service with its time and place, and a button that adds it to the phone's calendar. */
export function BookedTime({ item: { product, duration }, location, isInCalendar, onAddToCalendar, isLast }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const { getFormattedDuration, getLocaleDate, getLocaleTime } = useDateTimeHelper();
  const styles = useStyles();
  // An item may lack a duration. Both ends are then undefined, and the time and duration texts
  // below become empty instead of failing.
  const { start, end } = duration ?? {};
  // Needs both ends: with a start but no end, the range stays empty rather than showing half of
  // it.
  const timeRange = start && end ? `${getLocaleTime(start)} - ${getLocaleTime(end)}` : '';
  // `true` adds a dot, as in "60 min."
  const durationText = start && end ? getFormattedDuration(start, end, true) : '';
  // Serves as both the visible text and the button's accessibility label. The inner text is
  // therefore marked as not accessible, so that it isn't a second element for screen readers.
  const calendarText = t(isInCalendar ? 'services:addedToCalendar' : 'services:addToCalendar');
  // The `trim` below removes the space that would remain after the "time" title when there is no
  // duration text.
  return (
    <View style={[styles.time, isLast && styles.last]}>
      <MField title={t('services:service')} value={product?.name} />
      <View style={styles.row}>
        <View style={styles.half}>
          <MField title={`${t('services:time')} ${durationText}`.trim()} value={timeRange} />
        </View>
        <View style={styles.half}>
          <MField title={t('services:date')} value={getLocaleDate(start, '')} />
        </View>
      </View>
      <View style={styles.line}>
        <Icon name="map-pin" size={20} color={gray[100]} />
        <LightText type="secondaryBaseRegular" numberOfLines={2} style={styles.location} title={location} />
      </View>
      <TouchableOpacity
        {...a11yButton({ label: calendarText, disabled: isInCalendar })}
        disabled={isInCalendar}
        onPress={onAddToCalendar}
        style={[styles.line, styles.calendar]}
      >
        <Icon name="calendar" size={20} color={isInCalendar ? gray[500] : primary[200]} />
        <MText
          accessible={false}
          type="secondaryBaseBold"
          color={isInCalendar ? gray[500] : primary[200]}
          title={calendarText}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `last` must follow `time` in the style array, because the later style wins and removes the
 * border. `location` may shrink so that a long name wraps beside the pin instead of running out of
 * the row, and `calendar` keeps the button from stretching across the page.
 */
const useStyles = makeStyles((colors) => ({
  time: { borderBottomWidth: 1, borderColor: colors.black[200], gap: 16, paddingVertical: 24 },
  last: { borderBottomWidth: 0 },
  row: { flexDirection: 'row' },
  half: { width: '50%' },
  line: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  location: { flexShrink: 1 },
  calendar: { alignSelf: 'flex-start', minHeight: 44 },
}));
