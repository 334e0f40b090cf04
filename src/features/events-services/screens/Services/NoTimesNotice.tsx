/*
 * Renders the notice that the day list shows as its header when the first bookable day is later
 * than today, with one text for today alone and another for a range of days.
 */
import { StyleSheet, View } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { EmptyPeriod } from './getEmptyPeriod';

/**
 * Used both for the style below and for the header height that `Services` passes to the list, so
 * the two can't drift apart.
 */
export const NO_TIMES_NOTICE_HEIGHT = 85;

/** Tells the member that there are no bookable times before the first day in the list. */
export function NoTimesNotice({ emptyPeriod: { isTodayOnly, lastDay } }: { emptyPeriod: EmptyPeriod }) {
  const { t } = useTranslation('services');
  const { getDateWithMonth } = useDateTimeHelper();
  // If today is 3 May and the first bookable day is 6 May, `lastDay` is 5 May and the text runs
  // from today to 5 May. If the first day is 4 May, only today is named.
  const periodText = isTodayOnly ? t('today') : `${t('today')} – ${getDateWithMonth(lastDay)}`;
  return (
    <View style={styles.notice}>
      <LightText type="secondaryMdBold" numberOfLines={1} title={periodText} />
      <LightText
        type="secondarySmRegular"
        numberOfLines={1}
        title={`${t(isTodayOnly ? 'noAvailableSlotsForToday' : 'noAvailableSlotsForTheseDates')} 😔`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 8, height: NO_TIMES_NOTICE_HEIGHT, paddingTop: 20 } });
